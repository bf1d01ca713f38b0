import { recorded } from '../record';
import type { Orientation } from './types';

/** A browser window turns by its size. */
export const orientation: Orientation = {
  lock: (turned) => recorded('orientation', 'lock', turned),
  unlock: () => recorded('orientation', 'unlock'),
};
