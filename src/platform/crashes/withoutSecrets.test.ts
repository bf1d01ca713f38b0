import assert from 'node:assert/strict';
import { test } from 'node:test';

import { withoutSecrets } from './withoutSecrets';

test('crash reports learn where a request went, not what it said', () => {
  const cases = {
    'https://a.example/x?token=t#y': 'https://a.example/x',
    'https://a.example/users/salt/kim+1@b.example': 'https://a.example/users/salt/…',
    'https://a.example/users/kim%40b.example/provider?x=1': 'https://a.example/users/…/provider',
    'https://a.example/courses/v3/entry-code/AB12CD': 'https://a.example/courses/v3/entry-code/…',
    'GET /institutes/preset?code=AB12CD lacks .id': 'GET /institutes/preset lacks .id',
    'no answer from quorvelapp://a.example/x?y=z at noon': 'no answer from quorvelapp://a.example/x at noon',
    'Cannot read "id" of undefined?': 'Cannot read "id" of undefined?',
  };
  for (const [text, cut] of Object.entries(cases)) assert.equal(withoutSecrets(text), cut);
});
