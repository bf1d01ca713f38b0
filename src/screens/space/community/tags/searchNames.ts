import { getRegExp } from 'korean-regexp';

/**
 * The names that hold what is typed. A Korean syllable is found while it is still being put together, by its first
 * consonant on.
 */
export function searchNames(names: readonly string[], typed: string): readonly string[] {
  const word = typed.trim();
  if (!word) return names;
  const pattern = getRegExp(word);
  return names.filter((name) => pattern.test(name));
}
