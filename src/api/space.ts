import type { ResultEnvelope } from '../wire/records/answers';
import type { PremiumHistoryItem } from '../wire/records/premiumHistory';
import type { ShortcutCreateDto, ShortcutDto, ShortcutUpdateDto } from '../wire/records/shortcuts';
import type { FreeCourseCreateDto, PremiumCourseCreateDto } from '../wire/records/spaceBodies';
import type { CourseInvitationBatchUpdateDto, SpaceInvitationItem } from '../wire/records/spaceInvitations';
import type { SpaceDetailDto } from '../wire/records/spaces';
import { type ApiErrorBody, apiRequest, refusalOf } from './request';
import { queryText } from './urls';

/** Resolves whatever the status: a refusal comes as its body, which has no `id`. An answer without a record rejects. */
async function bodyOf<T extends object>(path: string): Promise<T | ApiErrorBody> {
  const { data } = await apiRequest<T>('GET', path).catch((error: unknown) => {
    const refusal = refusalOf(error);
    if (refusal) return refusal;
    throw error;
  });
  if (typeof data !== 'object' || data === null) throw new Error(`No record at ${path}`);
  return data;
}

const getDetail = (spaceId: number) => bodyOf<SpaceDetailDto>(`/spaces/${spaceId}`);

export const Space = {
  GET_space_invitation: () => apiRequest<SpaceInvitationItem[]>('GET', '/v4/spaces/invitation'),
  PATCH_space_invitation: (body: CourseInvitationBatchUpdateDto) =>
    apiRequest('PATCH', '/v4/spaces/invitations/check-time', body),
  POST_invitation_accept: (spaceId: number) => apiRequest('POST', `/v4/spaces/${spaceId}/invitation/accept`),
  POST_invitation_decline: (spaceId: number) => apiRequest('POST', `/v4/spaces/${spaceId}/invitation/decline`),

  GET_space_shortcut: (spaceId: number) =>
    apiRequest<ResultEnvelope<ShortcutDto[]>>('GET', `/spaces/${spaceId}/shortcuts`),
  POST_space_shortcut: (spaceId: number, body: ShortcutCreateDto) =>
    apiRequest('POST', `/spaces/${spaceId}/shortcuts`, body),
  PATCH_space_shortcut: (spaceId: number, shortcutId: number, body: ShortcutUpdateDto) =>
    apiRequest('PATCH', `/spaces/${spaceId}/shortcuts/${shortcutId}`, body),
  DELETE_space_shortcut: (spaceId: number, shortcutId: number) =>
    apiRequest('DELETE', `/spaces/${spaceId}/shortcuts/${shortcutId}`),

  GET_space_detail_info: getDetail,
  GET_space: getDetail,
  GET_premium_history: () => bodyOf<PremiumHistoryItem[]>('/users/premium-history'),
  GET_institutes_by_code: (code: string) => apiRequest('GET', `/institutes?code=${queryText(code)}`),
  POST_courses: (body: FreeCourseCreateDto) => apiRequest<SpaceDetailDto>('POST', '/v3/courses', body),
  POST_courses_premium: (body: PremiumCourseCreateDto) =>
    apiRequest<SpaceDetailDto>('POST', '/v3/courses/premium', body),
};
