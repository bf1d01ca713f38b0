import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { KeyboardSpacer } from '../../../platform/keyboard';
import { sessions } from '../../../platform/sessions';
import { deviceInfo } from '../../../services/deviceInfo';
import { useFoot } from '../../../services/overlays/foot';
import { NeutralColor, Page } from '../../QuorvelDesign';

interface Props {
  bar: ReactNode;
  /** What is said, in a list that fills the room between the bar and the composer. */
  children: ReactNode;
  /** Where one writes; missing for those who may only read. */
  composer?: ReactNode;
}

const { hidden } = sessions;

/** A conversation: the list, the composer and the keyboard move as one. */
export const ThreadPage = ({ bar, children, composer }: Props) => (
  <Page>
    {bar}
    <View {...hidden} style={styles.list}>
      {children}
    </View>
    <View onLayout={useFoot()} style={styles.composer}>
      {composer}
    </View>
    <KeyboardSpacer offset={-deviceInfo.safeAreaBottomSpace} />
  </Page>
);

const styles = StyleSheet.create({
  /** However much is written, some of what was said stays in sight. */
  list: { flex: 1, minHeight: 64, overflow: 'hidden', backgroundColor: NeutralColor['neutral-90'] },
  composer: { flexShrink: 1 },
});
