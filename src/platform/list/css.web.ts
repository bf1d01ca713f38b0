import type { CSSProperties } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

/** The list draws plain elements in a browser, which know neither arrays of styles nor React Native's short forms. */
export function css(given: StyleProp<ViewStyle>): CSSProperties {
  const { paddingHorizontal, paddingVertical, marginHorizontal, marginVertical, ...style } =
    StyleSheet.flatten(given) ?? {};
  const plain: ViewStyle = {
    ...(paddingVertical !== undefined && { paddingTop: paddingVertical, paddingBottom: paddingVertical }),
    ...(paddingHorizontal !== undefined && { paddingLeft: paddingHorizontal, paddingRight: paddingHorizontal }),
    ...(marginVertical !== undefined && { marginTop: marginVertical, marginBottom: marginVertical }),
    ...(marginHorizontal !== undefined && { marginLeft: marginHorizontal, marginRight: marginHorizontal }),
    ...(style.borderWidth !== undefined && { borderStyle: 'solid' }),
    ...style,
  };
  // The types differ in values that no style for a browser holds, such as colours named by Android.
  return plain as CSSProperties;
}
