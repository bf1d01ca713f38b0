import { StateAtoms, store } from '../state';
import { canGoBack, shownScreen } from './navigation/QuorvelNavigationModule';

/** Asks whether something begun may be given up. */
type Guard = () => Promise<boolean>;

/** For everything that somebody has begun and not finished, with the screen on which that was. */
const guards = new Map<Guard, string | undefined>();

/** Holds up a restart until what comes back is called. Without a guard people may leave all the same. */
export function hold(guard: Guard = async () => true) {
  guards.set(guard, shownScreen());
  return () => void guards.delete(guard);
}

/** To be asked before a link or a notification leads away, and before anything changes for it. */
export async function mayLeave(): Promise<boolean> {
  for (const guard of guards.keys()) if (!(await guard())) return false;
  return true;
}

const LOOK_MS = 500;

/** Looks from time to time. */
export async function until(isSo: () => boolean) {
  while (!isSo()) await new Promise((resolve) => setTimeout(resolve, LOOK_MS));
}

/** For what leads away without asking: waits until nothing is begun on this screen, or whoever has begun it has gone on. */
export function goneOn() {
  const start = shownScreen();
  return until(() => shownScreen() !== start || ![...guards.values()].includes(start));
}

/**
 * For what takes people back to their first screen, such as a restart for a newer version: waits until they are there, and
 * nothing is on its way any more.
 */
export const nothingToLose = () =>
  // A post's draft lives as long as the script.
  until(() => !canGoBack() && guards.size === 0 && !store.get(StateAtoms.SpacesAtom.continueWriting));
