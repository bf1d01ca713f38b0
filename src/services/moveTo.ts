import { createLimit } from './files/createLimit';

/** Places are counted: a move that overtakes another one would end elsewhere. */
export const inTurn = createLimit(1);

/** Puts one of the items at another place, counted without it. */
export function moveTo<Item extends { id: unknown }>(items: readonly Item[], id: Item['id'], place: number): Item[] {
  const others = items.filter((item) => item.id !== id);
  return [...others.slice(0, place), ...items.filter((item) => item.id === id), ...others.slice(place)];
}
