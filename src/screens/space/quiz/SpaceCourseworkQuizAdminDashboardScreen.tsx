import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Page } from '../../../components/LightDesign';
import { ContentBar } from '../../../components/shared/contents/ContentBar';
import { ContentSkeleton } from '../../../components/shared/contents/ContentSkeleton';
import { useReminder } from '../../../components/shared/contents/useReminder';
import { PageChoice } from '../../../components/shared/lists/PageChoice';
import { MissingPage } from '../../../components/shared/pages/MissingPage';
import { PageFoot } from '../../../components/shared/pages/PageFoot';
import { useBackgroundSource } from '../../../services/loading/useSource';
import { contentIdOf, type ContentTarget, type RouteProps } from '../../../services/navigation/routes';
import { useNeighbours } from '../../../services/spaces/useNeighbours';
import { StateAtoms, useAtomValue } from '../../../state';
import type { ContentDetailQuizDto } from '../../../wire/records/contentDetails';
import { MemberList } from './dashboard/MemberList';
import { RenotifyButton } from './dashboard/RenotifyButton';
import { Summary } from './dashboard/Summary';
import { TableHead } from './dashboard/TableHead';
import { useMemberTable } from './dashboard/useMemberTable';
import { loadQuiz, useRefusedQuiz } from './loadQuiz';

function useQuiz(target: ContentTarget) {
  const spaceId = useAtomValue(StateAtoms.SpacesAtom.selectedSpace)?.id;
  const id = contentIdOf(target);
  const { onFailure } = useRefusedQuiz();
  return useBackgroundSource<ContentDetailQuizDto>({
    of: spaceId ? [spaceId, id] : null,
    load: () => loadQuiz(spaceId ?? 0, id),
    onFailure,
  });
}

/** How a quiz goes, for those who lead the space. */
export function SpaceCourseworkQuizAdminDashboardScreen({
  route: { params },
}: RouteProps<'SpaceCourseworkQuizAdminDashboardScreen'>) {
  const isAdmin = useAtomValue(StateAtoms.SpacesAtom.selectedSpace)?.isAdmin ?? false;
  const { is, data: content, reload } = useQuiz(params);
  const steps = useNeighbours(content?.id);
  const table = useMemberTable(content?.quiz.id);
  const { remind } = useReminder(content?.id);
  const page = useRef<ScrollView>(null);
  const summaryHeight = useRef(0);
  /** On a small phone the keyboard would cover the search. */
  const showTable = () => page.current?.scrollTo({ y: summaryHeight.current });

  const { view, show, rows, answer, pages } = table;
  const isOnItsWay = !answer && rows.is === 'loading';
  if (is === 'loading' || (content && isOnItsWay)) return <ContentSkeleton.Quiz isAdmin={isAdmin} />;
  if (!content || !answer) return <MissingPage bar={<ContentBar {...steps} />} of={content ? rows : { is, reload }} />;
  const mayRemind = view.tab === 'incomplete' && rows.data && rows.data.items.length > 0;
  return (
    <Page>
      <ContentBar {...steps} />
      <ScrollView ref={page} stickyHeaderIndices={sticky} keyboardShouldPersistTaps="handled">
        <View onLayout={({ nativeEvent }) => (summaryHeight.current = nativeEvent.layout.height)}>
          <Summary content={content} answer={answer} />
        </View>
        <TableHead table={table} onSearch={showTable} />
        <MemberList content={content} table={table} />
      </ScrollView>
      <PageChoice page={view.page} pages={pages} limit={view.limit} onChange={show} />
      {mayRemind && (
        <PageFoot style={styles.button}>
          <RenotifyButton content={content} remind={remind} />
        </PageFoot>
      )}
    </Page>
  );
}

const sticky = [1];

const styles = StyleSheet.create({ button: { paddingHorizontal: 24, paddingVertical: 8 } });
