import { StyleSheet, View } from 'react-native';

import { BodyM, SubColor } from '../../../../components/QuorvelDesign';
import { t } from '../../../../i18n';

/** Up to here somebody had read when they last left the thread. */
export const ReadHere = () => (
  <View style={styles.row}>
    <View style={styles.line} />
    <View style={styles.pill}>
      <BodyM color="neutral-100">{t('message_pattern_text_read_here')}</BodyM>
    </View>
    <View style={styles.line} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 8 },
  line: { flex: 1, height: 1, backgroundColor: SubColor['sub-magenta'] },
  pill: { paddingHorizontal: 12, paddingVertical: 2, borderRadius: 16, backgroundColor: SubColor['sub-magenta'] },
});
