import { StyleSheet, View } from 'react-native';

import { BodyM, BrandColor, Light } from '../../../../components/QuorvelDesign';
import { writeDay } from '../../../../components/shared/comments/withDays';
import { t } from '../../../../i18n';
import { StateAtoms, useAtomValue } from '../../../../state';

/** On this day the comments under it were written. */
export function DayLine({ day }: { day: number }) {
  const language = useAtomValue(StateAtoms.UserAtom.state)?.language;
  return <Divider text={writeDay(day, language)} color={Light[200]} />;
}

/** The comments under it have come since the thread was opened. */
export const NewsLine = () => <Divider text={t('Word_New_Message')} color={BrandColor.red} />;

const Divider = ({ text, color }: { text: string; color: string }) => (
  <View style={styles.row}>
    <View style={[styles.line, { backgroundColor: color }]} />
    <View style={[styles.pill, { backgroundColor: color }]}>
      <BodyM color="neutral-100">{text}</BodyM>
    </View>
    <View style={[styles.line, { backgroundColor: color }]} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16, paddingVertical: 16 },
  line: { flex: 1, height: 1 },
  pill: { paddingHorizontal: 12, borderRadius: 16 },
});
