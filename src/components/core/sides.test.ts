import assert from 'node:assert/strict';
import { test } from 'node:test';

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
