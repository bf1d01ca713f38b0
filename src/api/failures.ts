export interface ApiErrorBody {
  errCode?: string;
  code?: string;
  message?: string;
  /** What the refusal is about, such as the tags that no longer exist. */
  data?: unknown;
}

/** The service has said no: by its status, or by `success` false in an answer that came through. */
export class ApiError extends Error {
  constructor(readonly response: { status: number; data: ApiErrorBody }) {
    super(`${response.status} ${response.data.message ?? ''}`);
  }
}

/** The service could not be asked, or what came back can't be read. */
export class NoAnswer extends Error {}

/**
 * A network may answer in place of the service, such as a hotel's with its greeting, or a school's that blocks it. The service
 * itself sends no tags.
 */
export const isWebPage = (text = '') => /^\s*</.test(text);

const isBlocked = ({ status, data }: ApiError['response']) => status === 403 && isWebPage(data.message);

/** The service's answer when it refused, nothing when there was none. */
export const refusalOf = (error: unknown) =>
  error instanceof ApiError && !isBlocked(error.response) ? error.response : undefined;

/** Refusals that say nothing of what was asked for: it took too long, or too many have asked, such as a whole school. */
const LATER = [408, 429];

/** The service could not answer, or its answer did not arrive: nobody knows what it would have said. */
export function isOutage(error: unknown) {
  const { status } = refusalOf(error) ?? { status: 500 };
  return status >= 500 || LATER.includes(status);
}

/** The service has no such thing, or no longer. */
export const isNotFound = (error: unknown) => refusalOf(error)?.status === 404;

/** The service knows nothing of an address. It may say so by any status but those of a gateway that can't reach it. */
export const isUnknownAddress = (error: unknown) =>
  ![...LATER, 502, 503, 504].includes(refusalOf(error)?.status ?? 502);

/**
 * What has failed may be done all the same: its answer was lost, or somebody else was faster. `isDone` asks the service; what
 * ends something needs none, since it is done when it is gone.
 */
export const orDone = (work: Promise<unknown>, isDone: (error: unknown) => boolean | Promise<boolean> = isNotFound) =>
  work.catch(async (error: unknown) => {
    if (!(await Promise.resolve(error).then(isDone).catch(reportMistake))) throw error;
  });

/** Whether the service refused for this reason, one of the codes in `src/wire/`. */
export function isRefusal(error: unknown, reason: string) {
  const { errCode, code } = refusalOf(error)?.data ?? {};
  return errCode === reason || code === reason;
}

/** The sign-in server and the phone name their failures, such as "auth/wrong-password". */
export const codeOf = (error: unknown) =>
  error instanceof Error && 'code' in error && typeof error.code === 'string' ? error.code : '';

/** What a bad day may bring. Everything else is a mistake of the app itself. */
export const isBadDay = (error: unknown) =>
  error instanceof ApiError || error instanceof NoAnswer || codeOf(error) !== '';

/** Leaves a mistake of the app unhandled: so it reaches the crash reports, and fails a test. */
export function reportMistake(error: unknown) {
  if (!isBadDay(error)) void Promise.reject(error);
}

/** For work that nobody waits for: that the service refuses it, or can't be reached, changes nothing. */
export function inBackground(work: Promise<unknown>) {
  work.catch(reportMistake);
}
