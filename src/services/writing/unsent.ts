import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { useLeave } from '../navigation/useLeave';
import type { Question } from '../overlays/ask';
import { holdRestart, mayGiveUp } from '../unfinished';

export const leaveUnsaved = {
  title: 'unsent_title',
  text: 'unsent_text',
  action: 'unsent_leave',
  isDanger: true,
} as const;

/**
 * While `isUnsent`, asks before the screen is left by the back button, a swipe, a link or a notification. Gives a function that
 * closes the screen without the question, for when all is sent; it tells whether the screen was still there.
 */
export function useUnsent(isUnsent: boolean, question: Question = leaveUnsaved) {
  const navigation = useNavigation();
  const { key } = useRoute();
  const isGivenUp = useRef(false);
  const leave = useLeave();
  const toAsk = useEffectEvent(() => (isGivenUp.current ? undefined : question));

  useEffect(() => {
    if (!isUnsent) return;
    isGivenUp.current = false;
    const unsent = {
      question: () => toAsk(),
      giveUp: () => {
        isGivenUp.current = true;
        // A link may lead nowhere. Then people are still here, and are asked again next time.
        setTimeout(() => (isGivenUp.current = false));
      },
    };
    const release = holdRestart(unsent);
    const stop = navigation.addListener('beforeRemove', (event) => {
      if (isGivenUp.current) return;
      event.preventDefault();
      void mayGiveUp(unsent).then((isYes) => {
        if (!isYes) return;
        unsent.giveUp();
        // The screen may have closed while it asked, as when its content was deleted: the action would close another one.
        if (navigation.getState()?.routes.some((route) => route.key === key)) navigation.dispatch(event.data.action);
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
