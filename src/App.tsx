import { useEffect, useState, type ReactElement } from 'react';

import { FirstView, tapsEnded } from './navigation/FirstView';
import { mayBeSignedIn } from './platform/auth/mayBeSignedIn';
import { fontsReady } from './platform/fonts';

async function load(show: (view: ReactElement) => void) {
  const [{ Main, start }] = await Promise.all([import('./Main'), fontsReady()]);
  // While an account is on its way, notices may have to stand above the spinner.
  if (mayBeSignedIn()) show(<Main />);
  const Stack = await start();
  await tapsEnded();
  show(<Main Stack={Stack} />);
}

/** Draws the first view before anything else of the app has run. */
export function App() {
  const [view, show] = useState(<FirstView />);
  useEffect(() => void load(show), []);
  return view;
}
