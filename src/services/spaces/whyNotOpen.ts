import type { TextKey } from '../../i18n';
import { StateAtoms, store } from '../../state';
import { LectureStatus, LectureType } from '../../wire/contents';
import type { ContentReadDto } from '../../wire/records/contents';

const { SpacesAtom, UserAtom } = StateAtoms;

/** The service still prepares an uploaded video; one that is only linked needs no time. */
export function isPreparing(content: ContentReadDto) {
  if (content.lectureType !== LectureType.VOD) return false;
  const { video } = content;
  return !video || (!video.link && !video.duration);
}

/** Why somebody can't open a content now. Its lecturer and administrators may look at what is not open to others. */
export function whyNotOpen(content: ContentReadDto): TextKey | undefined {
  const { status, lectureType, lecturer, reservedAt } = content;
  if (isPreparing(content)) return 'E030_031_text_video_view_progress_transcoding';
  if (store.get(SpacesAtom.selectedSpace)?.isAdmin || lecturer.id === store.get(UserAtom.state)?.id) return undefined;
  // Whoever waits before the list for the start gets in then: the service has the last word.
  const isEarly = !reservedAt || Date.parse(reservedAt) > Date.now();
  if (status === LectureStatus.Reserved && isEarly) return 'toast_message_warning_not_started_content';
  const isOver = status === LectureStatus.Ended && lectureType === LectureType.ZoomExternal;
  return isOver ? 'toast_message_warning_ended_content' : undefined;
}
