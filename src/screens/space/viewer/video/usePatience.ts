import { useEffect, useEffectEvent, useState } from 'react';

/** A lost connection is waited out so long. */
const PATIENCE_MS = 30_000;

/** Ends a wait that leads nowhere, until it is begun anew. */
export function usePatience(isWaiting: boolean, onEnd: () => void) {
  const [isOver, setOver] = useState(false);
  const end = useEffectEvent(() => {
    setOver(true);
    onEnd();
  });
  const isCounting = isWaiting && !isOver;
  useEffect(() => {
    if (!isCounting) return;
    const timer = setTimeout(() => end(), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [isCounting]);
  return { isOver, beginAnew: () => setOver(false) };
}
