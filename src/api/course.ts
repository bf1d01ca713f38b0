import type {
  CheckEntryCodeResponseDto,
  CourseEnterDto,
  EntryCodeResponseDto,
  EntryCodeUpdateDto,
} from '../wire/records/entryCodes';
import type { RoleCreateDto, RoleResponseDto } from '../wire/records/roles';
import type { CourseUpdateDto, FreeCourseCreateDto, PremiumCourseCreateDto } from '../wire/records/spaceBodies';
import type { CourseIntegrationsResponseDto } from '../wire/records/spaceIntegrations';
import type {
  CourseInvitationCheckResponseDto,
  CourseInviteCheckDto,
  CourseInviteDto,
} from '../wire/records/spaceInvitations';
import type { CourseMembersDto, CourseToUserUpdateDto, CourseUserQueryDto } from '../wire/records/spaceMembers';
import type { SpaceDetailDto } from '../wire/records/spaces';
import type { PdfCreateDto } from '../wire/records/statistics';
import type { UserSearchByEmailResponseDto, VerificationSearchEmailQueryDto } from '../wire/records/users';
import type { Permission } from '../wire/spaces';
import { get, send } from './get';
import { apiRequest, type RequestOptions } from './request';
import type { Shape } from './shape';
import { addUrlParams, addUrlPathParams, addUrlSearchParams, pathText } from './urls';

/** What is read of a space that was changed, joined or created. */
const space = { id: 'number', institute: {}, translations: [] } satisfies Shape<SpaceDetailDto>;

/** Spaces: "course" is the service's word for them. */
export const Course = {
  GET_course_settings: (spaceId: number) => apiRequest('GET', `/courses/${spaceId}/settings`),
  GET_course_integrations: (spaceId: number) =>
    get<CourseIntegrationsResponseDto>(`/courses/${spaceId}/integrations`, {}),
  GET_course_members: (spaceId: number, skip: number, take: number) =>
    apiRequest('GET', `/courses/${spaceId}/members?skip=${skip}&take=${take}`),
  PATCH_course_member: (spaceId: number, userId: number, body: CourseToUserUpdateDto) =>
    apiRequest('PATCH', `/courses/${spaceId}/member/${userId}`, body),
  POST_course_invitation: (spaceId: number, body: CourseInviteDto[]) =>
    apiRequest('POST', `/courses/${spaceId}/invitation`, body),
  PATCH_course: (spaceId: number, body: CourseUpdateDto) =>
    send<SpaceDetailDto>('PATCH', `/v3/courses/${spaceId}`, body, space),
  GET_course_code: (spaceId: number, options?: RequestOptions) =>
    get<EntryCodeResponseDto[]>(`/courses/${spaceId}/code`, [{ code: 'string' }], options),
  GET_courseMembers: (spaceId: number, query: CourseUserQueryDto) =>
    get<CourseMembersDto>(addUrlSearchParams(`/v3/courses/${spaceId}/members`, query), {
      members: [{ email: 'string', role: {} }],
    }),
  PATCH_courseMember: (path: { spaceId: number; userId: number }, body: CourseToUserUpdateDto) =>
    apiRequest('PATCH', addUrlPathParams('/courses/:spaceId/member/:userId', path), body),
  DELETE_courseMember: (path: { spaceId: number; email: string }) =>
    apiRequest('DELETE', addUrlPathParams('/courses/:spaceId/member/:email', path)),
  DELETE_invitation: (path: { spaceId: number; email: string }) =>
    apiRequest('DELETE', addUrlPathParams('/courses/:spaceId/invitation/:email', path)),
  POST_sendPdfByEmail: (path: { spaceId: number }, body: PdfCreateDto) =>
    apiRequest('POST', addUrlParams('/courses/:spaceId/pdf', { path }), body),
  DELETE_integrations: (spaceId: number) => apiRequest('DELETE', `/courses/${spaceId}/integrations`),
  PATCH_course_entry_code: (spaceId: number, body: EntryCodeUpdateDto) =>
    apiRequest('PATCH', `/courses/${spaceId}/entry-code`, body),
  /** Replaces the code; the answer is the new one. */
  PATCH_course_entry_code_permission: (spaceId: number, permission: Permission) =>
    send<string>('PATCH', `/courses/${spaceId}/entry-code/${permission}`, null, 'string'),
  GET_course_entry_code: (entryCode: string) =>
    get<CheckEntryCodeResponseDto>(`/courses/v3/entry-code/${pathText(entryCode)}`, {
      course: { translations: [], institute: {}, roles: [] },
    }),
  POST_course_member: (body: CourseEnterDto) => send<SpaceDetailDto>('POST', '/v3/courses/member', body, space),
  POST_course: (body: FreeCourseCreateDto) => send<SpaceDetailDto>('POST', '/v3/courses', body, space),
  POST_course_premium: (body: PremiumCourseCreateDto) =>
    send<SpaceDetailDto>('POST', '/v3/courses/premium', body, space),
  POST_courses_leave: (spaceId: number) => apiRequest('POST', `/courses/${spaceId}/leave`),
  POST_course_invitation_check: (spaceId: number, body: CourseInviteCheckDto) =>
    send<CourseInvitationCheckResponseDto>('POST', `/courses/${spaceId}/invitation-check`, body, {
      isAbleToBeInvited: 'boolean',
    }),
  GET_course_search_by_email: (query: VerificationSearchEmailQueryDto) =>
    get<UserSearchByEmailResponseDto>(addUrlSearchParams('/users/search-by-email', query), { status: 'string' }),
  DELETE_course: (spaceId: number) => apiRequest('DELETE', `/courses/${spaceId}`),
  DELETE_course_role: (roleId: number) => apiRequest('DELETE', `/roles/${roleId}`),
  PATCH_course_visit: (spaceId: number) => apiRequest('PATCH', `/courses/${spaceId}/visit`),
  POST_role: (body: RoleCreateDto) =>
    send<RoleResponseDto>('POST', '/roles', body, { id: 'number', permission: 'string', translations: [] }),
};
