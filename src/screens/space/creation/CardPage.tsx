import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { NeutralColor, Page } from '../../../components/QuorvelDesign';
import { FlowBar } from '../../../components/shared/pages/FlowBar';

interface Props extends ComponentProps<typeof FlowBar> {
  children: ReactNode;
}

/** A step of cards on a grey ground. */
export const CardPage = ({ children, ...bar }: Props) => (
  <Page>
    <FlowBar {...bar} />
    <ScrollView style={styles.ground} contentContainerStyle={styles.cards}>
      {children}
    </ScrollView>
  </Page>
);

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: NeutralColor['neutral-90'] },
  cards: { flexGrow: 1, gap: 16, padding: 16 },
});
