import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { useLeave } from '../navigation/useLeave';
import { ask, type Question } from '../overlays/ask';
import { holdRestart } from '../unfinished';

export const leaveUnsaved = {
  title: 'unsent_title',
  text: 'unsent_text',
  action: 'unsent_leave',
  isDanger: true,
} as const;

/**
 * Keeps a screen from being left by accident while it holds something unsent: by the back button, a swipe, a link or a
 * notification. The question comes once for each try.
 *
 * Once all is sent, the function that this gives closes the screen without a question. It tells whether the screen was still there.
 */
export function useUnsent(isUnsent: boolean, question: Question = leaveUnsaved) {
  const navigation = useNavigation();
  const { key } = useRoute();
  const isGivenUp = useRef(false);
  /** Two may want to leave at once, such as two notifications: one answer is for both. */
  const asked = useRef<Promise<boolean>>(undefined);
  const leave = useLeave();

  const giveUp = () => {
    isGivenUp.current = true;
    // A link may lead nowhere. Then people are still here, and are asked again next time.
    setTimeout(() => (isGivenUp.current = false));
  };
  const mayGo = useEffectEvent(async (said: Set<string>) => {
    const { title = '' } = question;
    const asks = () => (asked.current = asked.current ?? ask(question).finally(() => (asked.current = undefined)));
    if (!said.has(title) && !isGivenUp.current && !(await asks())) return undefined;
    said.add(title);
    return giveUp;
  });

  useEffect(() => {
    if (!isUnsent) return;
    isGivenUp.current = false;
    const release = holdRestart((said) => mayGo(said));
    /** A content is deleted while its editor asks: by the answer the editor is gone, and another screen would be left. */
    const isOpen = () => navigation.getState()?.routes.some((route) => route.key === key);
    const stop = navigation.addListener('beforeRemove', (event) => {
      if (isGivenUp.current) return;
      event.preventDefault();
      void mayGo(new Set()).then((go) => {
        go?.();
        if (go && isOpen()) navigation.dispatch(event.data.action);
      });
    });
    return () => {
      stop();
      release();
    };
  }, [isUnsent, navigation, key]);

  return () => {
    isGivenUp.current = true;
    return leave();
  };
}
