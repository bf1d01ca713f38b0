import assert from 'node:assert/strict';
import { test } from 'node:test';

import { generateHighlightText } from './highlight';

const marked = (text: string, words?: string[]) =>
  generateHighlightText(text, words)
    .map(({ value, isHighlighted }) => (isHighlighted ? `[${value}]` : value))
    .join('|');

test('the first occurrence of each word is marked, every letter is drawn once', () => {
  assert.equal(marked('Jane liked your post'), 'Jane liked your post');
  assert.equal(marked('Jane liked Jane', ['liked', 'Jane', 'Tom']), '[Jane]| |[liked]| Jane');
  assert.equal(marked('ab', ['a', 'b']), '[a]|[b]');
  assert.equal(marked('abcdef', ['bcd', 'cde', 'c']), 'a|[bcd]|[e]|f');
});
