/**
 * What the screens can't do without in an answer: `{ id: 'number', author: { displayName: 'string' }, tags: [] }`. A list
 * names what each of its rows must hold, or nothing. Whatever isn't named may be missing; a list or a record that is named
 * and missing is an empty one.
 */
export type Shape<T> = ShapeOf<NonNullable<T>>;

type ShapeOf<T> = T extends string
  ? 'string'
  : T extends number
    ? 'number'
    : T extends boolean
      ? 'boolean'
      : T extends readonly (infer Row)[]
        ? readonly [] | readonly [Shape<Row>]
        : { readonly [name in keyof T]?: Shape<T[name]> };

export type AnyShape = string | readonly AnyShape[] | { readonly [name: string]: AnyShape };

/** The service may leave out what is empty. */
function orEmpty(value: unknown, shape: AnyShape): unknown {
  if (typeof shape === 'string') return value;
  return value ?? (Array.isArray(shape) ? [] : {});
}

const isRecord = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null;

/**
 * The place where an answer lacks something, such as ".author.id"; nothing when it fits. A row that doesn't fit leaves its
 * list, and is told of; but a list doesn't come out empty that way.
 */
export function findMisfit(value: unknown, shape: AnyShape, onLeftOut: (place: string) => void): string | undefined {
  if (typeof shape === 'string') return typeof value === shape ? undefined : '';
  if (!isRecord(value) || Array.isArray(value) !== Array.isArray(shape)) return '';
  if (Array.isArray(value)) return sift(value, shape as readonly AnyShape[], onLeftOut);
  for (const [name, needed] of Object.entries(shape)) {
    value[name] = orEmpty(value[name], needed);
    const place = findMisfit(value[name], needed, onLeftOut);
    if (place !== undefined) return `.${name}${place}`;
  }
  return undefined;
}

function sift(rows: unknown[], [shape]: readonly AnyShape[], onLeftOut: (place: string) => void) {
  if (shape === undefined) return undefined;
  const misfits: string[] = [];
  const fitting = rows.filter((row, index) => {
    const place = findMisfit(row, shape, onLeftOut);
    if (place !== undefined) misfits.push(`[${index}]${place}`);
    return place === undefined;
  });
  if (misfits.length === 0) return undefined;
  if (fitting.length === 0) return misfits[0];
  misfits.forEach(onLeftOut);
  rows.splice(0, rows.length, ...fitting);
  return undefined;
}
