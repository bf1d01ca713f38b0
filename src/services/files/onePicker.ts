import { SECOND_TAP } from '../overlays/secondTap';

let openedAt = -Infinity;
let opened: Promise<unknown> | undefined;

/** Opens a picker, but no second one for a nervous finger while the first is opening: phones fail with two. */
export async function onePicker<Picked>(open: () => Promise<Picked>): Promise<Picked | undefined> {
  if (Date.now() - openedAt < SECOND_TAP) return undefined;
  openedAt = Date.now();
  const picking = open().finally(() => {
    openedAt = -Infinity;
    opened = undefined;
  });
  opened = picking.catch(() => {});
  return picking;
}

/** Pictures are made ready after the picker has closed: whoever sends meanwhile sends them too. */
export async function pickedByNow() {
  if (!opened) return;
  await opened;
  // Whoever has asked for them takes them first.
  await new Promise((resolve) => setTimeout(resolve));
}
