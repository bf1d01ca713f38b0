import { ApiModule } from '../../../api';
import type { ApiResponse } from '../../../api/request';
import type { AnonymousNickname } from '../../../wire/records/authors';
import type { ChatCreateDto } from '../../../wire/records/chats';
import type { FeedbackChatCreateDto } from '../../../wire/records/feedbacks';
import type { QuillDeltaText } from '../../../wire/records/richText';

/** What people do in a thread. */
export interface ThreadRequests {
  loadNickname: () => Promise<ApiResponse<AnonymousNickname>>;
  write: (comment: Omit<ChatCreateDto, 'postId'>) => Promise<unknown>;
  edit: (id: number, content: QuillDeltaText) => Promise<unknown>;
  remove: (id: number) => Promise<unknown>;
  like: (id: number, isLiked: boolean) => Promise<unknown>;
}

/** The comments under a post. */
export const commentsOf = (postId: number): ThreadRequests => ({
  loadNickname: () => ApiModule.Chat.GET_chatNickname(postId),
  write: (comment) => ApiModule.Chat.POST_chat({ postId, ...comment }),
  edit: (id, content) => ApiModule.Chat.PATCH_chat(id, { content }),
  remove: (id) => ApiModule.Chat.DELETE_chat(id),
  like: (id, isLiked) => (isLiked ? ApiModule.Chat.POST_chatLike(id) : ApiModule.Chat.DELETE_chatLike(id)),
});

interface Room extends Pick<FeedbackChatCreateDto, 'roomId' | 'initiorId'> {
  postId: number;
  /** Told of the room of each message: the first one makes it. */
  onRoom: (roomId: number) => void;
}

/** The messages of a feedback room. */
export const messagesOf = ({ postId, onRoom, ...room }: Room): ThreadRequests => ({
  loadNickname: () => ApiModule.Feedback.GET_feedbackChatNickname(postId),
  write: async (message) => {
    const { data } = await ApiModule.Feedback.POST_feedbackChat(postId, { ...room, ...message });
    const roomId = data.data.chats[0]?.roomId;
    if (roomId) onRoom(roomId);
  },
  edit: (id, content) => ApiModule.Feedback.PATCH_feedbackChat(postId, id, { content }),
  remove: (id) => ApiModule.Feedback.DELETE_feedbackChat(postId, id),
  like: (id, isLiked) =>
    isLiked
      ? ApiModule.Feedback.POST_feedbackChatLike(id, postId)
      : ApiModule.Feedback.DELETE_feedbackChatLike(id, postId),
});
