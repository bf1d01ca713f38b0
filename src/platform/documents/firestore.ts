import { settings } from '../settings';
import { connectFirestoreEmulator, getFirestore } from './sdk';

export { doc, onSnapshot } from './sdk';
export const firestore = getFirestore();
if (settings.DOCUMENTS_EMULATOR_URL) {
  const { hostname, port } = new URL(settings.DOCUMENTS_EMULATOR_URL);
  connectFirestoreEmulator(firestore, hostname, Number(port));
}
