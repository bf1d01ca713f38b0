import { useEffect, type ReactNode } from 'react';
import type { StyleProp, ViewProps, ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';

/** Milliseconds of coming and going, and of a pause before coming. */
export interface Timing {
  in: number;
  out: number;
  delay?: number;
}

/** What each motion draws between 0, away, and 1, there. */
const motions = {
  fade(there: number): ViewStyle {
    'worklet';
    return { opacity: there };
  },
  zoom(there: number): ViewStyle {
    'worklet';
    return { opacity: Math.min(1, 2 * there), transform: [{ scale: 0.3 + 0.7 * there }] };
  },
  slide(there: number): ViewStyle {
    'worklet';
    return { transform: [{ translateY: `${100 * (1 - there)}%` }] };
  },
  rise(there: number): ViewStyle {
    'worklet';
    return { opacity: there, transform: [{ translateY: `${100 * (1 - there)}%` }] };
  },
};
export type Motion = keyof typeof motions;

interface Props {
  isOpen: boolean;
  motion: Motion;
  time: Timing;
  style?: StyleProp<ViewStyle>;
  pointerEvents?: ViewProps['pointerEvents'];
  onLayout?: ViewProps['onLayout'];
  children?: ReactNode;
}

/** Moves in when it is mounted and out when it closes; turned round halfway it goes on from where it is. */
export function Appear({ isOpen, motion, time: { in: enter, out, delay = 0 }, style, ...props }: Props) {
  const there = useSharedValue(0);
  useEffect(() => {
    there.set(isOpen ? withDelay(delay, withTiming(1, { duration: enter })) : withTiming(0, { duration: out }));
  }, [there, isOpen, enter, out, delay]);
  const draw = motions[motion];
  const moving = useAnimatedStyle(() => draw(there.get()));
  return <Animated.View {...props} style={[style, moving]} />;
}
