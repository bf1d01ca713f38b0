/** The second tap of a nervous finger comes within so many milliseconds after the first. */
export const SECOND_TAP = 250;

let removedAt = -Infinity;

/** For the X of something among others: the next one moves under the finger, and its second tap would take that out too. */
export function takeOut(remove: () => void) {
  if (Date.now() - removedAt < SECOND_TAP) return;
  removedAt = Date.now();
  remove();
}
