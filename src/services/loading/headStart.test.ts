import assert from 'node:assert/strict';
import { test } from 'node:test';

import { NoAnswer } from '../../api/failures';
import { withHeadStart } from './headStart';

test('an early answer serves the first load of the same thing, and no other', async () => {
  let asked = 0;
  const spacesOf = withHeadStart(async (id: number) => `${id}, asked as number ${++asked}`);
  spacesOf.begin(7);
  assert.equal(await spacesOf.load(7), '7, asked as number 1');
  assert.equal(await spacesOf.load(7), '7, asked as number 2');
  spacesOf.begin(7);
  assert.equal(await spacesOf.load(8), '8, asked as number 4');
});

test('an early failure is told to whoever loads', async () => {
  const broken = withHeadStart(() => Promise.reject(new NoAnswer('out of reach')));
  broken.begin();
  await assert.rejects(broken.load(), /out of reach/);
});
