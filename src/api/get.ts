import { NoAnswer } from './failures';
import { apiRequest, type ApiResponse, type RequestOptions } from './request';
import { type AnyShape, findMisfit, type Shape } from './shape';
import { surroundings } from './surroundings';

function check(request: string, data: unknown, shape: AnyShape) {
  const lack = (place: string) => new NoAnswer(`${request} lacks ${place || 'everything'}`);
  const place = findMisfit(data, shape, (row) => surroundings.report(lack(row)));
  if (place === undefined) return;
  const failure = lack(place);
  surroundings.report(failure);
  throw failure;
}

async function read(
  method: string,
  url: string,
  body: object | null,
  shape: AnyShape,
  { mayLackAll = false, ...options }: RequestOptions & { mayLackAll?: boolean } = {},
) {
  const answer = await apiRequest(method, url, body, options);
  if (mayLackAll && answer.data === null) return answer;
  const data = Array.isArray(shape) ? (answer.data ?? []) : answer.data;
  check(`${method} ${url}`, data, shape);
  return { ...answer, data };
}

/**
 * Asks for what is to be shown. The shape names what the screens can't do without: an answer that lacks it counts as none,
 * and a row of a list that lacks it is left out.
 */
export const get = async <T>(url: string, shape: Shape<T>, options?: RequestOptions) =>
  (await read('GET', url, null, shape, options)) as ApiResponse<T>;

/** Asks for what there may be none of: then the answer is empty. */
export const getIfAny = async <T>(url: string, shape: Shape<T>, options?: RequestOptions) =>
  (await read('GET', url, null, shape, { ...options, mayLackAll: true })) as ApiResponse<T | null>;

type Change = 'POST' | 'PATCH' | 'PUT';

/** Changes something, and reads what comes of it. */
export const send = async <T>(
  method: Change,
  url: string,
  body: object | null,
  shape: Shape<T>,
  options?: RequestOptions,
) => (await read(method, url, body, shape, options)) as ApiResponse<T>;

/** Changes something of which a record may come: an empty answer, a mere word and what doesn't fit are none. */
export async function sendIfAny<T>(
  method: Change,
  url: string,
  body: object | null,
  shape: Shape<T>,
  options?: RequestOptions,
): Promise<ApiResponse<T | null>> {
  const { status, data } = await apiRequest(method, url, body, options);
  const isThere = findMisfit(data, shape, () => {}) === undefined;
  return { status, data: isThere ? (data as T) : null };
}
