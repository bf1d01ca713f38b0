import { createContext, use, useRef, useState, type ReactNode } from 'react';
import { Pressable, processColor, View, type AccessibilityProps, type StyleProp, type ViewStyle } from 'react-native';

const HALF = 75;
/** Milliseconds from a touch to its action. */
export const PRESS = 2 * HALF;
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
  /** There are buttons in it, or the like: a screen reader finds each, and the box itself by its `MainPart`. */
  holdsControls?: boolean;
  children?: ReactNode;
}

/** What pressing the box around does. */
const BoxPress = createContext<Pick<Props, 'onPress' | 'onLongPress' | 'disable'> | null>(null);

/** Rises from 0 to 1 and falls back. Every row at rest would pay for an animated component. */
function useWave() {
  const [height, setHeight] = useState(0);
  const frame = useRef(0);
  const start = () => {
    const begin = Date.now();
    const draw = () => {
      const halves = Math.min((Date.now() - begin) / HALF, 2);
      setHeight(1 - Math.abs(1 - halves));
      if (halves < 2) frame.current = requestAnimationFrame(draw);
    };
    cancelAnimationFrame(frame.current);
    draw();
  };
  return { height, start };
}

/** Gives the feedback of a press, and runs the action when it has ended. */
function usePress({ guarded }: PressLook, onPress?: () => void) {
  const { height: wave, start } = useWave();
  const pressing = useRef(false);
  const press = () => {
    if (guarded && pressing.current) return;
    pressing.current = true;
    start();
    // A timer, not the wave's end: a second press starts the wave anew, but both run their action.
    setTimeout(() => onPress?.(), PRESS);
    setTimeout(() => (pressing.current = false), PRESS + REST);
  };
  return { wave, press };
}

/** The colour at this part of the way from one to the other. */
function mix(from: string, to: string, way: number) {
  if (way === 0) return from;
  const [start, end] = [Number(processColor(from)), Number(processColor(to))];
  const channel = (shift: number) => {
    const value = (start >>> shift) & 255;
    return Math.round(value + (((end >>> shift) & 255) - value) * way);
  };
  return `rgba(${channel(16)}, ${channel(8)}, ${channel(0)}, ${channel(24) / 255})`;
}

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
    holdsControls = false,
    children,
    ...rest
  }: Props) {
    const { wave, press } = usePress(look, onPress);
    const style = [
      { borderRadius: look.radius, backgroundColor: mix(normalColor, activeColor, wave) },
      look.shrinks && { transform: [{ scale: 1 - (1 - activeScale) * wave }] },
      containerStyle,
    ];
    // Phones make one element of whatever can be pressed, so that nothing in it could be reached.
    if (!onPress && !onLongPress) return <View style={style}>{children}</View>;
    const access = holdsControls
      ? { accessible: false, focusable: false }
      : ({ accessibilityRole: 'button', ...rest } as const);
    const box = (
      <Pressable {...access} disabled={disable} onPress={press} onLongPress={onLongPress} style={style}>
        {children}
      </Pressable>
    );
    return holdsControls ? <BoxPress value={{ onPress: press, onLongPress, disable }}>{box}</BoxPress> : box;
  };
}

interface MainPartProps extends AccessibilityProps {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** What of a box stands for it where the box holds other controls: its texts. */
export function MainPart({ style, children, ...access }: MainPartProps) {
  const box = use(BoxPress);
  if (!box) return <View style={style}>{children}</View>;
  return (
    <Pressable
      accessibilityRole="button"
      {...access}
      disabled={box.disable}
      onPress={box.onPress}
      onLongPress={box.onLongPress}
      style={style}
    >
      {children}
    </Pressable>
  );
}

/** Shrinks and flashes, and takes one tap at a time. */
export const TouchableScale = createPressable({ radius: 8, shrinks: true, guarded: true });

/** Only flashes, and takes every tap. */
export const NewTouchableScale = createPressable({ radius: 12, shrinks: false, guarded: false });
