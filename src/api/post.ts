import type { Language, PostHitStatus } from '../wire/accounts';
import type { ChatQueryDto, ChatResponseDto } from '../wire/records/chats';
import type { CommonUpdateDto, PostQueryDto } from '../wire/records/olderPosts';
import type { RecommendPostReactionDto } from '../wire/records/recommendations';
import type { RenoticeType } from '../wire/spaces';
import { get } from './get';
import { apiRequest, type RequestOptions } from './request';
import { comment } from './shapes';
import { addUrlParams } from './urls';

/** What members do to one post. Writing and listing posts is in `Space`. */
export const Post = {
  POST_clap: (postId: number) => apiRequest('POST', `/posts/${postId}/clap`),
  DELETE_clap: (postId: number) => apiRequest('DELETE', `/posts/${postId}/clap`),
  POST_curious: (postId: number) => apiRequest('POST', `/posts/${postId}/curious`),
  DELETE_curious: (postId: number) => apiRequest('DELETE', `/posts/${postId}/curious`),
  POST_interest: (postId: number) => apiRequest('POST', `/posts/${postId}/interest`),
  DELETE_interest: (postId: number) => apiRequest('DELETE', `/posts/${postId}/interest`),
  POST_markPostAsRead: (postId: number) => apiRequest('POST', `/posts/${postId}/mark-as-read`),
  PATCH_spaces_posts_notification_setting: (spaceId: number, postId: number, body: { enable: boolean }) =>
    apiRequest('PATCH', `/v4/institutes/spaces/${spaceId}/posts/${postId}/notification-setting`, body),

  POST_postRenotice: (postId: number, type: RenoticeType) => apiRequest('POST', `/posts/${postId}/renotice`, { type }),
  GET_postHitUsers: (
    postId: number,
    status: PostHitStatus,
    skip: number,
    take: number,
    language: Language,
    options?: RequestOptions,
  ) => {
    const query = `status=${status}&skip=${skip}&take=${take}&language=${language}`;
    return apiRequest('GET', `/v3/posts/${postId}/hitUsers?${query}`, null, options);
  },
  GET_posts: (query?: PostQueryDto, options?: RequestOptions) =>
    apiRequest('GET', addUrlParams('/v3/posts', { query }), null, options),
  GET_chats: (query?: ChatQueryDto, options?: RequestOptions) =>
    get<ChatResponseDto[]>(addUrlParams('/chats', { query }), [comment], options),
  GET_recommendPost: (postId: number) => apiRequest('GET', `/v3/posts/${postId}/recommend-post`),
  POST_AIReaction: ({ fromPostId }: { fromPostId: number }, body: RecommendPostReactionDto) =>
    apiRequest('POST', `/v3/posts/${fromPostId}/ai-reaction`, body),
  DELETE_AIReaction: (path: { recommendPostId: number; reactionId: number }) =>
    apiRequest('DELETE', `/v3/posts/${path.recommendPostId}/ai-reaction/${path.reactionId}`),
  GET_postDataByPostIndex: (spaceId: number, postIndex: number) =>
    apiRequest('GET', `/posts/id?courseId=${spaceId}&index=${postIndex}`),
  PATCH_post: (postId: number, body: CommonUpdateDto) => apiRequest('PATCH', `/posts/${postId}`, body),
  DELETE_post: (postId: number) => apiRequest('DELETE', `/posts/${postId}`),
};
