import { StyleSheet, View } from 'react-native';

import { BodyM } from '../../QuorvelDesign';

/** A line across the thread, with a text in its middle. */
export const PillLine = ({ text, color }: { text: string; color: string }) => (
  <View style={styles.row}>
    <View style={[styles.line, { backgroundColor: color }]} />
    <View style={[styles.pill, { backgroundColor: color }]}>
      <BodyM color="neutral-100">{text}</BodyM>
    </View>
    <View style={[styles.line, { backgroundColor: color }]} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  line: { flex: 1, height: 1 },
  pill: { paddingHorizontal: 12, paddingVertical: 2, borderRadius: 16 },
});
