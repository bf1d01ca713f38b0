import { lockAsync, OrientationLock } from 'expo-screen-orientation';

import type { LockOrientation } from './types';

export const lockOrientation: LockOrientation = (orientation) => {
  const lock = orientation === 'portrait' ? OrientationLock.PORTRAIT_UP : OrientationLock.LANDSCAPE;
  // Refused on tablets that share the screen between apps; the app then goes on as it stands.
  lockAsync(lock).catch(() => {});
};
