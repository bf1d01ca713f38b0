import type { PostType } from '../posts';
import type { FeedbackPermission } from '../spaces';
import type { AttachmentDto } from './attachments';
import type { Written } from './authors';
import type { CategoryResponseDto } from './categories';
import type { QuillDeltaText } from './richText';

export * as IPost from './postBodies';

export interface PostVideoDto {
  /** By which an edit keeps it. It has two names, and comes under either. */
  id: number;
  videoId?: number | null;
  vimeoId: number;
  thumbnail: string;
  /** Seconds. */
  duration: number;
}

export interface PostResponseCommon extends Written {
  id: number;
  /** The post's number within its space, by which it is opened. */
  index: number;
  type: PostType;
  title: string | null;
  content: QuillDeltaText;
  tags: CategoryResponseDto[];
  attachments: AttachmentDto[];
  videos: PostVideoDto[];

  isRead: boolean;
  isTop: boolean;
  /** Set while the post is pinned. */
  pinnedAt: string | null;
  isResolved: boolean;
  isEmergency: boolean;
  isAnonymousFeedback: boolean;
  /** Who answers in the rooms of a feedback post. */
  permission: FeedbackPermission | null;

  chatCount: number;
  feedbackRoomCount: number;
  clapCount: number;
  curiousCount: number;
  interestCount: number;
  hasMyClap: boolean;
  hasMyCurious: boolean;
  hasMyInterest: boolean;
  postNotificationSettingEnabled: boolean;

  createdAt: string;
  updatedAt?: string | null;
}

export type QuestionResponseDto = PostResponseCommon;
export type NoteResponseDto = PostResponseCommon;
export type FeedbackResponseDto = PostResponseCommon;
