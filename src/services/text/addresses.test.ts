import assert from 'node:assert/strict';
import { test } from 'node:test';

import { getOpening, getUrlParameter } from './addresses';

test('a parameter is read as it stands in the address', () => {
  const address = 'https://quorvel.example/join?theroomId=1&roomId=a%20b#top';
  assert.equal(getUrlParameter('roomId', address), 'a%20b');
  assert.equal(getUrlParameter('entryCode', address), null);
});

test('pages of the service come back into the app, others open in the browser', () => {
  const cases = [
    [' https://quorvel.example/space/1 ', false, 'open', 'quorvelapp://https://quorvel.example/space/1'],
    ['https://quorvel.example/space/1', true, 'openInApp', 'https://quorvel.example/space/1'],
    ['https://guide.quorvel.example/start', false, 'openInApp', 'https://guide.quorvel.example/start'],
    ['quorvel.example/space/1', false, 'open', 'quorvelapp://quorvel.example/space/1'],
    ['https://notquorvel.example/space/1', false, 'openInApp', 'https://notquorvel.example/space/1'],
    ['https://evil.example/quorvel.example/', false, 'openInApp', 'https://evil.example/quorvel.example/'],
    ['news.example?from=https://a.example', false, 'openInApp', 'http://news.example?from=https://a.example'],
  ] as const;
  for (const [address, forceBrowser, way, url] of cases)
    assert.deepEqual(getOpening(address, forceBrowser), { way, url });
});
