import type { ResultEnvelope } from '../wire/records/answers';
import type { ContentCreateDto, ContentSettingUpdateDto, ContentUpdateDto } from '../wire/records/contentBodies';
import type { ContentDetailDto, ContentNavigationDto } from '../wire/records/contentDetails';
import type { ContentQueryDto } from '../wire/records/contentQueries';
import type { ContentsReadDto } from '../wire/records/contents';
import type { RenoticeQueryDto } from '../wire/records/interactions';
import type { LectureThreadDto } from '../wire/records/lectureChats';
import type { ContentTransitionBody } from '../wire/records/sections';
import { get, send } from './get';
import { apiRequest, type RequestOptions } from './request';
import { content, lectureComment } from './shapes';
import { addQueryParameters } from './urls';

const detailOf = (spaceId: number, contentId: number) => `/v4/institutes/spaces/${spaceId}/contents/${contentId}`;

/** The contents of a space's coursework. */
export const Content = {
  GET_content_list: (query: ContentQueryDto, options?: RequestOptions) =>
    get<ContentsReadDto>(addQueryParameters('/v1/contents', query), { contents: [content] }, options),
  POST_create_content: (body: ContentCreateDto) =>
    send<ResultEnvelope<{ content: ContentDetailDto }>>('POST', '/v2/contents', body, {
      data: { content: { id: 'number' } },
    }),
  POST_content_translation: (contentId: number, body: ContentTransitionBody) =>
    apiRequest('POST', `/v1/contents/${contentId}/transition`, body),
  DELETE_delete_content: (contentId: number, options?: RequestOptions) =>
    apiRequest('DELETE', `/v1/contents/${contentId}`, null, options),
  /** A content that has not started answers with the `errCode` "content/NOT_RESERVED". */
  GET_content_detail: (spaceId: number, contentId: number) =>
    get<ResultEnvelope<ContentDetailDto>>(detailOf(spaceId, contentId), {
      data: { id: 'number', contentType: 'string', lecturer: {} },
    }),
  GET_content_detail_naviagtions: (
    spaceId: number,
    contentId: number,
    query: Pick<ContentQueryDto, 'type' | 'status' | 'inProgress'>,
    options?: RequestOptions,
  ) =>
    get<ResultEnvelope<ContentNavigationDto>>(
      addQueryParameters(`${detailOf(spaceId, contentId)}/navigations`, query),
      { data: {} },
      options,
    ),
  GET_content_editable: (contentId: number, options?: RequestOptions) =>
    apiRequest('GET', `/v1/contents/${contentId}/editable`, null, options),
  PATCH_content_setting: (contentId: number, body: ContentSettingUpdateDto, options?: RequestOptions) =>
    apiRequest('PATCH', `/v1/contents/${contentId}/setting`, body, options),
  POST_content_renotice: (contentId: number, body: RenoticeQueryDto, options?: RequestOptions) =>
    apiRequest('POST', `/v1/contents/${contentId}/renotice`, body, options),
  GET_content_chats: (
    query: Pick<ContentQueryDto, 'order' | 'skip' | 'take'>,
    contentId: number,
    options?: RequestOptions,
  ) =>
    get<LectureThreadDto>(
      addQueryParameters(`/v2/contents/${contentId}/chats`, query),
      { chats: [lectureComment] },
      options,
    ),
  PATCH_update_content: (contentId: number, body: ContentUpdateDto) =>
    apiRequest('PATCH', `/v2/contents/${contentId}`, body),
};
