import { useRef, useState, type ReactNode } from 'react';
import { Animated, Pressable, type AccessibilityProps, type StyleProp, type ViewStyle } from 'react-native';

const HALF = 75;
/** A guarded box takes the next tap this long after the action. */
const REST = 50;

interface PressLook {
  radius: number;
  /** The box shrinks while it flashes. */
  shrinks: boolean;
  /** Taps during a press are ignored. */
  guarded: boolean;
}

interface Props extends AccessibilityProps {
  onPress?: () => void;
  /** Runs at once, without the feedback and the action of a press. */
  onLongPress?: () => void;
  disable?: boolean;
  /** How far the touch area reaches beyond the box. */
  hitSlop?: number | { top?: number; bottom?: number; left?: number; right?: number };
  activeScale?: number;
  /** The colour of the box at rest. */
  normalColor?: string;
  /** The colour at the peak of the flash. */
  activeColor?: string;
  /** Laid over the box's own style. */
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
}

/** Gives the feedback of a press, and runs the action when it has ended. */
function usePress({ guarded }: PressLook, onPress?: () => void) {
  // Made by the first press: a list of rows nobody touched holds no animations.
  const [wave, setWave] = useState<Animated.Value>();
  const pressing = useRef(false);
  const press = () => {
    if (guarded && pressing.current) return;
    pressing.current = true;
    const value = wave ?? new Animated.Value(0);
    setWave(value);
    const half = (toValue: number) => Animated.timing(value, { toValue, duration: HALF, useNativeDriver: false });
    Animated.sequence([half(1), half(0)]).start();
    // A timer, not the animation's end: a second press stops the first one's animation, but not its action.
    setTimeout(() => onPress?.(), 2 * HALF);
    setTimeout(() => (pressing.current = false), 2 * HALF + REST);
  };
  return { wave, press };
}

const ends = [0, 1];
const Box = Animated.createAnimatedComponent(Pressable);

/** Makes the pressable of a look. */
function createPressable(look: PressLook) {
  return function TouchableBox({
    onPress,
    onLongPress,
    disable = false,
    activeScale = 0.95,
    normalColor = '#FFFFFF',
    activeColor = '#f3f4f9',
    containerStyle,
    children,
    ...rest
  }: Props) {
    const { wave, press } = usePress(look, onPress);
    const isControl = Boolean(onPress || onLongPress);
    return (
      <Box
        accessibilityRole={isControl ? 'button' : undefined}
        focusable={isControl}
        {...rest}
        disabled={disable}
        onPress={isControl ? press : undefined}
        onLongPress={onLongPress}
        style={[
          {
            borderRadius: look.radius,
            backgroundColor:
              wave?.interpolate({ inputRange: ends, outputRange: [normalColor, activeColor] }) ?? normalColor,
          },
          look.shrinks && {
            transform: [{ scale: wave?.interpolate({ inputRange: ends, outputRange: [1, activeScale] }) ?? 1 }],
          },
          containerStyle,
        ]}
      >
        {children}
      </Box>
    );
  };
}

/** Shrinks and flashes, and takes one tap at a time. */
export const TouchableScale = createPressable({ radius: 8, shrinks: true, guarded: true });

/** Only flashes, and takes every tap. */
export const NewTouchableScale = createPressable({ radius: 12, shrinks: false, guarded: false });
