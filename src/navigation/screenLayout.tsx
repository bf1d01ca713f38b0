import { useIsFocused, useNavigation } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { Boundary } from '../components/core/Boundary';
import { outOfReach } from '../components/core/outOfReach';
import { Bar, Page } from '../components/QuorvelDesign';
import { Missing } from '../components/shared/loading/LoadedList';

/** Stands in for a screen that can't be drawn: a mistake in one keeps nobody from the others. */
function BrokenScreen({ tryAgain }: { tryAgain: () => void }) {
  const canGoBack = useNavigation().canGoBack();
  return (
    <Page>
      {canGoBack && <Bar size="small" />}
      <Missing of={{ is: 'failed', reload: async () => tryAgain() }} />
    </Page>
  );
}

function Frame({ children }: { children: ReactElement }) {
  return (
    // A screen that shows only behind another one is for nobody's finger.
    <View style={styles.frame} collapsable={false} {...outOfReach(!useIsFocused())}>
      <Boundary instead={(tryAgain) => <BrokenScreen tryAgain={tryAgain} />}>{children}</Boundary>
    </View>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1 } });

/** What stands around every screen of a navigator. */
export const screenLayout = ({ children }: { children: ReactElement }) => <Frame>{children}</Frame>;
