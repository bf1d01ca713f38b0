import { connectFirestoreEmulator, getFirestore } from '@react-native-firebase/firestore';

import { settings } from '../settings';

export { doc, getDoc, onSnapshot } from '@react-native-firebase/firestore';
export const firestore = getFirestore();
if (settings.DOCUMENTS_EMULATOR_URL) {
  const { hostname, port } = new URL(settings.DOCUMENTS_EMULATOR_URL);
  connectFirestoreEmulator(firestore, hostname, Number(port));
}
