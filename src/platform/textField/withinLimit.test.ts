import assert from 'node:assert/strict';
import { test } from 'node:test';

import { withinLimit } from './withinLimit';

test('a full field takes no more letters, wherever they are written', () => {
  const cases = [
    ['가나하', '가나한', '가나한'],
    ['가나한', '가나하나', '가나하'],
    ['abc', 'abcd', 'abc'],
    ['abc', 'xabc', 'abc'],
    ['ab', 'a123b', 'a1b'],
    ['', 'abcd', 'abc'],
    ['ab', 'ab😀', 'ab'],
  ] as const;
  for (const [before, after, taken] of cases) assert.equal(withinLimit(before, after, 3), taken);
});
