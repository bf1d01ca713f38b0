import { recorded } from '../record';
import { settings } from '../settings';
import type { Sessions } from './types';

export const sessions: Sessions = {
  start: () => recorded('sessions', 'start', settings.UXCAM_KEY),
  hidden: { ref() {}, collapsable: false },
};
