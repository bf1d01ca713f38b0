import { reloadAppAsync } from 'expo';
import * as Updates from 'expo-updates';
import { AppState } from 'react-native';

import type { Script } from './types';

async function fetchNewer(): Promise<boolean> {
  const { isAvailable } = await Updates.checkForUpdateAsync();
  return isAvailable && (await Updates.fetchUpdateAsync()).isNew;
}

async function startNewer(nothingToLose: () => Promise<void>) {
  if (!(await fetchNewer())) return;
  await nothingToLose();
  await Updates.reloadAsync();
}

export const script: Script = {
  async restart() {
    // Development builds have no updates and reload from the computer.
    await (Updates.isEnabled ? Updates.reloadAsync() : reloadAppAsync());
    await new Promise(() => {});
  },

  keepUpToDate(nothingToLose) {
    if (!Updates.isEnabled) return;
    // Without a connection the script that is there goes on.
    startNewer(nothingToLose).catch(() => {});
    AppState.addEventListener('change', (state) => {
      // What is found now starts with the next restart: nobody loses what he is writing.
      if (state === 'active') fetchNewer().catch(() => {});
    });
  },
};
