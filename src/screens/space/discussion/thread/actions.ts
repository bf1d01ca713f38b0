import type { ChatResponseDto } from '../../../../wire/records/chats';

/** What a comment asks of its thread. */
export interface CommentActions {
  like: (comment: ChatResponseDto) => void;
  answer: (id: number) => void;
  edit: (comment: ChatResponseDto) => void;
  remove: (comment: ChatResponseDto) => void;
  /** Brings another comment of the thread into view. */
  show: (id: number) => void;
}
