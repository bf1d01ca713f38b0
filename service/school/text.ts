import type { QuillDeltaText } from '../../src/wire/records/richText';

/** What can be read of a rich text without formulas. */
export function plainText(content: QuillDeltaText): string {
  if (!content) return '';
  const { ops } = JSON.parse(content) as { ops: { insert: unknown }[] };
  return ops.map(({ insert }) => (typeof insert === 'string' ? insert : '')).join('');
}
