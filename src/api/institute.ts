import type { InstituteUpdateDto } from '../wire/records/instituteBodies';
import type {
  InstituteMemberProfile,
  InstituteMemberQueryDto,
  InstituteMemberUpdateBySelfDto,
} from '../wire/records/instituteMembers';
import type { InstituteActivitiesDto, InstitutePresetDto, InstituteSummaryItemDto } from '../wire/records/institutes';
import type { SpaceSummaryDto } from '../wire/records/spaces';
import { apiRequest, type RequestOptions } from './request';
import { addUrlSearchParams, queryText } from './urls';

export const Institute = {
  GET_institute: (alias: string) => apiRequest('GET', `/institutes?alias=${queryText(alias)}`),
  GET_instituteMember: (instituteId: number, query?: InstituteMemberQueryDto) =>
    apiRequest('GET', addUrlSearchParams(`/v3/institutes/${instituteId}/members`, query)),
  GET_institutes_spaces: (instituteId: number) =>
    apiRequest<SpaceSummaryDto[]>('GET', `/v4/institutes/${instituteId}/spaces?isIA=false`),
  GET_institutes_summary: () => apiRequest<InstituteSummaryItemDto[]>('GET', '/v4/institutes/summary'),
  GET_institute_by_id: (instituteId: number) => apiRequest('GET', `/institutes/${instituteId}`),
  GET_institutes_profile: (alias: string) =>
    apiRequest<InstituteMemberProfile[]>('GET', `/v4/institutes?alias=${queryText(alias)}`),
  GET_institutes_activities: (instituteId: number) =>
    apiRequest<InstituteActivitiesDto>('GET', `/v4/institutes/${instituteId}/activities`),
  PATCH_institute: (instituteId: number, body: InstituteUpdateDto, options?: RequestOptions) =>
    apiRequest('PATCH', `/institutes/${instituteId}`, body, options),
  PATCH_institute_profile: (profileId: number, body: InstituteMemberUpdateBySelfDto) =>
    apiRequest('PATCH', `/institutes/${profileId}/members/profile`, body),
  GET_institute_validate_code: (code: string) => apiRequest('GET', `/institutes/validate-code?code=${queryText(code)}`),
  GET_institute_preset_code: (code: string) =>
    apiRequest<InstitutePresetDto>('GET', `/institutes/preset?code=${queryText(code)}`),
  GET_institute_preset_alias: (alias: string) =>
    apiRequest<InstitutePresetDto>('GET', `/institutes/preset?alias=${queryText(alias)}`),
  PATCH_institute_visit: (instituteId: number) => apiRequest('PATCH', `/v4/institutes/${instituteId}/visit`),
  POST_institute_member: (instituteId: number) => apiRequest('POST', `/v4/institutes/${instituteId}/members`),
};
