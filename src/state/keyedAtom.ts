import { atom, type PrimitiveAtom } from 'jotai';

/** A shared atom with its default; the key names it when the store is inspected. */
export function keyedAtom<T>(key: string, initial: T): PrimitiveAtom<T> & { init: T } {
  const made = atom(initial);
  made.debugLabel = key;
  return made;
}
