import assert from 'node:assert/strict';
import { test } from 'node:test';

import { findLinks } from './findLinks';

test('web addresses and post numbers are links', () => {
  assert.deepEqual(findLinks('See No.12, no. 15 and www.example.com/a.', true), [
    'See ',
    { text: 'No.12', post: 12 },
    ', ',
    { text: 'no. 15', post: 15 },
    ' and ',
    { text: 'www.example.com/a', url: 'http://www.example.com/a' },
    '.',
  ]);
  assert.deepEqual(findLinks('See No.12', false), ['See No.12']);
  assert.deepEqual(findLinks('No. Not at 7, casino.7, a@example.com', true), ['No. Not at 7, casino.7, a@example.com']);
  assert.deepEqual(findLinks('https://example.com/no.5 글', true), [
    { text: 'https://example.com/no.5', url: 'https://example.com/no.5' },
    ' 글',
  ]);
});
