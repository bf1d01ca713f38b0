import assert from 'node:assert/strict';
import { test } from 'node:test';

import { typedBehind } from './typedBehind';

test('a Korean text goes on behind another, whose last syllable takes its first letter for a moment', () => {
  const cases: [text: string, typed: string, behind: string | undefined][] = [
    ['네', '네', ''],
    ['네', '넨', 'ㄴ'],
    ['네', '네나도', '나도'],
    ['정답', '정닶', 'ㅅ'],
    ['ㅋㅋ', 'ㅋ큐ㅠ', 'ㅠㅠ'],
    ['Yes', 'Yes, you', ', you'],
    ['', '나', '나'],
    ['네', 'ㄴ', undefined],
    ['네네', '넨', undefined],
    ['Yes', 'No', undefined],
  ];
  for (const [text, typed, behind] of cases) assert.equal(typedBehind(text, typed), behind, typed);
});
