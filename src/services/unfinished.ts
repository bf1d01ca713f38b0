import { StateAtoms, store } from '../state';
import { cancelNavigation } from './navigation/beginNavigation';
import { canGoBack, shownScreen } from './navigation/QuorvelNavigationModule';
import { ask, type Question } from './overlays/ask';

/** What somebody has begun and not finished, such as a half-written form or a request that is under way. */
interface Unfinished {
  /** To be asked before a link or a notification leads away from it. Without a question people may simply go. */
  question?: () => Question | undefined;
  /** Drops it, once the answer is yes. */
  giveUp?: () => void;
}

/** All that is unfinished, with the screen on which it was begun. */
const begun = new Map<Unfinished, string | undefined>();

/** Keeps the script from restarting until the function that this gives is called. */
export function holdRestart(unfinished: Unfinished = {}) {
  begun.set(unfinished, shownScreen());
  return () => void begun.delete(unfinished);
}

type Title = Question['title'];
/** The questions that stand on the screen: whoever else wants to lead away gets the same answer. */
const asking = new Map<Title, Promise<boolean>>();

/** Whether people agree to lose something. `confirmed` holds the questions that they have just said yes to: those aren't asked. */
export async function mayGiveUp({ question: toAsk }: Unfinished, confirmed = new Set<Title>()) {
  const question = toAsk?.();
  if (!question || confirmed.has(question.title)) return true;
  const answer = asking.get(question.title) ?? ask(question).finally(() => asking.delete(question.title));
  asking.set(question.title, answer);
  if (!(await answer)) return false;
  confirmed.add(question.title);
  return true;
}

/** To be asked before a link or a notification changes anything. Either all that is unfinished is given up, or nothing. */
export async function mayLeave(confirmed = new Set<Title>()) {
  for (const unfinished of begun.keys()) if (!(await mayGiveUp(unfinished, confirmed))) return false;
  for (const { giveUp } of begun.keys()) giveUp?.();
  return true;
}

/** The same for a navigation that has begun: a no cancels it. */
export async function askToLeave() {
  if (!(await mayLeave())) cancelNavigation();
}

const LOOK_MS = 500;

/** Waits, and looks twice a second. */
export async function until(isSo: () => boolean) {
  while (!isSo()) await new Promise((resolve) => setTimeout(resolve, LOOK_MS));
}

/** Whether something is unfinished on the screen that shows. */
export const isUnfinishedHere = () => [...begun.values()].includes(shownScreen());

/** For what leads away without a question: waits until nothing on this screen is unfinished, or another screen shows. */
export function untilFreeToLeave() {
  const start = shownScreen();
  return until(() => shownScreen() !== start || !isUnfinishedHere());
}

/** For a restart that nobody has asked for: whether people are on their first screen, and nothing is unfinished. */
export const isNothingToLose = () =>
  // A post's draft lives as long as the script.
  !canGoBack() && begun.size === 0 && !store.get(StateAtoms.SpacesAtom.continueWriting);

/** Waits for that. */
export const nothingToLose = () => until(isNothingToLose);
