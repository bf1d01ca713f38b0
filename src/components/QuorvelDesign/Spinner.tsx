import { ActivityIndicator, StyleSheet, View, type ActivityIndicatorProps } from 'react-native';

import { t } from '../../i18n';
import { picture } from '../../pictures';
import { CImage } from '../core/CImage';
import { NeutralColor } from '../core/colors';

/** Fills its place while something loads. */
export function Spinner({ size = 'large' }: Pick<ActivityIndicatorProps, 'size'>) {
  return (
    <View style={styles.centre}>
      <ActivityIndicator accessibilityLabel={t('name_loading')} size={size} color={NeutralColor['neutral-60']} />
    </View>
  );
}

/** Fills the screen until it is known what to show. */
export function SpinnerScreen() {
  return (
    <View style={styles.centre} accessible accessibilityRole="progressbar" accessibilityLabel={t('name_loading')}>
      <CImage src={picture('ILLUSTRATIONS_BLANK_LOADING')} size={{ width: 80, height: 80 }} />
    </View>
  );
}

const styles = StyleSheet.create({ centre: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
