import { StateAtoms, store } from '../state';
import { canGoBack, shownScreen } from './navigation/QuorvelNavigationModule';
import { beTheLatest } from './navigation/setOut';

/**
 * Somebody follows a link in the middle of a form: its guard asks whether the words may go. Yes gives the function that drops
 * them, no gives nothing. `said` are the questions that were answered with yes just now: they are not asked twice.
 */
type Guard = (said: Set<string>) => Promise<(() => void) | undefined>;

/** For everything that somebody has begun and not finished, with the screen on which that was. */
const guards = new Map<Guard, string | undefined>();

/** No restart comes until the function that this gives is called. Without a guard, people may still go to another screen. */
export function holdRestart(guard: Guard = async () => () => {}) {
  guards.set(guard, shownScreen());
  return () => void guards.delete(guard);
}

/**
 * To be asked before a link or a notification leads away, and before anything changes for it. All of it goes, or nothing.
 * `said` takes the questions to which the answer was yes.
 */
export async function mayLeave(said = new Set<string>()): Promise<boolean> {
  const ways: (() => void)[] = [];
  for (const guard of guards.keys()) {
    const giveUp = await guard(said);
    if (!giveUp) return false;
    ways.push(giveUp);
  }
  for (const giveUp of ways) giveUp();
  return true;
}

/** For a way that has something to show by now: whoever wants to stay ends it. */
export const askToLeave = async () => void ((await mayLeave()) || beTheLatest());

const LOOK_MS = 500;

/** Waits, and looks twice a second. */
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
