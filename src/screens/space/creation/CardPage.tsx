import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { NeutralColor, Page } from '../../../components/QuorvelDesign';

/** Cards on a grey ground. */
export const CardPage = ({ bar, children }: { bar: ReactNode; children: ReactNode }) => (
  <Page>
    {bar}
    <ScrollView style={styles.ground} contentContainerStyle={styles.cards}>
      {children}
    </ScrollView>
  </Page>
);

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: NeutralColor['neutral-90'] },
  cards: { flexGrow: 1, gap: 16, padding: 16 },
});
