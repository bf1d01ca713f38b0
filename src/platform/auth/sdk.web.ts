import { browserLocalPersistence, connectAuthEmulator, indexedDBLocalPersistence, initializeAuth } from 'firebase/auth';

import { firebaseApp } from '../firebaseApp';
import { settings } from '../settings';

export * from 'firebase/auth';
export const session = initializeAuth(firebaseApp, {
  persistence: [indexedDBLocalPersistence, browserLocalPersistence],
});
if (settings.AUTH_EMULATOR_URL !== 'none')
  connectAuthEmulator(session, settings.AUTH_EMULATOR_URL, { disableWarnings: true });
