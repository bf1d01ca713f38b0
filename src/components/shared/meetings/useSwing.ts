import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { cancelAnimation, Easing, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';

/** Goes evenly from 0 to 1 and back, over and over, while the screen is the one that people see. */
export function useSwing(duration: number, isOn = true) {
  const swing = useSharedValue(0);
  const isMoving = useIsFocused() && isOn;
  useEffect(() => {
    if (!isMoving) return;
    swing.set(0);
    swing.set(withRepeat(withTiming(1, { duration, easing: Easing.linear }), -1, true));
    return () => cancelAnimation(swing);
  }, [swing, duration, isMoving]);
  return swing;
}
