import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { useDrift } from '../../../../components/core/useDrift';
import { Skeleton, SubColor } from '../../../../components/QuorvelDesign';

const { 'sub-peach': peach, 'sub-magenta': magenta, 'sub-purple': purple, 'sub-blue': blue } = SubColor;
const colors = [peach, magenta, purple, blue, purple, magenta] as const;
const bars = Array.from({ length: 12 }, (_, index) => index);
/** How far the bars slide: a whole number of them, so that nobody sees where they begin again. */
const WAY = 108;

/** Runs along the lower edge of the picture while a video is being prepared. */
export function PreparingStripe() {
  const sliding = useDrift(0, WAY, 2000);
  return (
    <View style={styles.stripe} aria-hidden>
      <Skeleton skeletonColors={colors} style={StyleSheet.absoluteFill} />
      <Animated.View style={[styles.bars, sliding]}>
        {bars.map((bar) => (
          <View key={bar} style={styles.bar} />
        ))}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  stripe: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 6,
    borderBottomLeftRadius: 5,
    borderBottomRightRadius: 5,
    overflow: 'hidden',
  },
  bars: { flexDirection: 'row', position: 'absolute', left: -WAY },
  // Android skews nothing: the bars lean over instead, and the stripe cuts off their ends.
  bar: {
    width: 6,
    height: 20,
    marginTop: -7,
    marginHorizontal: 6,
    transform: [{ rotate: '50deg' }],
    backgroundColor: 'rgba(0, 0, 0, 0.06)',
  },
});
