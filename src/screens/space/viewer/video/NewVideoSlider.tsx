import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';

import { colorStyles, textStyles } from '../../../../components/FlatStyles';
import { CategoryColors } from '../../../../components/QuorvelDesign';
import { t } from '../../../../i18n';
import { TimeManager } from '../../../../services/TimeManager';

interface Props {
  /** All in seconds. */
  end: number;
  position: number;
  buffered: number;
  /** The thumb can be dragged while it is hidden. */
  fading: { opacity: number };
  onStart: () => void;
  onRelease: (target: number) => void;
}

const THUMB = 16;
/** Around the thumb. */
const REACH = 12;
const BLUE = CategoryColors.sea[400];
/** So near to an end of the bar the end itself is meant. */
const NEAR = 0.01;

function snap(ratio: number) {
  if (ratio < NEAR) return 0;
  return ratio > 1 - NEAR ? 1 : ratio;
}

/** Shows how far a video is, and takes it elsewhere; while the thumb is dragged the time stands above it. */
export function NewVideoSlider({ end, position, buffered, fading, onStart, onRelease }: Props) {
  const [width, setWidth] = useState(0);
  /** While a finger holds the thumb: where it took hold, and where it is. */
  const [dragged, setDragged] = useState<{ from: number; to: number }>();
  const ratio = dragged?.to ?? (end > 0 ? position / end : 0);
  const target = Math.floor(end * ratio);

  const drag = Gesture.Pan()
    .runOnJS(true)
    .onStart(() => {
      setDragged({ from: ratio, to: ratio });
      onStart();
    })
    .onUpdate(({ translationX }) =>
      setDragged((held) => held && { ...held, to: snap(held.from + translationX / width) }),
    )
    .onEnd(() => onRelease(target))
    .onFinalize(() => setDragged(undefined));

  const left = Math.max(0, width - THUMB) * ratio;
  return (
    <View style={styles.bar} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <Animated.View style={[styles.track, fading]}>
        <View style={[styles.buffered, { width: `${end > 0 ? Math.min(100, (buffered / end) * 100) : 0}%` }]} />
        <View style={[styles.played, { width: left + 10 }]} />
      </Animated.View>
      <GestureDetector gesture={drag}>
        <View
          accessible
          accessibilityRole="adjustable"
          accessibilityLabel={t('name_position')}
          accessibilityValue={{ min: 0, max: end, now: target, text: TimeManager.convertToHHMMSS(target) }}
          accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
          onAccessibilityAction={({ nativeEvent }) =>
            onRelease(Math.min(end, Math.max(0, position + (nativeEvent.actionName === 'increment' ? 10 : -10))))
          }
          // Whoever touches the thumb does not mean the picture behind it.
          onStartShouldSetResponder={() => true}
          style={[styles.grip, { left: left - REACH }]}
        >
          <Animated.View style={[styles.thumb, fading]} />
        </View>
      </GestureDetector>
      {dragged !== undefined && (
        <View style={[styles.bubble, { left: left - 10 }]} pointerEvents="none">
          <Text style={[textStyles.b_12, styles.time]}>{TimeManager.convertToHHMMSS(target)}</Text>
        </View>
      )}
    </View>
  );
}

const fill = { position: 'absolute', top: 0, bottom: 0, left: 0 } as const;
const styles = StyleSheet.create({
  bar: { flex: 1, height: 40, justifyContent: 'center' },
  track: { height: 4, borderRadius: 2, overflow: 'hidden', backgroundColor: 'rgba(255,255,255,0.3)' },
  buffered: { ...fill, backgroundColor: 'rgba(255,255,255,0.5)' },
  played: { ...fill, backgroundColor: BLUE },
  grip: { position: 'absolute', padding: REACH },
  thumb: { width: THUMB, height: THUMB, borderRadius: THUMB / 2, backgroundColor: BLUE },
  bubble: { position: 'absolute', top: -8, height: 18 },
  time: { color: colorStyles.white },
});
