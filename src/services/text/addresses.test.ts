import assert from 'node:assert/strict';
import { test } from 'node:test';

import { getUrlParameter, withoutWords } from './addresses';

test('a parameter is read as it stands in the address', () => {
  const address = 'https://quorvel.example/join?theroomId=1&roomId=a%20b#top';
  assert.equal(getUrlParameter('roomId', address), 'a%20b');
  assert.equal(getUrlParameter('entryCode', address), null);
});

test('an address is taken out of the words with which it was shared', () => {
  const cases = [
    ['[뉴스] 잎은 왜 초록색일까? https://example.com/leaf ', 'https://example.com/leaf'],
    [' https://example.com/a b https://example.com/c', 'https://example.com/a b https://example.com/c'],
    ['example.com/?to=https://example.com', 'example.com/?to=https://example.com'],
    [' no address ', 'no address'],
    ['\u200bhttps://example.com/leaf\u2069', 'https://example.com/leaf'],
  ] as const;
  for (const [written, address] of cases) assert.equal(withoutWords(written), address);
});
