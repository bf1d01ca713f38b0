import { reloadAppAsync } from 'expo';
import * as Updates from 'expo-updates';
import { AppState } from 'react-native';

import { device } from '../device';
import { mayFail } from '../mayFail';
import { hasRestarted, noteRestart } from './restarts';
import type { Script } from './types';

/** The server may also take newer scripts back: then the one that came with the app is to start again. */
async function look(): Promise<boolean> {
  const found = await Updates.checkForUpdateAsync();
  if (!found.isAvailable && !found.isRollBackToEmbedded) return false;
  const fetched = await Updates.fetchUpdateAsync();
  return fetched.isNew || fetched.isRollBackToEmbedded;
}

/** The look for a newer script that is under way. It takes minutes on a bad line, and holds up `Updates.reloadAsync`. */
let looking: Promise<boolean> | undefined;

const fetchNewer = () => (looking ??= look().finally(() => (looking = undefined)));

async function startNewer(nothingToLose: () => Promise<void>) {
  if (!(await fetchNewer())) return;
  await nothingToLose();
  await noteRestart();
  await Updates.reloadAsync();
}

async function reload() {
  // Development builds have no updates and reload from the computer. A full phone may not start the newest script, but
  // always this one.
  await (Updates.isEnabled && !looking ? Updates.reloadAsync().catch(() => reloadAppAsync()) : reloadAppAsync());
  await new Promise(() => {});
}

async function restart() {
  await noteRestart();
  await reload();
}

export const script: Script = {
  hasRestarted,
  restart,
  // An iPhone has told the script already what has opened the app now, and would only name the link that did so first.
  reload: device.os === 'ios' ? restart : reload,

  keepUpToDate(nothingToLose) {
    if (!Updates.isEnabled) return;
    // Without a connection the script that is there goes on.
    void mayFail(startNewer(nothingToLose)).then(() =>
      AppState.addEventListener('change', (state) => {
        // What is found now starts with the next restart: nobody loses what they are writing.
        if (state === 'active') void mayFail(fetchNewer());
      }),
    );
  },
};
