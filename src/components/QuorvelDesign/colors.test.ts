import assert from 'node:assert/strict';
import { test } from 'node:test';

import { freeInstituteLogoGradient, freeInstituteLogoGradientKeyList } from './colors';

test('each pair of logo colours is one gradient', () => {
  assert.equal(freeInstituteLogoGradientKeyList.length, 28);
  assert.deepEqual(freeInstituteLogoGradient['red-g-7'], ['#ff4438', '#f29888']);
  assert.deepEqual(freeInstituteLogoGradient['magenta-g-1'], ['#ff3d62', '#34c759']);
  assert.equal(freeInstituteLogoGradientKeyList.at(-1), 'purple-g-1');
});
