import type { OpenGraphQueryDto, OpenGraphResponseDto } from '../wire/records/common';
import { apiRequest, type RequestOptions } from './request';
import { addQueryParameters } from './urls';

export const General = {
  GET_og_data: (query: OpenGraphQueryDto, options?: RequestOptions) =>
    apiRequest<OpenGraphResponseDto>('GET', addQueryParameters('/og-data', query), null, options),
};
