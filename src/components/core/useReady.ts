import { useEffect, useState } from 'react';

import { SECOND_TAP } from '../../services/overlays/secondTap';

/**
 * For what comes where a finger has just tapped: false until its second tap, if it is a nervous one, has gone by. Something
 * else comes there with each new `shown`.
 */
export function useReady(shown?: number | boolean) {
  const [ready, setReady] = useState<{ shown: typeof shown }>();
  useEffect(() => {
    const timer = setTimeout(() => setReady({ shown }), SECOND_TAP);
    return () => clearTimeout(timer);
  }, [shown]);
  return ready !== undefined && ready.shown === shown;
}
