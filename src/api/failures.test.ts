import assert from 'node:assert/strict';
import { test } from 'node:test';

import { ApiError, isOutage, isUnknownAddress } from './failures';

test('a service that has too much to do has not answered what it was asked', () => {
  const cases: [status: number, isOut: boolean, isUnknown: boolean][] = [
    [404, false, true],
    [408, true, false],
    [429, true, false],
    [503, true, false],
  ];
  for (const [status, isOut, isUnknown] of cases) {
    const error = new ApiError({ status, data: {} });
    assert.deepEqual([isOutage(error), isUnknownAddress(error)], [isOut, isUnknown], String(status));
  }
});
