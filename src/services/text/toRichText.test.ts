import assert from 'node:assert/strict';
import { test } from 'node:test';

import { getDataFromQuill } from './richText';
import { toRichText } from './toRichText';

test('a typed text is kept with its links, and reads the same again', () => {
  const text = 'youtu.be/abc 보세요,\nno. 3 "ops"';
  assert.deepEqual(JSON.parse(toRichText(text)), {
    ops: [
      { insert: 'youtu.be/abc', attributes: { link: 'http://youtu.be/abc' } },
      { insert: ' 보세요,\nno. 3 "ops"\n' },
    ],
  });
  const { plainTexts, firstLink } = getDataFromQuill(toRichText(text));
  assert.deepEqual([plainTexts, firstLink], [text, 'http://youtu.be/abc']);
  assert.equal(getDataFromQuill(toRichText('')).plainTexts, '');
});
