import { useEffect, useRef } from 'react';
import { AccessibilityInfo, Platform, type View } from 'react-native';

/** Screen readers say this text as soon as it is there, wherever they are; an iPhone says it to its end. */
export const useSpoken = (text: string) =>
  useEffect(() => AccessibilityInfo.announceForAccessibilityWithOptions(text, { priority: 'high' }), [text]);

/**
 * Screen readers go on at the beginning of the view that gets this, once that has come; each new `shown` stands for another one,
 * and false for none. Android's begin there by themselves. Those of iPhones stay where the finger was, whatever lies there now.
 */
export function useReadFromStart(shown: boolean | number, coming: number) {
  const view = useRef<View>(null);
  useEffect(() => {
    if (shown === false || Platform.OS !== 'ios') return;
    const timer = setTimeout(() => {
      if (view.current) AccessibilityInfo.sendAccessibilityEvent(view.current, 'focus');
    }, coming);
    return () => clearTimeout(timer);
  }, [shown, coming]);
  return view;
}
