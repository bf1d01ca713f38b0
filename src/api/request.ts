import { apiBase } from './bases';

const TIME_LIMIT = 30_000;

export interface RequestOptions {
  /** Ends the request when its caller is gone. */
  signal?: AbortSignal;
}

export interface ApiResponse<T> {
  data: T;
  status: number;
}

export interface ApiErrorBody {
  errCode?: string;
  code?: string;
  message?: string;
}

/** A refusal of the service. A request that got no answer rejects with another error, without `response`. */
export class ApiError extends Error {
  constructor(readonly response: ApiResponse<ApiErrorBody>) {
    super(`${response.status} ${response.data.message ?? ''}`);
  }
}

/** The service's answer when it refused, nothing when there was none: `refusalOf(error)?.data.code`. */
export const refusalOf = (error: unknown) => (error instanceof ApiError ? error.response : undefined);

/** The service could not answer, or its answer did not arrive: nobody knows what it would have said. */
export const isOutage = (error: unknown) => (refusalOf(error)?.status ?? 500) >= 500;

type IdTokenSource = () => Promise<string | null>;
let getIdToken: IdTokenSource = async () => null;

/** Given at the start by the sign-in facility, so that requests can be tested without it. */
export function setIdTokenSource(source: IdTokenSource) {
  getIdToken = source;
}

async function identity(): Promise<Record<string, string>> {
  const token = await getIdToken();
  return { 'Client-Os': 'app', ...(token && { authorization: `Bearer ${token}` }) };
}

function parse(text: string, contentType: string | null): unknown {
  if (!contentType?.includes('json')) return text;
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

/** A path goes to the service as the signed-in user; a whole address is another server, which learns no identity. */
export async function apiRequest<T>(
  method: 'GET' | 'POST' | 'PATCH' | 'PUT' | 'DELETE',
  url: string,
  sent?: object | null,
  { signal }: RequestOptions = {},
): Promise<ApiResponse<T>> {
  const isPath = url.startsWith('/');
  const headers = isPath ? await identity() : {};
  const body = sent && { body: JSON.stringify(sent), headers: { ...headers, 'Content-Type': 'application/json' } };

  const request = new AbortController();
  const abort = () => request.abort();
  const timer = setTimeout(abort, TIME_LIMIT);
  signal?.addEventListener('abort', abort);
  if (signal?.aborted) abort();
  try {
    const target = isPath ? apiBase() + url : url;
    const answer = await fetch(target, { method, signal: request.signal, headers, ...body });
    const data = parse(await answer.text(), answer.headers.get('content-type'));
    if (!answer.ok) throw new ApiError({ status: answer.status, data: data ?? {} });
    return { status: answer.status, data: data as T };
  } finally {
    clearTimeout(timer);
    signal?.removeEventListener('abort', abort);
  }
}
