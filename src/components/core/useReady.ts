import { useEffect, useState } from 'react';

import { SECOND_TAP } from '../../services/overlays/secondTap';

/** For what comes where a finger has just tapped: false until its second tap, if it is a nervous one, has gone by. */
export function useReady() {
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setReady(true), SECOND_TAP);
    return () => clearTimeout(timer);
  }, []);
  return isReady;
}
