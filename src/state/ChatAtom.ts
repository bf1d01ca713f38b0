import type { LectureThreadDto } from '../wire/records/lectureChats';
import { keyedAtom } from './keyedAtom';

export interface ChatEditTarget {
  id: number;
  isAnonymous: boolean;
  content: string;
}

export interface ChatReplyTarget {
  id: number;
  nickname?: string;
  targetContent: string;
  targetUserName: string;
  /** The answered comment's position in its thread. */
  index?: number;
}

export const ChatAtom = {
  /** The comment thread of the open content. */
  contentChat: keyedAtom<LectureThreadDto | null>('contentChat', null),
  contentChatEditTarget: keyedAtom<ChatEditTarget | null>('contentChatEditTarget', null),
  contentChatReplyTarget: keyedAtom<ChatReplyTarget | null>('contentChatReplyTarget', null),
};
