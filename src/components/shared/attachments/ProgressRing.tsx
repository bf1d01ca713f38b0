import { StyleSheet, Text, View } from 'react-native';
import { Circle, Svg } from 'react-native-svg';

import { t } from '../../../i18n';
import { ContainerColors } from '../../core/colors';
import { colorStyles } from '../../FlatStyles';

const RADIUS = 10;
const STROKE = 2;
const middle = RADIUS;
const radius = RADIUS - STROKE / 2;
const round = 2 * Math.PI * radius;

/** How much of a file has come. */
export function ProgressRing({ percent }: { percent: number }) {
  const circle = { cx: middle, cy: middle, r: radius, strokeWidth: STROKE, fill: 'none' };
  return (
    <View
      accessibilityRole="progressbar"
      accessibilityLabel={t('name_loading')}
      aria-valuenow={percent}
      style={styles.ring}
    >
      <View style={styles.turned}>
        <Svg width={2 * RADIUS} height={2 * RADIUS}>
          <Circle {...circle} stroke={ContainerColors.white} />
          <Circle
            {...circle}
            stroke={colorStyles.red_FF5A5A}
            strokeDasharray={[round]}
            strokeDashoffset={round * (1 - percent / 100)}
          />
        </Svg>
      </View>
      <Text style={styles.percent}>{percent}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { width: 2 * RADIUS, height: 2 * RADIUS, alignItems: 'center', justifyContent: 'center' },
  /** It begins at the top. */
  turned: { position: 'absolute', transform: [{ rotate: '-90deg' }] },
  percent: { fontSize: 5 },
});
