import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { Page } from '../../../components/QuorvelDesign';
import { FlowBar } from '../../../components/shared/pages/FlowBar';
import type { TextKey } from '../../../i18n';

/** A page of settings that are in force as soon as they are touched. */
export const SettingsPage = ({ title, children }: { title: TextKey; children: ReactNode }) => (
  <Page>
    <FlowBar title={title} />
    <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
      {children}
    </ScrollView>
  </Page>
);

const styles = StyleSheet.create({ content: { flexGrow: 1, paddingHorizontal: 4, paddingVertical: 8 } });
