import { check as checkRecord } from '../src/wire/records/check';
import { refuse } from './refusal';

/** Reads a body or a query as the record that the service expects, or refuses it with the names of the broken rules. */
export function check<T extends object>(Record: new () => T, arrived: unknown): T {
  const { record, broken } = checkRecord(Record, arrived ?? {});
  if (broken.length > 0) refuse(400, { message: broken.join(', ') });
  return record;
}

/** The same for a body that is a bare list of records. */
export function checkList<T extends object>(Record: new () => T, arrived: unknown): T[] {
  return Array.isArray(arrived) ? arrived.map((one) => check(Record, one)) : refuse(400, { message: 'Not a list' });
}
