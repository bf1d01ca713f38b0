import { useRef, useState } from 'react';

import { holdRestart } from '../unfinished';

/**
 * Runs what buttons ask for, one at a time: what a nervous finger asks for meanwhile is dropped. Buttons that exclude one
 * another share one of these, and each gives its name; `running` tells whose turn it is.
 */
export function useOneAtATime<Name extends string>() {
  const [running, setRunning] = useState<Name | 'it'>();
  /** Two taps may come between two drawings, so the state alone would let the second one through. */
  const isRunning = useRef(false);

  const run = async (action: () => Promise<unknown>, name: Name | 'it' = 'it') => {
    if (isRunning.current) return;
    isRunning.current = true;
    setRunning(name);
    const release = holdRestart();
    await action().finally(() => {
      isRunning.current = false;
      setRunning(undefined);
      release();
    });
  };
  return { isBusy: running !== undefined, running, run };
}
