import { explode } from 'korean-regexp';

/**
 * What was typed behind a text; nothing where the text itself was changed. A Korean keyboard puts the next letter into the last
 * syllable first, and takes it out again once a vowel follows.
 */
export function typedBehind(text: string, typed: string): string | undefined {
  if (typed.startsWith(text)) return typed.slice(text.length);
  const end = text.length - 1;
  const [old = '', grown = ''] = [text, typed].map((one) => explode(one.charAt(end)).join(''));
  if (!typed.startsWith(text.slice(0, end)) || !grown.startsWith(old)) return undefined;
  return grown.slice(old.length) + typed.slice(text.length);
}
