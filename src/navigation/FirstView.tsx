import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SpinnerScreen } from '../components/QuorvelDesign/Spinner';
import { mayBeSignedIn } from '../platform/auth/mayBeSignedIn';
import { Welcome, type WayIn } from '../screens/auth/Welcome';
import { navigate, QuorvelNavigationRef } from '../services/navigation/QuorvelNavigationModule';

const TAP = 500;
/** An impatient finger taps on and on, and would never see anything else. */
const LONGEST = 2000;
let lastTap = 0;

function noteTap() {
  lastTap = Date.now();
  return false;
}

/** A tap that has begun on the first view ends on it. */
export async function tapsEnded(atLast = Date.now() + LONGEST): Promise<void> {
  const left = Math.min(lastTap + TAP, atLast) - Date.now();
  if (left <= 0) return;
  await new Promise((resolve) => setTimeout(resolve, left));
  await tapsEnded(atLast);
}

/** Takes the first wish, and shows that it will come true. */
function EarlyWelcome() {
  const [opening, setOpening] = useState<WayIn>();
  const open = (screen: WayIn) => {
    if (opening) return;
    setOpening(screen);
    if (QuorvelNavigationRef.isReady()) navigate(screen);
    else QuorvelNavigationRef.addListener('ready', () => navigate(screen));
  };
  return (
    <View style={styles.view} onStartShouldSetResponderCapture={noteTap}>
      <Welcome open={open} opening={opening} />
    </View>
  );
}

/** What stands until the navigation does: whoever is signed out sees their first screen already, and may use it. */
export const FirstView = () => (mayBeSignedIn() ? <SpinnerScreen /> : <EarlyWelcome />);

const styles = StyleSheet.create({ view: { flex: 1 } });
