import assert from 'node:assert/strict';
import { test } from 'node:test';

import { sectionAt } from './sectionAt';

const cases: [offset: number, tops: number[], section: number][] = [
  [0, [0, 300, 700], 0],
  [299, [0, 300, 700], 0],
  [300, [0, 300, 700], -1],
  [356, [0, 300, 700], 1],
  [900, [0, 300, 700], 2],
  [0, [0, NaN, 700], -1],
  [0, [NaN, NaN], -1],
];

for (const [offset, tops, section] of cases)
  test(`${offset} in sections from ${tops.join(', ')} is in section ${section}`, () => {
    assert.equal(sectionAt(offset, tops), section);
  });
