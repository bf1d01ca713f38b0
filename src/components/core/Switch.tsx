import { Pressable, StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';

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
          transform: [{ translateX: isOn ? width - knob - gap : gap }],
          transitionProperty: 'transform',
          transitionDuration: 150,
        }}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({ track: { justifyContent: 'center', flexShrink: 0 } });
