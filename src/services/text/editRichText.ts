import type { QuillDeltaText } from '../../wire/records/richText';
import { fixDeltaOps, operationsOf, type Op } from './richText';
import { toRichText } from './toRichText';

/** How much two texts have in common from one of their ends on. */
function shared(a: string, b: string, letterOf: (text: string, index: number) => string | undefined) {
  const most = Math.min(a.length, b.length);
  let length = 0;
  while (length < most && letterOf(a, length) === letterOf(b, length)) length += 1;
  return length;
}

/** Where a place in the old text lies in the new one. What stood within the words that changed comes behind them. */
function placesIn(old: string, next: string) {
  const start = shared(old, next, (text, index) => text[index]);
  const end = shared(old.slice(start), next.slice(start), (text, index) => text.at(-1 - index));
  return (place: number) => (place <= start ? place : Math.max(place, old.length - end) + next.length - old.length);
}

/**
 * A stored text with other words. Only its words can be edited on a phone: formulas and videos stay, each where it was
 * among them.
 */
export function editRichText(content: QuillDeltaText, words: string): QuillDeltaText {
  const old = fixDeltaOps(operationsOf(content) ?? []);
  const text = old.map(({ insert }) => (typeof insert === 'string' ? insert : '')).join('');
  const margin = text.length - text.trimStart().length;
  const placeOf = placesIn(text.trim(), words);

  let read = 0;
  const embeds: { place: number; op: Op }[] = [];
  for (const op of old) {
    if (typeof op.insert === 'string') read += op.insert.length;
    else if (op.insert) embeds.push({ place: placeOf(Math.min(Math.max(0, read - margin), text.trim().length)), op });
  }

  let written = 0;
  const ops = (operationsOf(toRichText(words)) ?? []).flatMap((op) => {
    const insert = typeof op.insert === 'string' ? op.insert : '';
    const pieces: Op[] = [];
    let cut = 0;
    while (embeds[0] && embeds[0].place <= written + insert.length) {
      const { place, op: embed } = embeds.shift()!;
      pieces.push({ ...op, insert: insert.slice(cut, place - written) }, embed);
      cut = place - written;
    }
    written += insert.length;
    return [...pieces, { ...op, insert: insert.slice(cut) }].filter(({ insert: piece }) => piece !== '');
  });
  return JSON.stringify({ ops });
}
