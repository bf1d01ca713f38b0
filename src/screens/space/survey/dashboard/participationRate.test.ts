import assert from 'node:assert/strict';
import { test } from 'node:test';

import { participationRate } from './participationRate';

test('nobody is rounded away', () => {
  const cases = [
    [0, 0, 0],
    [300, 0, 0],
    [300, 1, 1],
    [7, 3, 43],
    [200, 199, 99],
    [200, 200, 100],
  ] as const;
  for (const [participants, submitted, rate] of cases) assert.equal(participationRate(participants, submitted), rate);
});
