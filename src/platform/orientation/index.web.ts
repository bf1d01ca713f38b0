import { recorded } from '../record';
import type { Orientation } from './types';

/** A browser window turns by its size. */
export const orientation: Orientation = {
  lock: (turned) => recorded('orientation', 'lock', turned),
  unlock: () => recorded('orientation', 'unlock'),
  onChange(listener) {
    const wide = matchMedia('(orientation: landscape)');
    const heard = () => listener(wide.matches ? 'landscape' : 'portrait');
    wide.addEventListener('change', heard);
    return () => wide.removeEventListener('change', heard);
  },
};
