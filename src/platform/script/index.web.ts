import { recorded } from '../record';
import type { Script } from './types';

export const script: Script = {
  restart: async () => location.reload(),
  keepUpToDate: () => recorded('script', 'keepUpToDate'),
};
