import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { NavigationBar, Page } from '../../../components/QuorvelDesign';
import { t, type TextKey } from '../../../i18n';
import { RouteManager } from '../../../services/navigation/RouteManager';

/** One step back, or out of the settings. */
export const SettingsBar = ({ title }: { title: TextKey }) => (
  <NavigationBar title={t(title)} hasDivider hasCloseBtn closeAction={() => RouteManager.popToTop()} />
);

/** A page of settings that are in force as soon as they are touched. */
export const SettingsPage = ({ title, children }: { title: TextKey; children: ReactNode }) => (
  <Page>
    <SettingsBar title={title} />
    <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
      {children}
    </ScrollView>
  </Page>
);

const styles = StyleSheet.create({ content: { flexGrow: 1, paddingHorizontal: 4, paddingVertical: 8 } });
