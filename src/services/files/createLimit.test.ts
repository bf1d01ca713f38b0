import assert from 'node:assert/strict';
import { test } from 'node:test';

import { createLimit } from './createLimit';

test('no more than so many run at once, also when some of them fail', async () => {
  const inTurn = createLimit(2);
  let running = 0;
  let most = 0;
  const works = Array.from({ length: 7 }, (_, number) =>
    inTurn(async () => {
      most = Math.max(most, ++running);
      await new Promise(setImmediate);
      running -= 1;
      if (number % 2) throw new Error('failed');
      return number;
    }),
  );
  const ends = await Promise.allSettled(works);
  assert.equal(most, 2);
  assert.deepEqual(
    ends.map(({ status }) => status === 'fulfilled'),
    [true, false, true, false, true, false, true],
  );
});
