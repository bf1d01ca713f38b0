import { atom, type PrimitiveAtom } from 'jotai';

import { store } from './store';

type Home<T> = PrimitiveAtom<T | null>;
type Alter<T> = (data: T) => T;

interface Filling {
  /** What the answer belongs to, such as a space. */
  of: string;
  data: object;
}

/** With which answer an atom was filled last: a shared one may still hold that of the space that was open before. */
const fillings = new WeakMap<object, PrimitiveAtom<Filling | null>>();
export function fillingOf(home: object) {
  const filling = fillings.get(home) ?? atom<Filling | null>(null);
  fillings.set(home, filling);
  return filling;
}

/** Puts an answer of the service where it lives. */
export function fill<T extends object>(home: Home<T>, of: string, data: T) {
  store.set(home, data);
  store.set(fillingOf(home), { of, data });
}

/** A load under way, and what has been amended since it began. */
interface Load {
  of?: string;
  late: ((data: never) => object)[];
}
const loads = new WeakMap<object, Set<Load>>();

/** To be called when a load begins: what is amended meanwhile is then brought into its answer. */
export function followLoad<T extends object>(home: Home<T>, of?: string) {
  const late: Alter<T>[] = [];
  const load: Load = { of, late };
  const all = loads.get(home) ?? new Set();
  loads.set(home, all.add(load));
  return {
    bringUpToDate: (answer: T) => late.reduce((data, alter) => alter(data), answer),
    end: () => void all.delete(load),
  };
}

/** What a load brings that no screen holds, with all that has been amended since it began. */
export async function upToDate<T extends object>(home: Home<T>, load: () => Promise<T>): Promise<T> {
  const { bringUpToDate, end } = followLoad(home);
  try {
    return bringUpToDate(await load());
  } finally {
    end();
  }
}

/**
 * Changes loaded data by what is known from elsewhere, such as the answer to a form. A load that began before can't know it,
 * and gets it too: so `alter` sets, and never adds what may be there. With `of` only data that belong to it are changed.
 */
export function amend<T extends object>(home: Home<T>, alter: Alter<T>, of?: string) {
  const isMeant = (other: string | undefined) => of === undefined || other === undefined || other === of;
  for (const load of loads.get(home) ?? []) if (isMeant(load.of)) load.late.push(alter);
  const data = store.get(home);
  if (!data) return;
  const filling = store.get(fillingOf(home));
  if (filling?.data !== data) store.set(home, alter(data));
  else if (isMeant(filling.of)) fill(home, filling.of, alter(data));
}
