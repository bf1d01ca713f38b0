import type { LectureType } from '../contents';
import type { AttachmentV2Dto } from './attachments';
import type { MeetingProviderDto, VodResponseDto } from './contentProviders';
import type { ContentFacts } from './contents';
import type { QuizDto } from './quizzes';

export interface ContentAttachmentResponseDto extends AttachmentV2Dto {
  id: number;
}

export interface ContentDetailCommonDto extends ContentFacts {
  contentType: LectureType;
  /** Its position in the section. */
  contentIndex: number;
  hasSubmitter: boolean;
  /** These and the addresses may be left out where there are none. */
  attachments?: ContentAttachmentResponseDto[] | null;
  urls?: string[] | null;
}

export interface ContentDetailQuizDto extends ContentDetailCommonDto {
  contentType: typeof LectureType.Quiz;
  quiz: QuizDto;
}

export interface ContentDetailZoomDto extends ContentDetailCommonDto {
  contentType: typeof LectureType.Zoom;
  provider: object;
  startedAt?: string | null;
  endedAt?: string | null;
  hands: object[];
}

export interface ContentDetailZoomExternalDto extends ContentDetailCommonDto {
  contentType: typeof LectureType.ZoomExternal;
  /** The meeting has two names, and comes under either. */
  zoomMeeting?: MeetingProviderDto | null;
  provider?: MeetingProviderDto | null;
}

export interface ContentDetailVodDto extends ContentDetailCommonDto {
  contentType: typeof LectureType.VOD;
  provider: VodResponseDto;
}

export interface ContentDetailUrlDto extends ContentDetailCommonDto {
  contentType: typeof LectureType.Url;
}

export interface ContentDetailNoteDto extends ContentDetailCommonDto {
  contentType: typeof LectureType.Note;
}

/** `contentType` tells the kinds apart. */
export type ContentDetailDto =
  | ContentDetailQuizDto
  | ContentDetailZoomDto
  | ContentDetailZoomExternalDto
  | ContentDetailVodDto
  | ContentDetailUrlDto
  | ContentDetailNoteDto;

interface ContentCursor {
  id: number;
  contentType: LectureType;
}

/** The neighbours of a content under the filter that it was opened with. */
export interface ContentNavigationDto {
  prevCursor: ContentCursor | null;
  nextCursor: ContentCursor | null;
  totalCount: number;
}
