import { useRef } from 'react';

/** Merges a burst of calls into one, this long after the last. It runs even when the caller has left the screen. */
export function useTrailing(action: (() => void) | undefined, delay: number) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  return () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => action?.(), delay);
  };
}
