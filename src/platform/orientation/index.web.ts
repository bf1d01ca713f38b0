import { recorded } from '../record';
import type { LockOrientation } from './types';

export const lockOrientation: LockOrientation = (orientation) => recorded('orientation', 'lock', orientation);
