import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { outOfReach } from './outOfReach';

interface Props {
  isOpen: boolean;
  /** Milliseconds that folding takes. */
  duration: number;
  children: ReactNode;
}

/** Folds its content open and shut. What is open from the start simply stands there. */
export function Fold({ isOpen, duration, children }: Props) {
  const [height, setHeight] = useState<number>();
  /** Until it is shut for the first time, it only takes the height of its content. */
  const [moves, setMoves] = useState(!isOpen);
  if (!isOpen && !moves) setMoves(true);
  const isFree = isOpen && height === undefined;
  return (
    <Animated.View
      {...outOfReach(!isOpen)}
      style={[
        styles.window,
        {
          height: isOpen ? height : 0,
          transitionProperty: 'height',
          transitionDuration: moves ? `${duration}ms` : 0,
        },
      ]}
    >
      <View style={!isFree && styles.content} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
        {children}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  content: { position: 'absolute', top: 0, left: 0, right: 0 },
});
