import { lockAsync, OrientationLock } from 'expo-screen-orientation';

import { mayFail } from '../mayFail';
import type { Orientation } from './types';

/** Refused on tablets that share the screen between apps: the app then goes on as it stands. */
const lockTo = (lock: OrientationLock) => void mayFail(lockAsync(lock));

export const orientation: Orientation = {
  lock: (turned) => lockTo(turned === 'portrait' ? OrientationLock.PORTRAIT_UP : OrientationLock.LANDSCAPE),
  // Not ALL: iPhones with a notch refuse to stand on their heads, and with it the whole request.
  unlock: () => lockTo(OrientationLock.DEFAULT),
};
