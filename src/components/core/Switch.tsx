import { useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet } from 'react-native';

interface Props {
  isOn: boolean;
  onPress: () => void;
  disabled?: boolean;
  width: number;
  height: number;
  /** The knob's diameter and its distance from the track's edge. */
  knob: number;
  gap: number;
  trackColor: string;
  knobColor: string;
  accessibilityLabel?: string;
}

/** Shows what it is given: the knob moves when the new value comes. */
export function Switch({ isOn, onPress, disabled, width, height, knob, gap, trackColor, knobColor, ...access }: Props) {
  const [place] = useState(() => new Animated.Value(isOn ? 1 : 0));
  useEffect(() => {
    Animated.timing(place, { toValue: isOn ? 1 : 0, duration: 150, useNativeDriver: false }).start();
  }, [isOn, place]);
  const translateX = place.interpolate({ inputRange: [0, 1], outputRange: [gap, width - knob - gap] });
  return (
    <Pressable
      {...access}
      accessibilityRole="switch"
      aria-checked={isOn}
      disabled={disabled}
      onPress={onPress}
      hitSlop={{ top: (44 - height) / 2, bottom: (44 - height) / 2 }}
      style={[styles.track, { width, height, borderRadius: height / 2, backgroundColor: trackColor }]}
    >
      <Animated.View
        style={{
          width: knob,
          height: knob,
          borderRadius: knob / 2,
          backgroundColor: knobColor,
          transform: [{ translateX }],
        }}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({ track: { justifyContent: 'center', flexShrink: 0 } });
