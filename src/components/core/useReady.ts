import { useEffect, useState } from 'react';

import { SECOND_TAP } from '../../services/overlays/secondTap';

/**
 * For buttons that appear where a finger has just tapped: false for a moment, so that a double tap doesn't press them. Each new
 * `shown` stands for other buttons.
 */
export function useReady(shown?: number | boolean) {
  const [ready, setReady] = useState<{ shown: typeof shown }>();
  useEffect(() => {
    const timer = setTimeout(() => setReady({ shown }), SECOND_TAP);
    return () => clearTimeout(timer);
  }, [shown]);
  return ready !== undefined && ready.shown === shown;
}
