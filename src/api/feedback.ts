import type { Language } from '../wire/accounts';
import type { AnonymousNickname } from '../wire/records/authors';
import type { ChatUpdateDto } from '../wire/records/chats';
import type {
  FeedbackChatCreateDto,
  FeedbackChatQueryDto,
  FeedbackChatReadBodyDto,
  FeedbackChatReadQueryDto,
  FeedbackChatsDto,
  FeedbackMembersResponseDto,
  FeedbackRoomListResponseDto,
  FeedbackRoomQueryDto,
} from '../wire/records/feedbacks';
import type { PostChatCountQueryDto } from '../wire/records/olderPosts';
import { get, send } from './get';
import { apiRequest, type RequestOptions } from './request';
import { comment, nickname } from './shapes';
import { addUrlParams, addUrlSearchParams } from './urls';

const markRoomAsRead = (postId: number, roomId: number) =>
  apiRequest('POST', `/feedbacks/${postId}/room/${roomId}/mark-as-read`);

/** The one-to-one rooms of a feedback post and their messages. */
export const Feedback = {
  DELETE_feedbackChat: (postId: number, chatId: number) => apiRequest('DELETE', `/feedbacks/${postId}/chats/${chatId}`),
  DELETE_feedbackChatLike: (chatId: number, postId: number) =>
    apiRequest('DELETE', `/feedbacks/${postId}/chats/${chatId}/like`),
  GET_chatCount: (postId: number, query?: PostChatCountQueryDto) =>
    apiRequest('GET', addUrlSearchParams(`/feedbacks/${postId}/chats/count`, query)),
  GET_feedbackAttachments: (postId: number, language: Language) =>
    apiRequest('GET', `/feedbacks/${postId}/attachments?language=${language}`),
  /** Refused with "Participant has not initiated room" before the first message. */
  GET_feedbackChat: (postId: number, query: FeedbackChatQueryDto, options?: RequestOptions) =>
    get<FeedbackChatsDto>(addUrlSearchParams(`/feedbacks/${postId}/room/chats`, query), { chats: [comment] }, options),
  GET_feedbackChatNickname: (postId: number) => get<AnonymousNickname>(`/feedbacks/${postId}/room/nickname`, nickname),
  GET_feedbackChatRead: (query: FeedbackChatReadQueryDto) =>
    apiRequest('GET', addUrlSearchParams('/feedbacks/chats/read', query)),
  GET_feedbackRooms: (postId: number, query: FeedbackRoomQueryDto, options?: RequestOptions) =>
    get<FeedbackRoomListResponseDto>(
      addUrlSearchParams(`/feedbacks/${postId}/rooms`, query),
      { rooms: [{ roomId: 'number' }] },
      options,
    ),
  /** Pages are counted from 1. */
  GET_feedback_members: (postId: number, query: { limit: number; page: number }) =>
    get<FeedbackMembersResponseDto>(addUrlSearchParams(`/feedbacks/${postId}/members`, query), {
      list: [{ userId: 'number', initiatorProfile: {}, initiatorRole: {} }],
      meta: {},
    }),
  PATCH_feedbackChat: (postId: number, chatId: number, body: ChatUpdateDto) =>
    apiRequest('PATCH', `/feedbacks/${postId}/chats/${chatId}`, body),
  POST_feedbackAttachmentsByEmail: (path: { postId: number }, body: object) =>
    apiRequest('POST', addUrlParams('/feedbacks/:postId/download-attachments-by-email', { path }), body),
  POST_feedbackChat: (postId: number, body: FeedbackChatCreateDto) =>
    send<{ data: FeedbackChatsDto }>('POST', `/feedbacks/${postId}/chats`, body, { data: { chats: [{}] } }),
  POST_feedbackChatLike: (chatId: number, postId: number) =>
    apiRequest('POST', `/feedbacks/${postId}/chats/${chatId}/like`),
  POST_feedbackChatRead: (body: FeedbackChatReadBodyDto) => apiRequest('POST', '/v3/feedbacks/chats/read', body),
  POST_markFeedbackRoomAsRead: markRoomAsRead,
  POST_feedbackRoomRead: markRoomAsRead,
};
