import { useEffect, useEffectEvent, useRef } from 'react';
import { AccessibilityInfo, Platform, TextInput, type View } from 'react-native';

/** A screen reader says this wherever it is; on an iPhone nothing cuts it short. */
const say = (text: string, priority: 'high' | 'low' = 'high') =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { priority });

/**
 * Screen readers say this text as soon as it is there. What is `low` waits on an iPhone for what is being said, and stops for
 * whatever comes next.
 */
export const useSpoken = (text?: string, priority?: 'low') =>
  useEffect(() => (text ? say(text, priority) : undefined), [text, priority]);

/** For how many milliseconds a message stands, as people who read slowly or with a magnifier have told their phone. */
export const timeToRead = (usual: number) => AccessibilityInfo.getRecommendedTimeoutMillis(usual);

/** Of two views that come at almost the same time, such as a screen and a dialog over it, the later one is read. */
let next: ReturnType<typeof setTimeout> | undefined;

/**
 * Screen readers go on at the beginning of the view that gets this, once that has come; each new `shown` stands for another one,
 * and false for none. VoiceOver would stay where the finger was, whatever lies there now; it goes to the field instead in which
 * somebody writes there already. TalkBack begins there with the next swipe, but has to be told the name.
 *
 * Phones have no view for what only arranges others: `collapsable={false}` makes one.
 */
export function useReadFromStart(shown: boolean | number, coming: number, name?: string) {
  const view = useRef<View>(null);
  const begin = useEffectEvent(() => {
    if (Platform.OS === 'android') return name && say(name);
    if (!view.current) return;
    const field = TextInput.State.currentlyFocusedInput() as TextInput | null;
    const isWriting = field !== null && view.current.contains(field);
    AccessibilityInfo.sendAccessibilityEvent(isWriting ? field : view.current, 'focus');
  });
  const isSilent = shown === false || (Platform.OS === 'android' && !name);
  useEffect(() => {
    if (isSilent) return;
    clearTimeout(next);
    const timer = setTimeout(() => begin(), coming);
    next = timer;
    return () => clearTimeout(timer);
  }, [isSilent, shown, coming]);
  return view;
}
