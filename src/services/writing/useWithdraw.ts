import { useRef } from 'react';

import type { TextKey } from '../../i18n';
import { useLeave } from '../navigation/useLeave';
import { tell } from '../overlays/tell';
import type { ToastOptions } from '../overlays/types';
import { isUnfinishedHere, untilFreeToLeave } from '../unfinished';

/**
 * For a screen whose post or content is gone: closes it with a word. What is being written there would go with it, so then it
 * stays until that is copied and taken out, or people leave by themselves.
 */
export function useWithdraw() {
  const leave = useLeave();
  const isWaiting = useRef(false);
  return async (word: TextKey, type: ToastOptions['type']) => {
    if (isWaiting.current) return;
    isWaiting.current = isUnfinishedHere();
    if (isWaiting.current || leave()) tell(word, type);
    if (!isWaiting.current) return;
    await untilFreeToLeave();
    leave();
  };
}
