import Delta from 'quill-delta';

import type { QuillDeltaText } from '../../wire/records/richText';
import { findLinks, saysWhere } from './findLinks';
import { operationsOf, type Op } from './richText';

const textOf = ({ insert }: Op) => (typeof insert === 'string' ? insert : '');

/** An address that stands for itself is a link by its letters, which may change. */
function ownFormat({ insert, attributes }: Op & { insert: string }) {
  const { link, ...others } = attributes ?? {};
  return typeof link === 'string' && saysWhere(insert, link) ? others : attributes;
}

/** Marks the addresses in a text as links, but for those in words that lead elsewhere already. */
function linksIn(text: string, old: Delta) {
  const linked = old.filter(({ attributes }) => Boolean(attributes?.link)).map(textOf);
  const links = new Delta();
  for (const piece of findLinks(text, false))
    if (typeof piece === 'string') links.retain(piece.length);
    else {
      const isTaken = linked.some((words) => words.includes(piece.text));
      links.retain(piece.text.length, 'url' in piece && !isTaken ? { link: piece.url } : undefined);
    }
  return links;
}

/** Chinese, Japanese, Thai and some others are written without blanks: there each letter counts as a word. */
const wordsOf = (text: string) => text.match(/[\w\u00a0-\u0dff\u10a0-\u177f\u1800-\u2fff\ua000-\uffff]+|[^]/g) ?? [];

/** How one text became another, word by word: letters that two words happen to share mean nothing. */
function compare(old: string, next: string) {
  // Delta compares letters, so each word gets one.
  const known: string[] = [];
  const letters = new Map<string, string>();
  const inLetters = (text: string) => {
    for (const word of wordsOf(text)) if (!letters.has(word)) letters.set(word, String.fromCharCode(known.push(word)));
    return new Delta().insert(
      wordsOf(text)
        .map((word) => letters.get(word))
        .join(''),
    );
  };
  const words = wordsOf(old);
  const change = new Delta();
  for (const op of inLetters(old).diff(inLetters(next)).ops) {
    const length = words.splice(0, op.delete ?? Number(op.retain ?? 0)).join('').length;
    if (op.delete) change.delete(length);
    else if (op.retain) change.retain(length);
    else change.insert(Array.from(textOf(op), (letter) => known[letter.charCodeAt(0) - 1]).join(''));
  }
  return change;
}

/** What is typed looks like the words that it replaces, or else like those on both sides; a new line like its neighbour. */
function withFormats(change: Delta, old: Delta) {
  const formatted = new Delta();
  let place = 0;
  change.forEach((op, index) => {
    if (typeof op.insert !== 'string') {
      formatted.push(op);
      place += op.delete ?? Number(op.retain);
      return;
    }
    const [before] = old.slice(Math.max(0, place - 1), place).ops;
    const behind = old.slice(place).ops;
    const isBetween = JSON.stringify(before?.attributes) === JSON.stringify(behind[0]?.attributes);
    const isInside = behind[0]?.insert !== '\n' && (isBetween || change.ops[index + 1]?.delete);
    const line = behind.find((one) => textOf(one).includes('\n')) ?? old.ops.at(-1);
    for (const piece of op.insert.split(/(\n)/))
      formatted.insert(piece, piece === '\n' ? line?.attributes : isInside ? behind[0]?.attributes : undefined);
  });
  return formatted;
}

/**
 * A stored text with other words. Only its words can be edited on a phone: formulas, videos, links and formats stay, each where
 * it was among them.
 */
export function editRichText(content: QuillDeltaText, words: string): QuillDeltaText {
  const old = new Delta();
  const embeds: { place: number; op: Op }[] = [];
  for (const op of (operationsOf(content) ?? []) as (Op | null)[])
    if (typeof op?.insert === 'string') old.insert(op.insert, ownFormat({ ...op, insert: op.insert }));
    else if (op?.insert) embeds.push({ place: old.length(), op });

  const text = old.map(textOf).join('');
  // The blanks at both ends are not shown.
  const next = text.trim() ? text.replace(text.trim(), () => words) : `${words}\n`;
  const change = compare(text, next);
  const written = old.compose(withFormats(change, old)).compose(linksIn(next, old));

  const back = new Delta();
  let done = 0;
  for (const { place, op } of embeds) {
    const now = change.transformPosition(place);
    back.retain(now - done).push(op as Delta['ops'][number]);
    done = now;
  }
  return JSON.stringify({ ops: written.compose(back).ops });
}
