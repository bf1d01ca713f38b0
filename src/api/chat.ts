import type { AnonymousNickname } from '../wire/records/authors';
import type {
  ChatCreateDto,
  ChatQueryDto,
  ChatReadPostResponseDto,
  ChatReadResponseDto,
  ChatResponseDto,
  ChatUpdateDto,
} from '../wire/records/chats';
import { apiRequest, type RequestOptions } from './request';
import { addUrlSearchParams } from './urls';

/** The comments of a post. */
export const Chat = {
  DELETE_chat: (chatId: number) => apiRequest('DELETE', `/chats/${chatId}`),
  DELETE_chatLike: (chatId: number) => apiRequest('DELETE', `/chats/${chatId}/like`),
  GET_chatCount: (postId: number) => apiRequest('GET', `/v3/posts/${postId}/chatCount`),
  GET_chatNickname: (postId: number) => apiRequest<AnonymousNickname>('GET', `/chats/nickname?postId=${postId}`),
  /** Oldest first. */
  GET_chats: (query: ChatQueryDto) => apiRequest<ChatResponseDto[]>('GET', addUrlSearchParams('/chats', query)),
  GET_fetch_post_chats: (page: { postId: number; skip: number; take: number }, options?: RequestOptions) =>
    apiRequest<ChatResponseDto[]>(
      'GET',
      `/chats?postId=${page.postId}&take=${page.take}&skip=${page.skip}`,
      null,
      options,
    ),
  GET_readChat: (postId: number) => apiRequest<ChatReadResponseDto>('GET', `/chats/read?postId=${postId}`),
  PATCH_chat: (chatId: number, body: ChatUpdateDto) => apiRequest('PATCH', `/chats/${chatId}`, body),
  POST_chat: (body: ChatCreateDto) => apiRequest('POST', '/chats', body),
  POST_chatLike: (chatId: number) => apiRequest('POST', `/chats/${chatId}/like`),
  POST_readChat: (postId: number, chatId?: number) =>
    apiRequest<ChatReadPostResponseDto>('POST', '/chats/read', { postId, chatId }),
};
