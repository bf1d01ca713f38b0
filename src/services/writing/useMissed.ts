import { useEffect, useEffectEvent, useRef } from 'react';

/** Runs `onMissed` when what was on its way as this screen opened has come to its end: only the screen before hears of that. */
export function useMissed(isSending: boolean, onMissed: () => void) {
  const isMissing = useRef(isSending);
  const end = useEffectEvent(() => {
    if (isMissing.current) onMissed();
    isMissing.current = false;
  });
  useEffect(() => {
    if (!isSending) end();
  }, [isSending]);
}
