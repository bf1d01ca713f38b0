import { SECOND_TAP } from '../overlays/secondTap';

let openedAt = -Infinity;

/** Opens a picker, but no second one for a nervous finger while the first is opening: phones fail with two. */
export async function onePicker<Picked>(open: () => Promise<Picked>): Promise<Picked | undefined> {
  if (Date.now() - openedAt < SECOND_TAP) return undefined;
  openedAt = Date.now();
  return open().finally(() => {
    openedAt = -Infinity;
  });
}
