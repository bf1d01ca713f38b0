import { useIsFocused, useNavigation } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { Boundary } from '../components/core/Boundary';
import { outOfReach } from '../components/core/outOfReach';
import { useReady } from '../components/core/useReady';
import { Bar, Page } from '../components/QuorvelDesign';
import { Missing } from '../components/shared/loading/LoadedList';
import { useReadFromStart } from '../platform/reader';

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

/** Milliseconds in which a screen slides over another one, or back. */
const SLIDE = 500;

interface FrameProps {
  /** It may have come up over the screen that has opened it. */
  isCard?: boolean;
  children: ReactElement;
}

function Frame({ isCard = false, children }: FrameProps) {
  const isOnTop = useNavigation().canGoBack() && isCard;
  // The second tap of a nervous finger was meant for what lies below.
  const isSettled = useReady() || !isOnTop;
  const isFocused = useIsFocused();
  return (
    // A screen that shows only behind another one is for nobody's finger.
    <View
      ref={useReadFromStart(isCard && isFocused, SLIDE)}
      style={[styles.frame, !isSettled && styles.unsettled]}
      collapsable={false}
      {...outOfReach(!isFocused)}
    >
      <Boundary instead={(tryAgain) => <BrokenScreen tryAgain={tryAgain} />}>{children}</Boundary>
    </View>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1 }, unsettled: { pointerEvents: 'none' } });

interface Props {
  children: ReactElement;
}

/** What stands around every screen of a stack. */
export const cardLayout = ({ children }: Props) => <Frame isCard>{children}</Frame>;

/** What stands around every tab. */
export const tabLayout = ({ children }: Props) => <Frame>{children}</Frame>;
