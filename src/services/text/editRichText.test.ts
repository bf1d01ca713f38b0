import assert from 'node:assert/strict';
import { test } from 'node:test';

import { editRichText } from './editRichText';
import { toRichText } from './toRichText';

const formula = { insert: { formula: 'r^2' } };
const video = { insert: { video: 'https://films.example/1' } };

test('formulas and videos stay where they were among the words', () => {
  const post = JSON.stringify({
    ops: [{ insert: '\nThe area is ' }, formula, { insert: ' for every circle.\n' }, video, { insert: '\n' }],
  });
  const edited = (words: string) => (JSON.parse(editRichText(post, words)) as { ops: unknown[] }).ops;
  assert.deepEqual(edited('The area is  for each circle.'), [
    { insert: 'The area is ' },
    formula,
    { insert: ' for each circle.' },
    video,
    { insert: '\n' },
  ]);
  assert.deepEqual(edited('See https://a.example'), [
    { insert: 'See ' },
    { insert: 'https://a.example', attributes: { link: 'https://a.example' } },
    formula,
    video,
    { insert: '\n' },
  ]);
  assert.deepEqual(edited(''), [formula, video, { insert: '\n' }]);
});

test('a text of words alone is written anew', () => {
  for (const old of ['plain', toRichText('old words')]) assert.equal(editRichText(old, 'new'), toRichText('new'));
});
