import { useEffect, useEffectEvent, useRef } from 'react';

/**
 * Somebody sends something, leaves, and comes back before the answer. Only the first screen hears that answer, so this one runs
 * `onAnswer` when the sending is over.
 */
export function useLateAnswer(isSending: boolean, onAnswer: () => void) {
  const isWaiting = useRef(isSending);
  const end = useEffectEvent(() => {
    if (isWaiting.current) onAnswer();
    isWaiting.current = false;
  });
  useEffect(() => {
    if (!isSending) end();
  }, [isSending]);
}
