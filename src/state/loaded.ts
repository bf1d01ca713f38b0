import { atom, type PrimitiveAtom } from 'jotai';

import { onePerAtom } from './onePerKey';
import { store } from './store';

/** Holds what has been loaded; null until then. */
type Loaded<T> = PrimitiveAtom<T | null>;
type Alter<T> = (data: T) => T;

interface Answer {
  /** What the answer belongs to, such as a space. */
  of: string;
  data: object;
}

/** The answer that was put into an atom last: a shared one may still hold that of the space that was open before. */
export const lastAnswer = onePerAtom(() => atom<Answer | null>(null));

export function putAnswer<T extends object>(into: Loaded<T>, of: string, data: T) {
  store.set(into, data);
  store.set(lastAnswer(into), { of, data });
}

/** A load under way, with all that has been amended since it began. */
interface Load {
  of?: string;
  amendments: ((data: never) => object)[];
}
const loads = onePerAtom(() => new Set<Load>());

/** To be called when a load begins: its answer can't know what is amended meanwhile. */
export function followLoad<T extends object>(into: Loaded<T>, of?: string) {
  const amendments: Alter<T>[] = [];
  const load: Load = { of, amendments };
  loads(into).add(load);
  return {
    withAmendments: (answer: T) => amendments.reduce((data, alter) => alter(data), answer),
    end: () => void loads(into).delete(load),
  };
}

/** Loads what no screen holds, and brings all that is amended meanwhile into the answer. */
export async function upToDate<T extends object>(into: Loaded<T>, load: () => Promise<T>): Promise<T> {
  const { withAmendments, end } = followLoad(into);
  try {
    return withAmendments(await load());
  } finally {
    end();
  }
}

/**
 * Changes loaded data by what is known from elsewhere, such as the answer to a form. `alter` must set and never add: an answer
 * that is still on its way gets it too, and may know of it already. With `of` only data that belong to it are changed.
 */
export function amend<T extends object>(loaded: Loaded<T>, alter: Alter<T>, of?: string) {
  const isMeant = (other: string | undefined) => of === undefined || other === undefined || other === of;
  for (const load of loads(loaded)) if (isMeant(load.of)) load.amendments.push(alter);
  const data = store.get(loaded);
  if (!data) return;
  const last = store.get(lastAnswer(loaded));
  if (last?.data !== data) store.set(loaded, alter(data));
  else if (isMeant(last.of)) putAnswer(loaded, last.of, alter(data));
}
