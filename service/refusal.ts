import type { ApiErrorBody } from '../src/api/failures';

export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly body: ApiErrorBody,
  ) {
    super(body.message ?? body.errCode ?? body.code);
  }
}

export function refuse(status: number, body: ApiErrorBody): never {
  throw new Refusal(status, body);
}

/** The record that a request names, or the refusal of a request that names none. */
export function found<T>(record: T | undefined, errCode: string): T {
  return record ?? refuse(404, { errCode, message: 'Not found' });
}

export const withId = <T extends { id: number }>(records: T[], id: number, errCode: string): T =>
  found(
    records.find((record) => record.id === id),
    errCode,
  );
