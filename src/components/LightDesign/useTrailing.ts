import { useRef } from 'react';

import { useNewest } from '../core/useNewest';

/** Merges a burst of calls into one, this long after the last. It runs even when the caller has left the screen. */
export function useTrailing(action: (() => void) | undefined, delay = 300) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const run = useNewest(() => action?.());
  return () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(run, delay);
  };
}
