import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Divider, TitleS } from '../../../components/QuorvelDesign';
import { t, type TextKey } from '../../../i18n';

interface Props {
  title: TextKey;
  /** At the end of the title's line. */
  action?: ReactNode;
  isLast?: boolean;
  children: ReactNode;
}

export const Section = ({ title, action, isLast, children }: Props) => (
  <>
    <View style={styles.heading}>
      <TitleS accessibilityRole="header" color="neutral-40">
        {t(title)}
      </TitleS>
      {action}
    </View>
    {children}
    {!isLast && <Divider margin={{ top: 16, left: 12, right: 12 }} />}
  </>
);

const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
    paddingHorizontal: 12,
  },
});
