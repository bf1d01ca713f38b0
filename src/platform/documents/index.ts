import { loadSdk } from './loadSdk';
import type { Documents } from './types';

async function listen<T extends object>(
  path: string,
  onAnswer: (document: Partial<T> | undefined, end: () => void) => void,
) {
  const { doc, firestore, onSnapshot } = await loadSdk();
  const end = onSnapshot(
    doc(firestore, path),
    // Also told when nothing but the source has changed: what it says without a connection is no answer.
    { includeMetadataChanges: true },
    (snapshot) => {
      if (!snapshot.metadata.fromCache) onAnswer(withDates(snapshot.data()) as Partial<T> | undefined, end);
    },
    () => {},
  );
}

export const documents: Documents = {
  read: <T extends object>(path: string) =>
    new Promise<Partial<T> | undefined>((resolve, reject) => {
      listen<T>(path, (document, end) => {
        end();
        resolve(document);
      }).catch(reject);
    }),
  watch: (path, onChange) => void listen(path, onChange).catch(() => {}),
};

/** The SDK has a class of its own for points in time. */
function withDates(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(withDates);
  if (typeof value !== 'object' || value === null) return value;
  if ('toDate' in value && typeof value.toDate === 'function') return value.toDate();
  return Object.fromEntries(Object.entries(value).map(([name, one]) => [name, withDates(one)]));
}
