import { StyleSheet, View } from 'react-native';
import Animated, { Extrapolation, interpolate, useAnimatedStyle, type SharedValue } from 'react-native-reanimated';

import { Icon, SubColor, TitleS } from '../../../../components/QuorvelDesign';
import { t } from '../../../../i18n';

/** Reminds those who edit that others see it at once. It fades as the list is scrolled. */
export function EditBanner({ scrolled }: { scrolled: SharedValue<number> }) {
  const fading = useAnimatedStyle(() => ({
    opacity: interpolate(scrolled.get(), [56, 130], [1, 0], Extrapolation.CLAMP),
  }));
  return (
    <Animated.View style={[styles.row, fading]} pointerEvents="none">
      <View style={styles.pill}>
        <Icon name="information" solid color="neutral-100" />
        <TitleS color="neutral-100" shrinkWidth>
          {t('banner_text_coursework_tab')}
        </TitleS>
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', paddingHorizontal: 16, paddingBottom: 8 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 28,
    paddingLeft: 4,
    paddingRight: 12,
    paddingVertical: 2,
    borderRadius: 14,
    backgroundColor: SubColor['sub-blue'],
  },
});
