import type { TextKey } from '../../../i18n';
import { RouteManager } from '../../../services/arrivals/RouteManager';
import { tell } from '../../../services/overlays/tell';
import { StateAtoms, store } from '../../../state';
import { LectureStatus, LectureType } from '../../../wire/contents';
import type { ContentReadDto } from '../../../wire/records/contents';
import { isPreparing } from './contentFacts';

const { InstitutesAtom, SpacesAtom, UserAtom } = StateAtoms;

/** Why somebody can't open a content now. Its lecturer and administrators may look at what is not open to others. */
function whyNot(content: ContentReadDto): TextKey | undefined {
  const { status, lectureType, lecturer, reservedAt } = content;
  if (isPreparing(content)) return 'E030_031_text_video_view_progress_transcoding';
  if (store.get(SpacesAtom.selectedSpace)?.isAdmin || lecturer.id === store.get(UserAtom.state)?.id) return undefined;
  // Whoever waits before the list for the start gets in then: the service has the last word.
  const isEarly = !reservedAt || Date.parse(reservedAt) > Date.now();
  if (status === LectureStatus.Reserved && isEarly) return 'toast_message_warning_not_started_content';
  const isOver = status === LectureStatus.Ended && lectureType === LectureType.ZoomExternal;
  return isOver ? 'toast_message_warning_ended_content' : undefined;
}

/** Opens a content of the open space, or says why not. Its list is loaded anew then: the phone's clock may be slow. */
export function openContentItem(content: ContentReadDto, reload?: () => void) {
  const refusal = whyNot(content);
  if (refusal) {
    reload?.();
    return tell(refusal, 'warning');
  }
  const spaceId = store.get(SpacesAtom.selectedSpace)?.id;
  const instituteId = InstitutesAtom.chosenId();
  if (!spaceId || !instituteId) return;
  const { id: contentId, lectureType, chatCount } = content;
  void RouteManager.routeContent({
    spaceId,
    instituteId,
    contentId,
    lectureType,
    chatCount,
    isContentItemFlow: true,
  });
}
