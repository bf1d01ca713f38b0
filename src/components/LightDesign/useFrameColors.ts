import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';

import { ContainerColors, Light, TextColors } from '../core/colors';

/** The looks of a field whose borders move between colours; the numbers are the stops of the ranges. */
export const ColorStatus = { Focus: 0, Normal: 1, Abnormal: 2 } as const;

export const outlineColorRange = ['#6d7cb04d', ContainerColors.white, '#ff3f3f4d'];
export const borderColorRange = ['#27282d', Light[100], TextColors.light.abnormal];

const stops = Object.values(ColorStatus);

/** The colours of the outer ring and of the border inside it. */
export function useFrameColors({ isFocused, isValid }: { isFocused: boolean; isValid: boolean }) {
  const atRest = isValid ? ColorStatus.Normal : ColorStatus.Abnormal;
  const [outline] = useState(() => new Animated.Value(ColorStatus.Normal));
  const [border] = useState(() => new Animated.Value(atRest));
  const wasFocused = useRef(isFocused);

  useEffect(() => {
    const duration = wasFocused.current === isFocused ? 30 : 230;
    wasFocused.current = isFocused;
    const written = isValid ? ColorStatus.Focus : ColorStatus.Abnormal;
    const move = (value: Animated.Value, toValue: number) =>
      Animated.timing(value, { toValue, duration, useNativeDriver: false }).start();
    move(outline, isFocused ? written : ColorStatus.Normal);
    move(border, isFocused ? written : atRest);
  }, [outline, border, isFocused, isValid, atRest]);

  return {
    outlineColor: outline.interpolate({ inputRange: stops, outputRange: outlineColorRange }),
    borderColor: border.interpolate({ inputRange: stops, outputRange: borderColorRange }),
  };
}
