import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';

import { useSwing } from './useSwing';

const PASS_MS = 10_000;

/** One line that moves to and fro where it is longer than its room; a finger moves it for those who want nothing to move. */
export function Marquee({ children }: { children: ReactNode }) {
  const [room, setRoom] = useState(0);
  const [length, setLength] = useState(0);
  const hidden = Math.max(0, length - room);
  const swing = useSwing(0, -hidden, PASS_MS);
  return (
    <View style={styles.room} onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}>
      {/* The only parent that lets a line be as long as it is. */}
      <ScrollView horizontal scrollEnabled={useReducedMotion()} showsHorizontalScrollIndicator={false}>
        <Animated.View style={hidden > 0 && swing} onLayout={({ nativeEvent }) => setLength(nativeEvent.layout.width)}>
          {children}
        </Animated.View>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({ room: { flex: 1, overflow: 'hidden' } });
