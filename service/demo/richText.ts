import type { QuillDeltaText } from '../../src/wire/records/richText';

type Op = { insert: string | { formula: string }; attributes?: { 'code-block': true } };

/** Writes plain text as the service stores it: "$…$" holds a formula, a line after "> " is code. */
export function richText(text: string): QuillDeltaText {
  const ops: Op[] = text.split('\n').flatMap((line): Op[] => {
    if (line.startsWith('> ')) return [{ insert: line.slice(2) }, { insert: '\n', attributes: { 'code-block': true } }];
    const pieces = line
      .split('$')
      .map((piece, index) => (index % 2 ? { insert: { formula: piece } } : { insert: piece }));
    return [...pieces.filter(({ insert }) => insert !== ''), { insert: '\n' }];
  });
  return JSON.stringify({ ops: joinTexts(ops) });
}

/** Neighbouring texts without attributes are one insert, as an editor writes them. */
function joinTexts(ops: Op[]): Op[] {
  const joined: Op[] = [];
  ops.forEach((op, index) => {
    const last = joined.at(-1);
    const isCode = ops[index + 1]?.attributes;
    if (
      last &&
      !last.attributes &&
      !op.attributes &&
      !isCode &&
      typeof last.insert === 'string' &&
      typeof op.insert === 'string'
    )
      last.insert += op.insert;
    else joined.push({ ...op });
  });
  return joined;
}
