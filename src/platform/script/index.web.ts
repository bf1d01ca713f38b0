import { recorded } from '../record';
import type { Script } from './types';

export const script: Script = {
  restart() {
    location.reload();
    return new Promise(() => {});
  },
  keepUpToDate: () => recorded('script', 'keepUpToDate'),
};
