import { StyleSheet, Text, View } from 'react-native';

import { colorStyles, textStyles } from '../../../../components/FlatStyles';
import { ButtonB } from '../../../../components/QuorvelDesign';
import { t } from '../../../../i18n';
import { useSpoken } from '../../../../platform/reader';
import { useOneAtATime } from '../../../../services/loading/useOneAtATime';

/** Stands where a video was that can't be had. */
export function LostVideo({ retry }: { retry: () => Promise<void> }) {
  const { run, isBusy } = useOneAtATime();
  useSpoken(t('total_alert_serverError'));
  return (
    <View style={styles.panel}>
      <Text accessibilityRole="alert" style={[textStyles.r_14, styles.text]}>
        {t('total_alert_serverError')}
      </Text>
      <ButtonB size="medium" text={t('Word_Retry')} isProgress={isBusy} onPress={() => void run(retry)} />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 16 },
  text: { color: colorStyles.white, textAlign: 'center' },
});
