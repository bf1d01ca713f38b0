import type { CursorPage, ResultEnvelope } from '../wire/records/answers';
import type { AnonymousNickname } from '../wire/records/authors';
import type {
  CourseworkPersonalStatisticsQueryDto,
  CourseworkSummaryQueryDto,
} from '../wire/records/courseworkSummaries';
import type { CursorDto } from '../wire/records/pagination';
import type { NewsfeedItem } from '../wire/records/postAnswers';
import type { IPost, PostResponseCommon } from '../wire/records/posts';
import type { PremiumHistoryItem } from '../wire/records/premiumHistory';
import type { ShortcutCreateDto, ShortcutDto, ShortcutUpdateDto } from '../wire/records/shortcuts';
import type { FreeCourseCreateDto, PremiumCourseCreateDto } from '../wire/records/spaceBodies';
import type { CourseInvitationBatchUpdateDto, SpaceInvitationItem } from '../wire/records/spaceInvitations';
import type { SpaceDetailDto } from '../wire/records/spaces';
import type { PremiumHistoryCreateDto } from '../wire/records/userBodies';
import { isOutage, refusalOf, type ApiErrorBody } from './failures';
import { get, send } from './get';
import { apiRequest, type ApiResponse, type RequestOptions } from './request';
import { nickname, post } from './shapes';
import { addQueryParameters, queryText } from './urls';

/** Resolves also when the service refuses: then to its refusal, which has no `id`. */
const orRefusal = <T extends object>(asked: Promise<ApiResponse<T>>): Promise<T | ApiErrorBody> =>
  asked.then(
    ({ data }) => data,
    (error: unknown) => {
      const refusal = refusalOf(error);
      if (refusal && !isOutage(error)) return refusal.data;
      throw error;
    },
  );

const getDetail = (spaceId: number) =>
  orRefusal(
    get<SpaceDetailDto>(`/spaces/${spaceId}`, {
      id: 'number',
      institute: {},
      translations: [],
      categories: [],
      roles: [],
    }),
  );

const posts = (spaceId: number) => `/v4/institutes/spaces/${spaceId}/posts`;

/** The options come before the query here. */
const listPosts = (
  spaceId: number,
  options?: RequestOptions | null,
  query?: IPost.GetListQueryDto | IPost.GetAppListQueryDto,
) =>
  get<ResultEnvelope<CursorPage<PostResponseCommon>>>(
    addQueryParameters(posts(spaceId), query),
    { data: { list: [post], meta: {} } },
    options ?? undefined,
  );

export const Space = {
  GET_space_posts: listPosts,
  GET_space_posts_app: listPosts,
  /** A post is found by its number within the space, not by its id. */
  GET_spaces_posts_detail: (spaceId: number, postIndex: number) =>
    get<ResultEnvelope<PostResponseCommon>>(`${posts(spaceId)}/${postIndex}`, { data: post }),
  POST_spaces_posts: (spaceId: number, body: IPost.CreateDto) =>
    send<ResultEnvelope<PostResponseCommon>>('POST', posts(spaceId), body, { data: post }),
  PUT_spaces_posts: (spaceId: number, postId: number, body: IPost.UpdateDto) =>
    send<ResultEnvelope<Partial<PostResponseCommon>>>('PUT', `${posts(spaceId)}/${postId}`, body, { data: {} }),
  PATCH_spaces_posts: (spaceId: number, postId: number, body: IPost.PartialUpdateDto) =>
    apiRequest('PATCH', `${posts(spaceId)}/${postId}`, body),
  DELETE_spaces_posts: (spaceId: number, postId: number) => apiRequest('DELETE', `${posts(spaceId)}/${postId}`),
  GET_posts_newsfeeds: (instituteId: number, query?: CursorDto) =>
    get<ResultEnvelope<CursorPage<NewsfeedItem>>>(
      addQueryParameters(`/v4/institutes/${instituteId}/posts/newsfeeds`, query),
      { data: { list: [{ post, course: { id: 'number' } }], meta: {} } },
    ),
  GET_nickname: () => get<ResultEnvelope<AnonymousNickname>>('/nicknames', { data: nickname }),

  GET_space_invitation: () => get<SpaceInvitationItem[]>('/v4/spaces/invitation', [{ id: 'number', institute: {} }]),
  PATCH_space_invitation: (body: CourseInvitationBatchUpdateDto) =>
    apiRequest('PATCH', '/v4/spaces/invitations/check-time', body),
  POST_invitation_accept: (spaceId: number) => apiRequest('POST', `/v4/spaces/${spaceId}/invitation/accept`),
  POST_invitation_decline: (spaceId: number) => apiRequest('POST', `/v4/spaces/${spaceId}/invitation/decline`),

  GET_space_shortcut: (spaceId: number) =>
    get<ResultEnvelope<ShortcutDto[]>>(`/spaces/${spaceId}/shortcuts`, { data: [{ id: 'number', link: 'string' }] }),
  POST_space_shortcut: (spaceId: number, body: ShortcutCreateDto) =>
    apiRequest('POST', `/spaces/${spaceId}/shortcuts`, body),
  PATCH_space_shortcut: (spaceId: number, shortcutId: number, body: ShortcutUpdateDto) =>
    apiRequest('PATCH', `/spaces/${spaceId}/shortcuts/${shortcutId}`, body),
  DELETE_space_shortcut: (spaceId: number, shortcutId: number) =>
    apiRequest('DELETE', `/spaces/${spaceId}/shortcuts/${shortcutId}`),

  GET_space_detail_info: getDetail,
  GET_space: getDetail,
  GET_premium_history: () =>
    orRefusal(get<PremiumHistoryItem[]>('/users/premium-history', [{ id: 'number', translations: [] }])),
  POST_premium_history: (body: PremiumHistoryCreateDto) => apiRequest('POST', '/users/premium-history', body),
  GET_institutes_by_code: (code: string) => apiRequest('GET', `/institutes?code=${queryText(code)}`),
  POST_courses: (body: FreeCourseCreateDto) => apiRequest('POST', '/v3/courses', body),
  POST_courses_premium: (body: PremiumCourseCreateDto) => apiRequest('POST', '/v3/courses/premium', body),

  GET_space_coursework_summary: (spaceId: number, query?: CourseworkSummaryQueryDto, options?: RequestOptions) =>
    apiRequest('GET', addQueryParameters(`/spaces/${spaceId}/courseworks/summary`, query), null, options),
  GET_space_coursework_personal_summary: (
    spaceId: number,
    userId: number,
    query?: CourseworkPersonalStatisticsQueryDto,
    options?: RequestOptions,
  ) =>
    apiRequest(
      'GET',
      addQueryParameters(`/spaces/${spaceId}/users/${userId}/courseworks/statistics`, query),
      null,
      options,
    ),
  GET_space_coursework_dashboard: (spaceId: number, options?: RequestOptions) =>
    apiRequest('GET', `/spaces/${spaceId}/courseworks/mini-dashboard`, null, options),
};
