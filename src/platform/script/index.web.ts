import { recorded } from '../record';
import { hasRestarted, noteRestart } from './restarts';
import type { Script } from './types';

export const script: Script = {
  hasRestarted,
  async restart() {
    await noteRestart();
    location.reload();
    await new Promise(() => {});
  },
  keepUpToDate: () => recorded('script', 'keepUpToDate'),
};
