import { LectureStatus, LectureType } from '../../../wire/contents';
import type { ContentReadDto } from '../../../wire/records/contents';

export const isMeeting = ({ lectureType }: Pick<ContentReadDto, 'lectureType'>) =>
  lectureType === LectureType.Zoom || lectureType === LectureType.ZoomExternal;

export const isEnded = ({ status }: Pick<ContentReadDto, 'status'>) => status === LectureStatus.Ended;

/** The service still prepares an uploaded video; one that is only linked needs no time. */
export function isPreparing(content: ContentReadDto) {
  if (content.lectureType !== LectureType.VOD) return false;
  const { video } = content;
  return !video || (video.link === null && !video.duration);
}
