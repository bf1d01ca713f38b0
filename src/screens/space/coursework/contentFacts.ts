import type { IconName } from '../../../components/QuorvelDesign';
import type { TextKey } from '../../../i18n';
import { LectureStatus, LectureType } from '../../../wire/contents';
import type { ContentReadDto } from '../../../wire/records/contents';

/** What people call the kinds of contents, and how they are marked. */
export const kinds = {
  [LectureType.Zoom]: { name: 'Word_Zoom_Session', icon: 'zoom' },
  [LectureType.ZoomExternal]: { name: 'Word_Zoom_Session', icon: 'zoom' },
  [LectureType.VOD]: { name: 'Word_VOD', icon: 'vod' },
  [LectureType.Url]: { name: 'Word_URL', icon: 'link' },
  [LectureType.Quiz]: { name: 'Word_Quiz', icon: 'quiz' },
  [LectureType.Note]: { name: 'Word_Note', icon: 'note' },
} as const satisfies Record<LectureType, { name: TextKey; icon: IconName }>;

/** How a content is drawn: one of a kind that this version doesn't know looks like a note. */
export const kindOf = ({ lectureType }: Pick<ContentReadDto, 'lectureType'>) =>
  lectureType in kinds ? lectureType : LectureType.Note;

export const isMeeting = ({ lectureType }: Pick<ContentReadDto, 'lectureType'>) =>
  lectureType === LectureType.Zoom || lectureType === LectureType.ZoomExternal;

export const isEnded = ({ status }: Pick<ContentReadDto, 'status'>) => status === LectureStatus.Ended;
