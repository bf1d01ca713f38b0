import type { InstituteUpdateDto } from '../wire/records/instituteBodies';
import type {
  InstituteMemberProfile,
  InstituteMemberQueryDto,
  InstituteMemberUpdateBySelfDto,
} from '../wire/records/instituteMembers';
import type { InstituteActivitiesDto, InstitutePresetDto, InstituteSummaryItemDto } from '../wire/records/institutes';
import type { SpaceSummaryDto } from '../wire/records/spaces';
import { get } from './get';
import { apiRequest, type RequestOptions } from './request';
import { addUrlSearchParams, queryText } from './urls';

export const Institute = {
  GET_institute: (alias: string) => apiRequest('GET', `/institutes?alias=${queryText(alias)}`),
  GET_instituteMember: (instituteId: number, query?: InstituteMemberQueryDto) =>
    apiRequest('GET', addUrlSearchParams(`/v3/institutes/${instituteId}/members`, query)),
  GET_institutes_spaces: (instituteId: number) =>
    get<SpaceSummaryDto[]>(`/v4/institutes/${instituteId}/spaces?isIA=false`, [{ id: 'number' }]),
  GET_institutes_summary: () => get<InstituteSummaryItemDto[]>('/v4/institutes/summary', [{ id: 'number' }]),
  GET_institute_by_id: (instituteId: number) => apiRequest('GET', `/institutes/${instituteId}`),
  GET_institutes_profile: (alias: string) =>
    get<InstituteMemberProfile[]>(`/v4/institutes?alias=${queryText(alias)}`, [{ id: 'number' }]),
  GET_institutes_activities: (instituteId: number) =>
    get<InstituteActivitiesDto>(`/v4/institutes/${instituteId}/activities`, {}),
  PATCH_institute: (instituteId: number, body: InstituteUpdateDto, options?: RequestOptions) =>
    apiRequest('PATCH', `/institutes/${instituteId}`, body, options),
  PATCH_institute_profile: (profileId: number, body: InstituteMemberUpdateBySelfDto) =>
    apiRequest('PATCH', `/institutes/${profileId}/members/profile`, body),
  GET_institute_validate_code: (code: string) => apiRequest('GET', `/institutes/validate-code?code=${queryText(code)}`),
  GET_institute_preset_code: (code: string) =>
    get<InstitutePresetDto>(`/institutes/preset?code=${queryText(code)}`, {
      id: 'number',
      baseRoles: [],
      baseCategories: [],
    }),
  GET_institute_preset_alias: (alias: string) =>
    get<InstitutePresetDto>(`/institutes/preset?alias=${queryText(alias)}`, { id: 'number' }),
  PATCH_institute_visit: (instituteId: number) => apiRequest('PATCH', `/v4/institutes/${instituteId}/visit`),
  POST_institute_member: (instituteId: number) => apiRequest('POST', `/v4/institutes/${instituteId}/members`),
};
