import assert from 'node:assert/strict';
import { test } from 'node:test';

import { initializeApp } from 'firebase/app';
import { connectFirestoreEmulator, doc, getFirestore, onSnapshot, terminate } from 'firebase/firestore';

import { startDocuments, type Fields } from './documents';

test('a phone hears of a document, of its changes and of its end', async () => {
  const documents = await startDocuments(0);
  // In Node the library asks as it does on phones.
  const firestore = getFirestore(initializeApp({ projectId: 'demo' }));
  connectFirestoreEmulator(firestore, '127.0.0.1', Number(new URL(documents.url).port));
  let hear: (fields?: object) => void;
  const heard = () => new Promise<object | undefined>((resolve) => (hear = resolve));
  const first = heard();
  const leave = onSnapshot(doc(firestore, 'configs/shutdown'), (snapshot) => hear(snapshot.data()));
  assert.equal(await first, undefined);

  const fields: Fields = { isShutdown: true, note: null, ids: [1, 2.5], by: { name: 'Kim' } };
  const [changed, time] = [heard(), new Date(1_800_000_000_500)];
  documents.set('configs/shutdown', { ...fields, end: time });
  const { end, ...others } = (await changed) as { end: { toDate: () => Date } };
  assert.deepEqual([others, end.toDate()], [fields, time]);

  const removed = heard();
  documents.remove('configs/shutdown');
  assert.equal(await removed, undefined);
  leave();
  await terminate(firestore);
  await documents.close();
});
