import assert from 'node:assert/strict';
import { test } from 'node:test';

import { freeInstituteLogoGradient, freeInstituteLogoGradientKeyList } from '../QuorvelDesign/colors';
import { extractMargin, extractPadding } from './sides';

test('a margin is given for all sides or for some', () => {
  assert.deepEqual(extractMargin(), { marginLeft: 0, marginRight: 0, marginTop: 0, marginBottom: 0 });
  assert.deepEqual(extractMargin({ left: -2, top: 8 }), {
    marginLeft: -2,
    marginRight: 0,
    marginTop: 8,
    marginBottom: 0,
  });
  assert.deepEqual(extractPadding(12), { paddingTop: 12, paddingBottom: 12, paddingLeft: 12, paddingRight: 12 });
});

test('each pair of logo colours is one gradient', () => {
  assert.equal(freeInstituteLogoGradientKeyList.length, 28);
  assert.deepEqual(freeInstituteLogoGradient['red-g-7'], ['#ff4438', '#f29888']);
  assert.deepEqual(freeInstituteLogoGradient['magenta-g-1'], ['#ff3d62', '#34c759']);
  assert.equal(freeInstituteLogoGradientKeyList.at(-1), 'purple-g-1');
});
