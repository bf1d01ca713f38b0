import assert from 'node:assert/strict';
import { test } from 'node:test';

import { getOpening } from './getOpening';

test('pages that have a screen come back into the app, others open in the browser', () => {
  const cases = [
    [' https://quorvel.example/course/1 ', false, 'open', 'quorvelapp://https://quorvel.example/course/1'],
    ['https://quorvel.example/course/1', true, 'openInApp', 'https://quorvel.example/course/1'],
    ['https://quorvel.example/ko/pricing/', false, 'openInApp', 'https://quorvel.example/ko/pricing/'],
    ['https://guide.quorvel.example/start', false, 'openInApp', 'https://guide.quorvel.example/start'],
    ['quorvel.example/course/1', false, 'open', 'quorvelapp://quorvel.example/course/1'],
    ['https://notquorvel.example/course/1', false, 'openInApp', 'https://notquorvel.example/course/1'],
    ['https://evil.example/quorvel.example/', false, 'openInApp', 'https://evil.example/quorvel.example/'],
    ['news.example?from=https://a.example', false, 'openInApp', 'http://news.example?from=https://a.example'],
  ] as const;
  for (const [address, forceBrowser, way, url] of cases)
    assert.deepEqual(getOpening(address, forceBrowser), { way, url });
});
