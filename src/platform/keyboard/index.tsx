import { Platform } from 'react-native';
import {
  KeyboardAwareScrollView,
  KeyboardController,
  KeyboardStickyView,
  useKeyboardState,
  useReanimatedKeyboardAnimation,
} from 'react-native-keyboard-controller';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { KeyboardFooterProps, KeyboardScrollViewProps, KeyboardSpacerProps } from './types';

/** Stands once around the whole app. */
export { KeyboardProvider } from 'react-native-keyboard-controller';

const isIos = Platform.OS === 'ios';

export const useIsKeyboardShown = (): boolean => useKeyboardState((state) => state.isVisible);

/** Brings it back for the field that was written in last. Such a field may still have the focus, and then can't be given it. */
export const raiseKeyboard = () => KeyboardController.setFocusTo('current');

/** Scrolls the focused field into view when the keyboard rises. */
export const KeyboardScrollView = ({ bottomOffset = 16, ...props }: KeyboardScrollViewProps) => (
  <KeyboardAwareScrollView bottomOffset={bottomOffset} {...props} />
);

/** The app ends above Android's bar, which the keyboard covers and counts in. */
function useBar() {
  const { bottom } = useSafeAreaInsets();
  return isIos ? 0 : bottom;
}

/** As high as the keyboard, and moves with it: what stands above stays visible. */
export function KeyboardSpacer({ offset = 0 }: KeyboardSpacerProps) {
  const { height } = useReanimatedKeyboardAnimation();
  const covered = useBar();
  // The height counts downwards from 0.
  const style = useAnimatedStyle(() => ({
    height: height.get() === 0 ? 0 : Math.max(0, offset - height.get() - covered),
  }));
  return <Animated.View style={style} />;
}

/** Stands at the bottom of a page, and on the keyboard while that is open. What scrolls above it needs a `bottomOffset`. */
export const KeyboardFooter = ({ roomBelow = 0, ...props }: KeyboardFooterProps) => (
  <KeyboardStickyView {...props} offset={{ opened: roomBelow + useBar() }} />
);
