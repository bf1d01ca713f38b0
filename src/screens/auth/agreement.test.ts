import assert from 'node:assert/strict';
import { test } from 'node:test';

import { toggle } from '../../services/toggle';
import { isEnough, isWhole, termsOf, toggleAll, type Agreement } from './agreement';

const tick = (...topics: Agreement) => topics.reduce<Agreement>(toggle, []);

test('the row for everything follows the others, and they follow it', () => {
  const all = tick('MARKETING', 'AGE', 'SERVICE', 'PRIVACY');
  assert.ok(isWhole(all));
  assert.deepEqual(toggleAll(all), []);
  const most = toggle(all, 'MARKETING');
  assert.ok(!isWhole(most) && isEnough(most));
  assert.ok(isWhole(toggleAll(most)));
  assert.ok(!isEnough(toggle(all, 'AGE')));
});

test('terms go out in the order of the ticks, personal information right after privacy', () => {
  const topics = termsOf(tick('AGE', 'PRIVACY', 'SERVICE')).map(({ topic }) => topic);
  assert.deepEqual(topics, ['AGE', 'PRIVACY', 'PERSONAL_INFORMATION', 'SERVICE']);
});
