import { connectAuthEmulator, getAuth } from '@react-native-firebase/auth';

import { settings } from '../settings';

export * from '@react-native-firebase/auth';
export const session = getAuth();
if (settings.AUTH_EMULATOR_URL) connectAuthEmulator(session, settings.AUTH_EMULATOR_URL);
