import { atom } from 'jotai';
import { AppState } from 'react-native';

import { useAtomValue } from '../state';

const MINUTE = 60_000;

/** The app lies in a pocket for hours. `work` runs when somebody comes back to it after a minute or more. */
export function onReturn(work: () => void) {
  let leftAt: number | undefined;
  const listening = AppState.addEventListener('change', (state) => {
    if (state !== 'active') {
      leftAt ??= Date.now();
      return;
    }
    if (leftAt !== undefined && Date.now() - leftAt >= MINUTE) work();
    leftAt = undefined;
  });
  return () => listening.remove();
}

const minute = atom(Date.now());
minute.onMount = (set) => {
  const look = () => set(Date.now());
  const timer = setInterval(look, MINUTE);
  const stop = onReturn(look);
  look();
  return () => {
    clearInterval(timer);
    stop();
  };
};

/** The time to the minute, for texts such as "9 minutes ago": what reads the clock by itself is never drawn anew. */
export const useNow = () => useAtomValue(minute);
