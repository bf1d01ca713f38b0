import assert from 'node:assert/strict';
import { test } from 'node:test';

import { getUrlParameter } from './addresses';

test('a parameter is read as it stands in the address', () => {
  const address = 'https://quorvel.example/join?theroomId=1&roomId=a%20b#top';
  assert.equal(getUrlParameter('roomId', address), 'a%20b');
  assert.equal(getUrlParameter('entryCode', address), null);
});
