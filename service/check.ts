import { plainToInstance } from 'class-transformer';
import { validateSync, type ValidationError } from 'class-validator';

import { refuse } from './refusal';

/** Reads a body or a query as the record that the service expects. Keys that no rule names pass, wrong values don't. */
export function check<T extends object>(Record: new () => T, plain: unknown): T {
  if (typeof plain !== 'object' || plain === null || Array.isArray(plain))
    refuse(400, { message: `${Record.name} is missing` });
  const record = plainToInstance(Record, plain as object);
  const errors = validateSync(record, { forbidUnknownValues: false });
  if (errors.length > 0) refuse(400, { message: errors.flatMap((error) => sentences(error)).join(', ') });
  return record;
}

function sentences(error: ValidationError, parent = ''): string[] {
  const inner = (error.children ?? []).flatMap((child) => sentences(child, `${parent}${error.property}.`));
  return [...Object.values(error.constraints ?? {}).map((text) => parent + text), ...inner];
}
