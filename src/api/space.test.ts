import assert from 'node:assert/strict';
import { test } from 'node:test';

import { Space } from './space';

test('a space that the service refuses resolves to the refusal; an answer without a record rejects', async (t) => {
  let answer = Response.json({ code: 'space/not-found' }, { status: 404 });
  t.mock.method(globalThis, 'fetch', async () => answer);
  assert.deepEqual(await Space.GET_space_detail_info(4), { code: 'space/not-found' });

  answer = new Response('<html>Bad gateway</html>', { status: 502 });
  await assert.rejects(Space.GET_space_detail_info(4));
});
