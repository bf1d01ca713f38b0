import { loadSdk } from './loadSdk';
import type { Documents } from './types';

export const documents: Documents = {
  async read<T extends object>(path: string) {
    const { doc, firestore, getDoc } = await loadSdk();
    return withDates((await getDoc(doc(firestore, path))).data()) as Partial<T> | undefined;
  },
  watch<T extends object>(path: string, onChange: (document: Partial<T> | undefined) => void) {
    loadSdk().then(
      ({ doc, firestore, onSnapshot }) =>
        onSnapshot(
          doc(firestore, path),
          // Also told when nothing but the source has changed: what it says without a connection is no answer.
          { includeMetadataChanges: true },
          (snapshot) => {
            if (!snapshot.metadata.fromCache) onChange(withDates(snapshot.data()) as Partial<T> | undefined);
          },
          () => {},
        ),
      () => {},
    );
  },
};

/** The SDK has a class of its own for points in time. */
function withDates(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(withDates);
  if (typeof value !== 'object' || value === null) return value;
  if ('toDate' in value && typeof value.toDate === 'function') return value.toDate();
  return Object.fromEntries(Object.entries(value).map(([name, one]) => [name, withDates(one)]));
}
