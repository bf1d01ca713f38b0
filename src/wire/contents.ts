export const LectureType = {
  Zoom: 'ZOOM',
  VOD: 'VOD',
  ZoomExternal: 'ZOOM_EXTERNAL',
  Quiz: 'QUIZ',
  Url: 'URL',
  Note: 'NOTE',
} as const;
export type LectureType = (typeof LectureType)[keyof typeof LectureType];

export const LectureStatus = {
  Reserved: 'LECTURE_RESERVED',
  Delaying: 'LECTURE_DELAYING',
  OnAir: 'LECTURE_ON_AIR',
  Ended: 'LECTURE_ENDED',
  Error: 'LECTURE_STATUS_ERROR',
} as const;
export type LectureStatus = (typeof LectureStatus)[keyof typeof LectureStatus];

export const LecturePresence = {
  Away: 'AWAY',
  Active: 'ACTIVE',
} as const;
export type LecturePresence = (typeof LecturePresence)[keyof typeof LecturePresence];

export const AttachmentType = {
  Image: 'IMAGE',
  File: 'FILE',
  Video: 'VIDEO',
} as const;
export type AttachmentType = (typeof AttachmentType)[keyof typeof AttachmentType];

export const ProviderType = {
  Zoom: 'ZOOM',
  Vimeo: 'VIMEO',
  EmbedLink: 'EMBED_LINK',
} as const;
export type ProviderType = (typeof ProviderType)[keyof typeof ProviderType];

export const OAuthProvider = {
  Zoom: 'ZOOM',
  ZoomV2: 'ZOOM_V2',
} as const;
export type OAuthProvider = (typeof OAuthProvider)[keyof typeof OAuthProvider];

export const ZoomStartUrl = {
  MockStart: 'MOCK_START_URL',
  NotFoundOrHasExpired: 'NOT_FOUND_OR_HAS_EXPIRED_URL',
} as const;
export type ZoomStartUrl = (typeof ZoomStartUrl)[keyof typeof ZoomStartUrl];

export const VideoProgressViewStatus = {
  Any: 'ANY',
  View: 'VIEW',
  NoView: 'NO_VIEW',
} as const;
export type VideoProgressViewStatus = (typeof VideoProgressViewStatus)[keyof typeof VideoProgressViewStatus];

export const ViewProgressStatus = {
  All: 'ALL',
  Finished: 'FINISHED',
  NotFinished: 'NOT_FINISHED',
} as const;
export type ViewProgressStatus = (typeof ViewProgressStatus)[keyof typeof ViewProgressStatus];

export const BannerType = {
  LiveSession: 'LIVE_SESSION',
} as const;
export type BannerType = (typeof BannerType)[keyof typeof BannerType];

export const QuizQuestionType = {
  SingleSelect: 'SingleSelect',
  MultipleSelect: 'MultipleSelect',
} as const;
export type QuizQuestionType = (typeof QuizQuestionType)[keyof typeof QuizQuestionType];

/** Where a meeting is recorded: not at all, on the host's computer, or with the meeting service. */
export const AutoRecordingType = {
  none: 'none',
  local: 'local',
  cloud: 'cloud',
} as const;
export type AutoRecordingType = (typeof AutoRecordingType)[keyof typeof AutoRecordingType];
