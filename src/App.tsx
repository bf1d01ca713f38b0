import { useEffect, useSyncExternalStore, type ReactElement } from 'react';

import { FirstView, tapsEnded } from './navigation/FirstView';
import { mayBeSignedIn } from './platform/auth/mayBeSignedIn';
import { fontsReady } from './platform/fonts';

let view = <FirstView />;
let redraw = () => {};

// A state would be drawn piece by piece, and a tap in between would be lost with the first view; this goes at once.
const useView = () =>
  useSyncExternalStore(
    (listener) => {
      redraw = listener;
      return () => {};
    },
    () => view,
  );

function show(next: ReactElement) {
  view = next;
  redraw();
}

async function load() {
  const [{ Main, start }] = await Promise.all([import('./Main'), fontsReady()]);
  // While an account is on its way, notices may have to stand above the spinner.
  if (mayBeSignedIn()) show(<Main />);
  const Stack = await start();
  await tapsEnded();
  show(<Main Stack={Stack} />);
}

/** An app that crashes as it starts is given a newer script. One that stands still would never look for it. */
const crash = (error: unknown) =>
  setTimeout(() => {
    throw error;
  });

/** Draws the first view before anything else of the app has run. */
export function App() {
  useEffect(() => {
    load().catch(crash);
    // The phone may end the views alone, and later ask for new ones.
    return () => void (view = <FirstView />);
  }, []);
  return useView();
}
