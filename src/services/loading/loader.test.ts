import assert from 'node:assert/strict';
import { test } from 'node:test';

import { createLoader } from './loader';

/** A loader whose answers arrive when the test says so. */
function setUp() {
  const requests: { answer: (text: string) => void; refuse: (error: Error) => void }[] = [];
  const seen: string[] = [];
  const loader = createLoader<string>({
    load: () => new Promise((answer, refuse) => requests.push({ answer, refuse })),
    show: (text) => seen.push(text),
    fail: (error) => seen.push(String(error)),
  });
  return { loader, requests, seen };
}

test('a refresh never overlaps a load, a reload replaces it', async () => {
  const { loader, requests, seen } = setUp();
  const first = loader.refresh();
  void loader.refresh();
  assert.equal(requests.length, 1);

  const second = loader.reload();
  requests[1]!.answer('new');
  requests[0]!.answer('old');
  await Promise.all([first, second]);
  assert.deepEqual(seen, ['new']);

  const third = loader.refresh();
  requests[2]!.refuse(new Error('gone'));
  await third;
  assert.deepEqual(seen, ['new', 'Error: gone']);
});

test('a dropped answer is never shown, and the next refresh asks again', async () => {
  const { loader, requests, seen } = setUp();
  const dropped = loader.refresh();
  loader.drop();
  const next = loader.refresh();
  requests[0]!.answer('before the tap');
  requests[1]!.answer('after the tap');
  await Promise.all([dropped, next]);
  assert.deepEqual(seen, ['after the tap']);
});
