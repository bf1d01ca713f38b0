import assert from 'node:assert/strict';
import { test } from 'node:test';

import { Space } from './space';

test('a space that the service refuses resolves to the refusal; an outage rejects', async (t) => {
  let answer = Response.json({ code: 'space/not-found' }, { status: 404 });
  t.mock.method(globalThis, 'fetch', async () => answer);
  assert.deepEqual(await Space.GET_space_detail_info(4), { code: 'space/not-found' });

  answer = Response.json({ message: 'Bad gateway' }, { status: 502 });
  await assert.rejects(Space.GET_space_detail_info(4));
});
