import type { LectureStatus, LectureType } from '../contents';
import type { VodResponseDto } from './contentProviders';
import type { QuillDeltaText } from './richText';
import type { RoleDto } from './roles';

export interface LecturerProfileDto {
  id: number;
  displayName: string | null;
  isDeletedUser: boolean;
  isInactiveUser: boolean;
}

/** Who made a content. */
export interface ContentDetailProfileDto extends LecturerProfileDto {
  /** Nothing for whoever is no member any more. */
  role: RoleDto | null;
}

/** What the list of a section and the content itself both say. */
export interface ContentFacts {
  id: number;
  title: string | null;
  description: QuillDeltaText;
  lecturer: ContentDetailProfileDto;
  /** Minutes from the start to the end; in lists seconds for a video. */
  duration?: number | null;
  courseId: number;
  sectionId: number;
  isNotificationEnabled: boolean;
  createdAt: string;
  /** Equal to `createdAt` until the content is edited. */
  updatedAt: string;
  /** The planned start. */
  reservedAt?: string | null;
  expiredAt?: string | null;
  deletedAt?: string | null;
  isCreatedByInstituteAdmin: boolean;
  /** The user has completed it. */
  isComplete: boolean;
  isVisibleForParticipants: boolean;
  status: LectureStatus;
}

/** A content in the list of its section. */
export interface ContentCommonReadDto extends ContentFacts {
  /** Its position in the section. */
  lectureIndex: number;
  lectureType: LectureType;
  sectionTitle: string;
  /** The user has not seen it yet. */
  isNew: boolean;
  thumbnail?: string | null;
  chatCount?: number;
  hasNewChat: boolean;
}

export interface ContentVodReadDto extends ContentCommonReadDto {
  lectureType: typeof LectureType.VOD;
  /** Missing while the video is processed. */
  video?: VodResponseDto | null;
  hasUserProgress: boolean;
  maxPlayTime: number;
  progress: number;
  link: string | null;
}

export interface ContentQuizReadDto extends ContentCommonReadDto {
  lectureType: typeof LectureType.Quiz;
  showScoreAfterFinish: boolean;
  /** The user's own. */
  score: number | null;
}

export interface ContentZoomReadDto extends ContentCommonReadDto {
  lectureType: typeof LectureType.Zoom | typeof LectureType.ZoomExternal;
  startedAt?: string | null;
  endedAt?: string | null;
}

export interface ContentUrlReadDto extends ContentCommonReadDto {
  lectureType: typeof LectureType.Url;
}

export interface ContentNoteReadDto extends ContentCommonReadDto {
  lectureType: typeof LectureType.Note;
}

/** `lectureType` tells the kinds apart. */
export type ContentReadDto =
  | ContentVodReadDto
  | ContentQuizReadDto
  | ContentZoomReadDto
  | ContentUrlReadDto
  | ContentNoteReadDto;

export interface ContentsReadDto {
  contents: ContentReadDto[];
}
