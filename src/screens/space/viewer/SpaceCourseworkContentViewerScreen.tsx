import { useDeferredValue, useEffect, useRef } from 'react';

import { ApiModule } from '../../../api';
import { inBackground } from '../../../api/failures';
import type { BottomSheetHandle } from '../../../components/LightDesign';
import { BarAction, icon, NavigationBar, Page } from '../../../components/QuorvelDesign';
import { ContentBar } from '../../../components/shared/contents/ContentBar';
import { ContentSkeleton } from '../../../components/shared/contents/ContentSkeleton';
import { ModeRow } from '../../../components/shared/contents/ModeRow';
import { whyNotWritable } from '../../../components/shared/contents/writable';
import { MissingPage } from '../../../components/shared/pages/MissingPage';
import { t } from '../../../i18n';
import { navigateToTab } from '../../../services/navigation/QuorvelNavigationModule';
import { contentIdOf, type RouteProps } from '../../../services/navigation/routes';
import { useReplace } from '../../../services/navigation/useLeave';
import { tell } from '../../../services/overlays/tell';
import { useNeighbours } from '../../../services/spaces/useNeighbours';
import { StateAtoms, useAtomValue } from '../../../state';
import { LectureType } from '../../../wire/contents';
import type { ContentDetailDto } from '../../../wire/records/contentDetails';
import type { SpaceSummaryDto } from '../../../wire/records/spaces';
import { ProgressDashboardBottomSheet } from './progress/ProgressDashboardBottomSheet';
import { LectureThread } from './thread/LectureThread';
import { useContent, type VideoSource } from './useContent';
import { NewVideoView } from './video/NewVideoView';

const { SpacesAtom, UserAtom } = StateAtoms;

/** One content of a space's coursework: to be read, watched and talked about. */
export function SpaceCourseworkContentViewerScreen({
  route: { params },
}: RouteProps<'SpaceCourseworkContentViewerScreen'>) {
  const space = useAtomValue(SpacesAtom.selectedSpace);
  const contentId = contentIdOf(params);
  if (!space || !contentId) return <ContentSkeleton.Note isAdmin={false} />;
  return <Viewer space={space} contentId={contentId} chatCount={params.chatCount ?? 0} />;
}

interface ViewerProps {
  space: SpaceSummaryDto;
  contentId: number;
  /** How many comments it had when it was listed. */
  chatCount: number;
}

function Viewer({ space, contentId, chatCount }: ViewerProps) {
  const source = useContent(space, contentId);
  const steps = useNeighbours(contentId);

  if (source.is === 'loading') return <ContentSkeleton.Note isAdmin={space.isAdmin} />;
  if (source.is === 'failed') return <MissingPage bar={<NavigationBar />} of={source} />;
  // One more than there are: a full answer may have left some out.
  const count = steps.isLoading ? undefined : Math.max(steps.neighbours?.totalCount ?? 0, chatCount + 1);
  return <Content space={space} steps={steps} count={count} reload={source.reload} {...source.data} />;
}

interface ContentProps {
  space: SpaceSummaryDto;
  content: ContentDetailDto;
  videoSource?: VideoSource;
  reload: () => Promise<void>;
  steps: ReturnType<typeof useNeighbours>;
  /** How many comments to expect; missing until that is known. */
  count?: number;
}

const backToContents = () => navigateToTab('local_navigation_bar_content');

function Content({ space, content, steps, count, ...video }: ContentProps) {
  const progress = useRef<BottomSheetHandle>(null);
  const { id: contentId, contentType, lecturer } = content;
  const isLecturer = useAtomValue(UserAtom.state)?.id === lecturer.id;
  const replace = useReplace();
  const openEditor = () => {
    const refusal = whyNotWritable(contentType, content, isLecturer);
    if (refusal) tell(refusal, 'warning');
    else replace('SpaceCourseworkContentEditorScreen', { isEditingFlow: true, contentId, contentType });
  };
  // It counts as read, so only once it can be.
  useEffect(() => inBackground(ApiModule.Lecture.POST_lecture_hit(contentId)), [contentId]);
  // A video starts to load before what stands below it is drawn.
  const showsThread = useDeferredValue(true, contentType !== LectureType.VOD);
  return (
    <Page>
      <ContentBar {...steps} onBack={backToContents}>
        <BarAction
          src={icon('chartDonut')}
          accessibilityLabel={t('Word_Dashboard')}
          onPress={() => progress.current?.show()}
        />
      </ContentBar>
      {(space.isAdmin || isLecturer) && <ModeRow mode="viewer" onSwitch={openEditor} />}
      {content.contentType === LectureType.VOD && <NewVideoView content={content} space={space} {...video} />}
      {showsThread && <LectureThread space={space} content={content} count={count} />}
      <ProgressDashboardBottomSheet ref={progress} content={content} space={space} isLecturer={isLecturer} />
    </Page>
  );
}
