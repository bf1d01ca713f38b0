import assert from 'node:assert/strict';
import { test } from 'node:test';

import { reuseRecords } from './reuse';

const posts = () => [
  { id: 1, title: 'a', tags: [{ id: 7 }], author: null },
  { id: 2, title: 'b', tags: [], author: { name: 'Kim' } },
];

test('an unchanged answer gives back the old list itself', () => {
  const old = posts();
  assert.equal(reuseRecords(old, posts()), old);
  assert.notEqual(reuseRecords(old, posts().reverse()), old);
});

test('only changed records are new objects', () => {
  const old = posts();
  const next = [{ ...posts()[0]!, tags: [{ id: 8 }] }, posts()[1]!, { id: 3, title: 'c', tags: [], author: null }];
  const merged = reuseRecords(old, next);
  assert.deepEqual(merged, next);
  assert.notEqual(merged[0], old[0]);
  assert.equal(merged[1], old[1]);
});
