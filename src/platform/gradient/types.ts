import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface GradientProps {
  colors: readonly [string, string, ...string[]];
  /** In degrees, as style sheets count them: 0 runs upwards, 90 to the right. */
  angle?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}
