import { recorded } from '../record';
import { hasRestarted, noteRestart } from './restarts';
import type { Script } from './types';

async function reload() {
  location.reload();
  await new Promise(() => {});
}

export const script: Script = {
  hasRestarted,
  async restart() {
    await noteRestart();
    await reload();
  },
  reload,
  keepUpToDate: () => recorded('script', 'keepUpToDate'),
};
