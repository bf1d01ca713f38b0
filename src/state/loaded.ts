import { atom, type PrimitiveAtom } from 'jotai';

import { store } from './store';

type Home<T> = PrimitiveAtom<T | null>;
type Alter<T> = (data: T) => T;

/** Whose answer an atom was last filled with: a shared one may still hold that of the space that was open before. */
const fillings = new WeakMap<object, PrimitiveAtom<{ of: string; data: object } | null>>();
export function fillingOf(home: object) {
  const filling = fillings.get(home) ?? atom<{ of: string; data: object } | null>(null);
  fillings.set(home, filling);
  return filling;
}

/** Puts an answer of the service where it lives. */
export function fill<T extends object>(home: Home<T>, of: string, data: T) {
  store.set(home, data);
  store.set(fillingOf(home), { of, data });
}

/** The loads under way, by the atom that they fill: each gathers what has been amended since it began. */
const loads = new WeakMap<object, Set<((data: never) => object)[]>>();

/** To be called when a load begins: what is amended meanwhile is then brought into its answer. */
export function followLoad<T extends object>(home: Home<T>) {
  const late: Alter<T>[] = [];
  const all = loads.get(home) ?? new Set();
  loads.set(home, all.add(late));
  return {
    bringUpToDate: (answer: T) => late.reduce((data, alter) => alter(data), answer),
    end: () => void all.delete(late),
  };
}

/**
 * Changes loaded data by what is known from elsewhere, such as the answer to a form. A load that began before can't know it,
 * and gets it too: so `alter` sets, and never adds what may be there.
 */
export function amend<T extends object>(home: Home<T>, alter: Alter<T>) {
  for (const late of loads.get(home) ?? []) late.push(alter);
  const data = store.get(home);
  if (!data) return;
  const filling = store.get(fillingOf(home));
  if (filling?.data === data) fill(home, filling.of, alter(data));
  else store.set(home, alter(data));
}
