import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

import { Gradient } from '../../platform/gradient';
import { NeutralColor } from './colors';
import { useDrift } from './useDrift';

/** The pale boxes of lists. */
export const pale = { skeletonColors: ['#f3f4f8', '#f7f7fb'], backgroundColor: '#f3f4f8' } as const;

interface Props {
  /** Size, corners and margins of what is still loading. */
  style?: StyleProp<ViewStyle>;
  backgroundColor?: string;
  skeletonColors?: readonly [string, string, ...string[]];
}

const grey = [NeutralColor['neutral-80'], 'rgba(238,238,238, 0.3)', 'rgba(238,238,238, 0.3)'] as const;

/** A shimmering box in the place of what is still loading. */
export function Skeleton({ style, backgroundColor = 'transparent', skeletonColors = grey }: Props) {
  const shimmer = useDrift('-50%', '0%', 1200);
  // The colours twice and the first again: after half the way the picture is the same as at the start.
  const [first, ...others] = skeletonColors;
  return (
    <View aria-hidden style={[style, styles.box, { backgroundColor }]}>
      <Animated.View style={[styles.band, shimmer]}>
        <Gradient angle={90} colors={[first, ...others, first, ...others, first]} style={styles.fill} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  band: { position: 'absolute', top: 0, bottom: 0, left: 0, width: '200%' },
  fill: { flex: 1 },
});
