import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { CategoryColors, ContainerColors } from '../../../../components/LightDesign';
import { t } from '../../../../i18n';

/** How many of the pages have been reached, as a part of 1. */
export function PageProgress({ share }: { share: number }) {
  const percent = Math.ceil(share * 100);
  const reached = useSharedValue(0);
  useEffect(() => reached.set(withTiming(percent / 100, { duration: 300 })), [reached, percent]);
  const width = useAnimatedStyle(() => ({ transform: [{ scaleX: reached.get() }] }));
  return (
    <View
      accessibilityRole="progressbar"
      accessibilityLabel={t('name_page')}
      aria-valuenow={percent}
      style={styles.track}
    >
      <Animated.View style={[styles.bar, width]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { height: 8, backgroundColor: ContainerColors.f2f3f7 },
  bar: { flex: 1, transformOrigin: 'left', backgroundColor: CategoryColors.pastelRed[400] },
});
