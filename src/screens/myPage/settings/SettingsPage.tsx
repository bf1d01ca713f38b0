import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { Page } from '../../../components/QuorvelDesign';
import { Missing } from '../../../components/shared/loading/LoadedList';
import { FlowBar } from '../../../components/shared/pages/FlowBar';
import type { TextKey } from '../../../i18n';

interface Props {
  title: TextKey;
  /** The others open from it. */
  isFirst?: boolean;
  /** What is loaded for the page: nothing shows before it is there, so that no switch ever shows what isn't so. */
  of?: ComponentProps<typeof Missing>['of'];
  children: ReactNode;
}

/** A page of settings that are in force as soon as they are touched. */
export const SettingsPage = ({ title, isFirst, of, children }: Props) => (
  <Page>
    <FlowBar title={title} isFirst={isFirst} />
    <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
      {of && of.is !== 'there' ? <Missing of={of} /> : children}
    </ScrollView>
  </Page>
);

const styles = StyleSheet.create({ content: { flexGrow: 1, paddingHorizontal: 4, paddingVertical: 8 } });
