import { StyleSheet, Text, View } from 'react-native';

import { colorStyles, textStyles } from '../../../../components/FlatStyles';
import { t } from '../../../../i18n';

/** Stands where the video was, once its time is over. */
export const EndedPanel = ({ lecturerName }: { lecturerName: string }) => (
  <View style={styles.panel}>
    <Text style={[textStyles.b_24, styles.text]}>{t('F040_010_video_session_over_title')}</Text>
    <View style={styles.creator}>
      <Text style={[textStyles.r_10, styles.text]}>{t('Word_Creator')}</Text>
      <Text style={[textStyles.b_10, styles.text]}>{lecturerName}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  panel: { alignItems: 'center', gap: 4 },
  creator: { flexDirection: 'row', gap: 4 },
  text: { color: colorStyles.white },
});
