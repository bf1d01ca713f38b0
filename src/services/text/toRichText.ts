import type { QuillDeltaText } from '../../wire/records/richText';
import { findLinks } from './findLinks';

/** A typed text as the service keeps it: a delta, in which the web addresses are links. */
export function toRichText(text: string): QuillDeltaText {
  const ops = findLinks(`${text}\n`, false).map((piece) => {
    if (typeof piece === 'string') return { insert: piece };
    return { insert: piece.text, ...('url' in piece && { attributes: { link: piece.url } }) };
  });
  return JSON.stringify({ ops });
}
