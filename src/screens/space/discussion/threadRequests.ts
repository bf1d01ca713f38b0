import { ApiModule } from '../../../api';
import { orDone } from '../../../api/failures';
import type { NewComment, ThreadRequests } from '../../../components/shared/comments/postOnce';
import { documentsAmong, picturesAmong } from '../../../services/files/fileFacts';
import type { ChatCreateDto, ChatResponseDto } from '../../../wire/records/chats';
import type { FeedbackChatCreateDto } from '../../../wire/records/feedbacks';
import { loadMessages } from './rooms/loadMessages';

/** What people do in a discussion. */
export interface DiscussionRequests extends ThreadRequests<ChatResponseDto> {
  remove: (id: number) => Promise<unknown>;
  like: (id: number, isLiked: boolean) => Promise<unknown>;
}

const LATEST = 40;

const bodyOf = ({ content, nicknameId, replyToId, files }: NewComment): Omit<ChatCreateDto, 'postId'> => ({
  content,
  nicknameId: nicknameId ?? null,
  replyToId,
  files: documentsAmong(files),
  images: picturesAmong(files),
  isInstituteAdmin: false,
});

/** The comments under a post. */
export const commentsOf = (postId: number): DiscussionRequests => ({
  thread: `post ${postId}`,
  loadNickname: () => ApiModule.Chat.GET_chatNickname(postId),
  loadLatest: async () => (await ApiModule.Chat.GET_chats({ postId, take: LATEST })).data,
  write: async (comment) => (await ApiModule.Chat.POST_chat({ postId, ...bodyOf(comment) })).data ?? undefined,
  edit: (id, content) => ApiModule.Chat.PATCH_chat(id, { content }),
  remove: (id) => orDone(ApiModule.Chat.DELETE_chat(id)),
  like: (id, isLiked) => (isLiked ? ApiModule.Chat.POST_chatLike(id) : ApiModule.Chat.DELETE_chatLike(id)),
});

interface Room extends Pick<FeedbackChatCreateDto, 'roomId' | 'initiorId'> {
  postId: number;
}

/** The messages of a feedback room. */
export const messagesOf = ({ postId, ...room }: Room): DiscussionRequests => ({
  thread: `room ${room.roomId ?? room.initiorId} under ${postId}`,
  loadNickname: () => ApiModule.Feedback.GET_feedbackChatNickname(postId),
  // Of a room that is yet to be made, those of the room that was made last.
  loadLatest: async () => {
    if (room.roomId || !room.initiorId) return loadMessages(postId, room.roomId);
    const [latest] = (await ApiModule.Feedback.GET_feedbackRooms(postId, { take: 1 })).data.rooms;
    return latest ? loadMessages(postId, latest.roomId) : [];
  },
  write: async (message) => {
    const { data } = await ApiModule.Feedback.POST_feedbackChat(postId, { ...room, ...bodyOf(message) });
    return data.data.chats.at(-1);
  },
  edit: (id, content) => ApiModule.Feedback.PATCH_feedbackChat(postId, id, { content }),
  remove: (id) => orDone(ApiModule.Feedback.DELETE_feedbackChat(postId, id)),
  like: (id, isLiked) =>
    isLiked
      ? ApiModule.Feedback.POST_feedbackChatLike(id, postId)
      : ApiModule.Feedback.DELETE_feedbackChatLike(id, postId),
});
