import { shownScreen } from './QuorvelNavigationModule';

let latest = 0;

/** Whatever has been begun and still waits for the service opens nothing any more. */
export const cancelNavigation = () => void (latest += 1);

/**
 * To be called before a request whose answer opens something, such as a screen or a dialog. Gives `isStillWanted`, to be asked
 * once the answer is there: false when something newer has been begun, or people have gone to another screen. With `isAnywhere`
 * they may go where they like.
 */
export function beginNavigation({ isAnywhere = false } = {}) {
  cancelNavigation();
  const [mine, start] = [latest, shownScreen()];
  return () => mine === latest && (isAnywhere || shownScreen() === start);
}
