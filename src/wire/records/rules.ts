import 'reflect-metadata';
import { Transform, Type } from 'class-transformer';
import {
  IsArray,
  IsBoolean,
  IsDate,
  IsInt,
  IsNumber,
  ValidateBy,
  ValidateIf,
  ValidateNested,
  type ValidationArguments,
  type ValidationOptions,
} from 'class-validator';
import Delta from 'quill-delta';

/** All field rules of the records come from here: the library's own, and those of the service. */
export * from 'class-validator';
export { Transform, Type };

const rule = (
  name: string,
  accepts: (value: unknown) => boolean,
  message: (field: ValidationArguments) => string,
  options?: ValidationOptions,
  constraints: unknown[] = [],
) =>
  ValidateBy(
    { name, constraints, validator: { validate: accepts, defaultMessage: (field) => (field ? message(field) : '') } },
    options,
  );

/** Null passes whatever the other rules of the field say; a missing value still meets them. */
export const IsNullable = () => ValidateIf((_, value) => value !== null);

/** For a field that a type declares again: lifts the `IsOptional` that it inherits. */
export const IsRequired = () => ValidateIf(() => true);

export const IsNumberOrNumberString = (options?: ValidationOptions) =>
  rule(
    'isNumberOrNumberString',
    (value) => !Number.isNaN(Number(value)),
    ({ property, value }) => `${property} ${value} is not number nor numberString.`,
    options,
  );

export const IsTimezoneOffset = (options?: ValidationOptions) =>
  rule(
    'isTimezoneOffset',
    (value) => Math.abs(Number(value)) <= 720,
    ({ property, value }) => `${property} ${value} is ${Number.isNaN(Number(value)) ? 'not number' : 'out of range'}`,
    options,
  );

export const IsOrderBy = (options?: ValidationOptions) =>
  rule(
    'isOrderBy',
    (value) => value === 'ASC' || value === 'DESC',
    ({ property, value }) => `${property} ${value} should be 'ASC' or 'DESC'`,
    options,
  );

/** The empty text counts as an empty delta: a comment that holds only files is sent so. */
function quillLength(text: unknown) {
  if (text === '') return 0;
  try {
    const { ops } = JSON.parse(String(text));
    return Array.isArray(ops) ? new Delta(ops).length() : NaN;
  } catch {
    return NaN;
  }
}

export const QuillLength = (min: number, max: number, options?: ValidationOptions) =>
  rule(
    'QuillLength',
    (value) => quillLength(value) >= min && quillLength(value) <= max,
    ({ property, value }) => `${property} is out of range or given value is not JSON format (value: ${value})`,
    options,
    [min, max],
  );

const all =
  (...rules: PropertyDecorator[]): PropertyDecorator =>
  (target, field) =>
    rules.forEach((one) => one(target, field));

/** A record, or each record of a list, that meets the rules of its own type. */
export const Nested = (type: () => new () => object) => all(ValidateNested(), Type(type));
export const ListOf = (type: () => new () => object) => all(IsArray(), Nested(type));

// Queries arrive as text: these read a field as its type before its rules are checked. What reads as none is refused.
const ReadAs = (type: () => NumberConstructor | DateConstructor, rule: PropertyDecorator) => all(Type(type), rule);
export const ReadAsNumber = () => ReadAs(() => Number, IsNumber());
export const ReadAsDate = () => ReadAs(() => Date, IsDate());

const ReadBy = (read: (text: string) => unknown, ...rules: PropertyDecorator[]) =>
  all(
    Transform(({ value }) => (typeof value === 'string' ? read(value) : value)),
    ...rules,
  );
const integersIn = (text: string) =>
  text
    .split(',')
    .map((item) => parseInt(item, 10))
    .filter((item) => !Number.isNaN(item));
export const ReadAsBoolean = () => ReadBy((text) => text === 'true', IsBoolean());
export const ReadAsList = () => ReadBy((text) => text.split(','), IsArray());
export const ReadAsIntegerList = () => ReadBy(integersIn, IsArray(), IsInt({ each: true }));

const trim = (value: unknown) => (typeof value === 'string' ? value.trim() : value);
export const Trimmed = () => Transform(({ value }) => (Array.isArray(value) ? value.map(trim) : trim(value)));
