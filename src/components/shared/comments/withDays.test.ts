import assert from 'node:assert/strict';
import { test } from 'node:test';

import { writeDay, withDays } from './withDays';

test('each day of a thread stands above its comments', () => {
  const at = (day: number, hour: number) => ({ createdAt: new Date(2027, 2, day, hour, 59).toISOString() });
  const undated = { createdAt: '' };
  const comments = [at(27, 9), undated, at(27, 23), at(28, 0), at(29, 0), at(29, 23)];
  const days = withDays(comments).map((row) => (typeof row === 'number' ? writeDay(row) : 'said'));
  assert.deepEqual(days, ['03-27-2027', 'said', 'said', 'said', '03-28-2027', 'said', '03-29-2027', 'said', 'said']);
  assert.equal(writeDay(new Date(2027, 2, 3).getTime(), 'ko'), '2027년 03월 03일');
});
