import { useEffect, useEffectEvent, useRef } from 'react';

/**
 * For a screen that opens while something is still being sent from an earlier one: only that one gets the answer, so `onAnswer`
 * runs here once the sending has ended.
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
