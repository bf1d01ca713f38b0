import { useRef, useState } from 'react';

import { holdRestart } from '../unfinished';

/**
 * Runs the action of a button, and drops further taps until it has ended. Buttons that exclude one another share one of these,
 * and each gives its name; `running` is the name of the one that runs.
 */
export function useOneAtATime<Name extends string>() {
  const [running, setRunning] = useState<Name | 'unnamed'>();
  /** Two taps may come before the next render, so the state alone would let the second one through. */
  const isRunning = useRef(false);

  const run = async (action: () => Promise<unknown>, name: Name | 'unnamed' = 'unnamed') => {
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
