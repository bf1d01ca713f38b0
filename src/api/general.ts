import type { OpenGraphQueryDto, OpenGraphResponseDto } from '../wire/records/common';
import { get } from './get';
import type { RequestOptions } from './request';
import { addQueryParameters } from './urls';

export const General = {
  GET_og_data: (query: OpenGraphQueryDto, options?: RequestOptions) =>
    get<OpenGraphResponseDto>(addQueryParameters('/og-data', query), {}, options),
};
