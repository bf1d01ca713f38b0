import type { AnonymousNickname } from '../wire/records/authors';
import type {
  ChatCreateDto,
  ChatQueryDto,
  ChatReadPostResponseDto,
  ChatReadResponseDto,
  ChatResponseDto,
  ChatUpdateDto,
} from '../wire/records/chats';
import { get, getIfAny, sendIfAny } from './get';
import { apiRequest, type RequestOptions } from './request';
import { comment, nickname } from './shapes';
import { addUrlSearchParams } from './urls';

/** The comments of a post. */
export const Chat = {
  DELETE_chat: (chatId: number) => apiRequest('DELETE', `/chats/${chatId}`),
  DELETE_chatLike: (chatId: number) => apiRequest('DELETE', `/chats/${chatId}/like`),
  GET_chatCount: (postId: number) => apiRequest('GET', `/v3/posts/${postId}/chatCount`),
  GET_chatNickname: (postId: number) => get<AnonymousNickname>(`/chats/nickname?postId=${postId}`, nickname),
  /** Oldest first. */
  GET_chats: (query: ChatQueryDto, options?: RequestOptions) =>
    get<ChatResponseDto[]>(addUrlSearchParams('/chats', query), [comment], options),
  GET_fetch_post_chats: (page: { postId: number; skip: number; take: number }, options?: RequestOptions) =>
    get<ChatResponseDto[]>(`/chats?postId=${page.postId}&take=${page.take}&skip=${page.skip}`, [comment], options),
  /** Nothing for whoever has read none. */
  GET_readChat: (postId: number) => getIfAny<ChatReadResponseDto>(`/chats/read?postId=${postId}`, {}),
  PATCH_chat: (chatId: number, body: ChatUpdateDto) => apiRequest('PATCH', `/chats/${chatId}`, body),
  POST_chat: (body: ChatCreateDto) => sendIfAny<ChatResponseDto>('POST', '/chats', body, comment),
  POST_chatLike: (chatId: number) => apiRequest('POST', `/chats/${chatId}/like`),
  POST_readChat: (postId: number, chatId?: number) =>
    sendIfAny<ChatReadPostResponseDto>('POST', '/chats/read', { postId, chatId }, {}),
};
