import { type ClassConstructor, plainToInstance } from 'class-transformer';
import { validateSync, type ValidationError } from 'class-validator';

const messages = (error: ValidationError): string[] => [
  ...Object.values(error.constraints ?? {}),
  ...(error.children ?? []).flatMap(messages),
];

/** Converts what arrived to its type and names every rule that it breaks; keys without a rule pass. */
export function check<T extends object>(type: ClassConstructor<T>, arrived: object) {
  const record = plainToInstance(type, arrived);
  return { record, broken: validateSync(record, { forbidUnknownValues: false }).flatMap(messages) };
}
