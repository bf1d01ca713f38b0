import { browserLocalPersistence, connectAuthEmulator, initializeAuth } from 'firebase/auth';

import { firebaseApp } from '../firebaseApp';
import { settings } from '../settings';

export * from 'firebase/auth';
export const session = initializeAuth(firebaseApp, { persistence: browserLocalPersistence });
if (settings.AUTH_EMULATOR_URL) connectAuthEmulator(session, settings.AUTH_EMULATOR_URL, { disableWarnings: true });
