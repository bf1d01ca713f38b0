import type { Documents } from './types';

/** The SDK is large and nothing that is drawn first waits for it. */
const loadSdk = () => import('./sdk');

export const documents: Documents = {
  async read<T extends object>(path: string) {
    const { doc, firestore, getDoc, Timestamp } = await loadSdk();
    const snapshot = await getDoc(doc(firestore, path));
    return plain(snapshot.data(), Timestamp) as Partial<T> | undefined;
  },
  watch<T extends object>(path: string, onChange: (document: Partial<T> | undefined) => void) {
    loadSdk().then(
      ({ doc, firestore, onSnapshot, Timestamp }) =>
        onSnapshot(
          doc(firestore, path),
          (snapshot) => onChange(plain(snapshot.data(), Timestamp) as Partial<T> | undefined),
          () => {},
        ),
      () => {},
    );
  },
};

function plain(value: unknown, Timestamp: Awaited<ReturnType<typeof loadSdk>>['Timestamp']): unknown {
  if (value instanceof Timestamp) return value.toDate();
  if (Array.isArray(value)) return value.map((one) => plain(one, Timestamp));
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(Object.entries(value).map(([name, one]) => [name, plain(one, Timestamp)]));
}
