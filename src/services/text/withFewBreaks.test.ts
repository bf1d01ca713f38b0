import assert from 'node:assert/strict';
import { test } from 'node:test';

import { withFewBreaks } from './withFewBreaks';

test('nobody buries a thread with line breaks', () => {
  assert.equal(withFewBreaks(`Top${'\n'.repeat(9000)}end`), 'Top\n\n\nend');
  assert.equal(withFewBreaks(`Top${'\n '.repeat(9000)}end`), 'Top\n\n\n end');
  const high = withFewBreaks('a\n'.repeat(5000));
  assert.equal(high.split('\n').length, 500);
  assert.equal(high.replaceAll(/\s/g, ''), 'a'.repeat(5000));
  const poem = 'One\n\nTwo\n\n\nThree\n';
  assert.equal(withFewBreaks(poem), poem);
});
