import { useRef, useState } from 'react';

/** Runs what a button asks for, one at a time: what a nervous finger asks for meanwhile is dropped. */
export function useOneAtATime() {
  const [isBusy, setBusy] = useState(false);
  /** Two taps may come between two drawings, so the state alone would let the second one through. */
  const isRunning = useRef(false);

  const run = async (action: () => Promise<void>) => {
    if (isRunning.current) return;
    isRunning.current = true;
    setBusy(true);
    try {
      await action();
    } finally {
      isRunning.current = false;
      setBusy(false);
    }
  };
  return { isBusy, run };
}
