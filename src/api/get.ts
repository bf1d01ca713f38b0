import { NoAnswer } from './failures';
import { apiRequest, type ApiResponse, type RequestOptions } from './request';
import { findMisfit, type Shape } from './shape';

let report: (error: Error) => void = () => {};

/** Given at the start by the crash reports, so that requests can be tested without them. */
export function setReporter(reporter: typeof report) {
  report = reporter;
}

/** Nobody else hears of a garbled answer, so it is reported. */
function check(request: string, data: unknown, shape: Parameters<typeof findMisfit>[1]) {
  const lack = (place: string) => new NoAnswer(`${request} lacks ${place || 'everything'}`);
  const place = findMisfit(data, shape, (row) => report(lack(row)));
  if (place === undefined) return;
  const failure = lack(place);
  report(failure);
  throw failure;
}

/**
 * Asks for what is to be shown. The shape names what the screens can't do without: an answer that lacks it counts as none,
 * and a row of a list that lacks it is left out.
 */
export async function get<T>(url: string, shape: Shape<T>, options?: RequestOptions): Promise<ApiResponse<T>> {
  const answer = await apiRequest('GET', url, null, options);
  check(`GET ${url}`, answer.data, shape);
  return answer as ApiResponse<T>;
}

/** Asks for what there may be none of: then the answer is empty. */
export async function getIfAny<T>(
  url: string,
  shape: Shape<T>,
  options?: RequestOptions,
): Promise<ApiResponse<T | null>> {
  const answer = await apiRequest('GET', url, null, options);
  if (answer.data !== null) check(`GET ${url}`, answer.data, shape);
  return answer as ApiResponse<T | null>;
}

/** Changes something, and reads what comes of it. */
export async function change<T>(
  method: 'POST' | 'PATCH',
  url: string,
  body: object | null,
  shape: Shape<T>,
): Promise<ApiResponse<T>> {
  const answer = await apiRequest(method, url, body);
  check(`${method} ${url}`, answer.data, shape);
  return answer as ApiResponse<T>;
}
