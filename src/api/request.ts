import { apiBase } from './bases';
import { ApiError, isWebPage, NoAnswer, type ApiErrorBody } from './failures';
import { surroundings } from './surroundings';

const TIME_LIMIT = 30_000;

export interface RequestOptions {
  /** Ends the request when its caller is gone. */
  signal?: AbortSignal;
}

export interface ApiResponse<T> {
  data: T;
  status: number;
}

const identity = (token: string | null): Record<string, string> => ({
  'Client-Os': 'app',
  ...(token && { authorization: `Bearer ${token}` }),
});

function parse(text: string, contentType: string | null): unknown {
  if (text === '') return null;
  if (!contentType?.includes('json')) return text;
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

const fail = (cause: unknown) => {
  throw new NoAnswer(String(cause), { cause });
};

/** Whoever stands before the service may refuse in words of its own. */
const bodyOf = (data: unknown): ApiErrorBody => (typeof data === 'string' ? { message: data } : (data ?? {}));

const isRefused = (data: unknown) =>
  typeof data === 'object' && data !== null && 'success' in data && data.success === false;

/** Ends a request with its caller, or when it has taken too long. */
function limit(caller: AbortSignal | undefined) {
  const request = new AbortController();
  const abort = () => request.abort();
  const end = new Promise<never>((_, reject) =>
    request.signal.addEventListener('abort', () => reject(new Error('The request was aborted'))),
  );
  const timer = setTimeout(abort, TIME_LIMIT);
  caller?.addEventListener('abort', abort);
  if (caller?.aborted) abort();
  return {
    signal: request.signal,
    /** On iPhones a text that breaks off never ends, not even when its request does. */
    orEnd: <Answer>(asked: Promise<Answer>) => Promise.race([asked, end]).catch(fail),
    release: () => {
      clearTimeout(timer);
      caller?.removeEventListener('abort', abort);
    },
  };
}

/**
 * A path goes to the service as the signed-in user; a whole address is another server, which learns no identity. Who
 * reads the answer asks by `get` or `send`.
 */
export async function apiRequest(
  method: string,
  url: string,
  sent?: object | null,
  options: RequestOptions = {},
): Promise<ApiResponse<unknown>> {
  const isPath = url.startsWith('/');
  const body = sent && JSON.stringify(sent);
  const { signal, orEnd, release } = limit(options.signal);
  const ask = (who: Record<string, string>) => {
    const headers = body ? { ...who, 'Content-Type': 'application/json' } : who;
    return orEnd(fetch(isPath ? apiBase() + url : url, { method, signal, headers, body }));
  };
  try {
    const token = isPath ? await orEnd(surroundings.idToken()) : null;
    let answer = await ask(isPath ? identity(token) : {});
    if (answer.status === 401 && token) {
      // It has expired, though it looks good to a phone whose clock is wrong.
      const fresh = await orEnd(surroundings.idToken(true)).catch(() => null);
      if (fresh) answer = await ask(identity(fresh));
    }
    const text = await orEnd(answer.text());
    const data = parse(text, answer.headers.get('content-type'));
    if (answer.ok && isWebPage(text)) fail(`${method} ${url} brought a web page`);
    if (!answer.ok || isRefused(data)) {
      if (isPath) surroundings.onRefusal(answer.status);
      throw new ApiError({ status: answer.status, data: bodyOf(data) });
    }
    return { status: answer.status, data };
  } finally {
    release();
  }
}
