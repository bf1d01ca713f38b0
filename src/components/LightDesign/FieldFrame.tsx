import { useState, type ReactNode } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

import { ContainerColors, Light, TextColors } from '../core/colors';
import { extractMargin, type Sides } from '../core/sides';

/** The looks of a field whose borders move between colours: places in the ranges. */
export const ColorStatus = { Focus: 0, Normal: 1, Abnormal: 2 } as const;

export const outlineColorRange = ['#6d7cb04d', ContainerColors.white, '#ff3f3f4d'];
export const borderColorRange = ['#27282d', Light[100], TextColors.light.abnormal];

interface Props {
  of: { isFocused: boolean; isValid: boolean };
  margin?: Sides;
  /** Of the box inside the ring. */
  style: ViewStyle;
  children: ReactNode;
}

/** The ring and the border of a field. A fault shows sooner than the focus. */
export function FieldFrame({ of: { isFocused, isValid }, margin, style, children }: Props) {
  const [shown, setShown] = useState({ isFocused, isValid, transitionDuration: 0 });
  if (shown.isFocused !== isFocused || shown.isValid !== isValid)
    setShown({ isFocused, isValid, transitionDuration: shown.isFocused === isFocused ? 30 : 230 });
  const { transitionDuration } = shown;
  const { Focus, Normal, Abnormal } = ColorStatus;
  const status = isValid ? (isFocused ? Focus : Normal) : Abnormal;
  const colored = (borderColor?: string) =>
    ({ borderColor, transitionProperty: 'borderColor', transitionDuration }) as const;
  return (
    <Animated.View
      style={[styles.ring, colored(outlineColorRange[isFocused ? status : Normal]), extractMargin(margin)]}
    >
      <Animated.View style={[styles.box, style, colored(borderColorRange[status])]}>{children}</Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({ ring: { borderWidth: 4, borderRadius: 12 }, box: { borderRadius: 8 } });
