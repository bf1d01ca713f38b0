import type { ReactNode, RefCallback } from 'react';
import type { ScrollView, ScrollViewProps, StyleProp, ViewProps, ViewStyle } from 'react-native';

export interface KeyboardScrollViewProps extends ScrollViewProps {
  /** Room between the focused field and the keyboard. */
  bottomOffset?: number;
  ref?: RefCallback<ScrollView>;
}

export interface KeyboardSpacerProps {
  /** Added to the keyboard's height: negative where something under the spacer already takes room. */
  offset?: number;
}

export interface KeyboardFooterProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  onLayout?: ViewProps['onLayout'];
  /** What lies between it and the edge of the screen; the keyboard covers that. */
  roomBelow?: number;
}
