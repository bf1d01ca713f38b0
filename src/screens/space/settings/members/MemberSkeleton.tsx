import { StyleSheet, View } from 'react-native';

import { Skeleton } from '../../../../components/QuorvelDesign';
import { t } from '../../../../i18n';

const shimmer = ['#f3f4f8', '#f7f7fb', '#f7f7fb'] as const;

const Bar = ({ width, height = 16 }: { width: number; height?: number }) => (
  <Skeleton style={[styles.bar, { width, height }]} backgroundColor="#f3f4f8" skeletonColors={shimmer} />
);

const Member = () => (
  <View style={styles.row}>
    <View style={styles.picture} />
    <View style={styles.texts}>
      <Bar width={200} />
      <Bar width={101} />
    </View>
  </View>
);

/** In place of the members until they are known. */
export const MemberSkeleton = () => (
  <View style={styles.column} accessible accessibilityRole="progressbar" accessibilityLabel={t('name_loading')}>
    <Member />
    <View style={styles.between}>
      <Bar width={86} height={24} />
      <Bar width={86} height={24} />
      <Bar width={86} height={24} />
    </View>
    <View style={styles.between}>
      <Bar width={86} />
      <Bar width={86} />
    </View>
    {Array.from({ length: 5 }, (_, index) => (
      <Member key={index} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  column: { padding: 24, gap: 24 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { gap: 8 },
  between: { flexDirection: 'row', justifyContent: 'space-between' },
  bar: { borderRadius: 4 },
  picture: { width: 40, height: 40, borderRadius: 20, backgroundColor: '#f3f4f8' },
});
