import { BlurView } from 'expo-blur';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { device } from '../device';

interface BlurProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Frosted glass over what is behind. Android would have to draw that twice, so there it is white. */
export const Blur = ({ style, children }: BlurProps) =>
  device.os === 'ios' ? (
    <BlurView tint="light" style={style}>
      {children}
    </BlurView>
  ) : (
    <View style={[{ backgroundColor: 'white' }, style]}>{children}</View>
  );
