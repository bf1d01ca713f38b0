import type { ContentTransitionBody, SectionDeletableReadDto, SectionDto } from '../wire/records/sections';
import { get, send } from './get';
import { apiRequest, type RequestOptions } from './request';
import { content } from './shapes';
import { addQueryParameters } from './urls';

/** The parts of a space's coursework. */
export const Section = {
  GET_section_list: (query: { spaceId: number }, options?: RequestOptions) =>
    get<SectionDto[]>(addQueryParameters('/v1/sections', query), [{ id: 'number', contents: [content] }], options),
  POST_section: (body: { title: string; spaceId: number }, options?: RequestOptions) =>
    send<{ id: number }>('POST', '/v1/sections', body, { id: 'number' }, options),
  PATCH_section: (sectionId: number, body: { title: string }) => apiRequest('PATCH', `/v1/sections/${sectionId}`, body),
  POST_trans_section_index: (sectionId: number, body: { index: number }, options?: RequestOptions) =>
    apiRequest('POST', `/v1/sections/${sectionId}/transition`, body, options),
  POST_trans_contents_index: (contentId: number, body: ContentTransitionBody, options?: RequestOptions) =>
    apiRequest('POST', `/v1/contents/${contentId}/transition`, body, options),
  GET_section_deletable: (sectionId: number, options?: RequestOptions) =>
    get<SectionDeletableReadDto>(`/v1/sections/${sectionId}/deletable`, { isDeletable: 'boolean' }, options),
  DELETE_section: (sectionId: number, options?: RequestOptions) =>
    apiRequest('DELETE', `/v1/sections/${sectionId}`, null, options),
};
