import { atom } from 'jotai';
import { AppState } from 'react-native';

import { useAtomValue } from '../state';

const MINUTE = 60_000;

/** Runs `work` whenever people come back to the app after a minute or more. */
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

/** The time to the minute, for texts such as "9 minutes ago", which are drawn again when it changes. */
export const useNow = () => useAtomValue(minute);
