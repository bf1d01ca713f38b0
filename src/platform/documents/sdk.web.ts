import { connectFirestoreEmulator, getFirestore } from 'firebase/firestore';

import { firebaseApp } from '../firebaseApp';
import { settings } from '../settings';

export { doc, getDoc, onSnapshot } from 'firebase/firestore';
export const firestore = getFirestore(firebaseApp);
if (settings.DOCUMENTS_EMULATOR_URL) {
  const { hostname, port } = new URL(settings.DOCUMENTS_EMULATOR_URL);
  connectFirestoreEmulator(firestore, hostname, Number(port));
}
