import assert from 'node:assert/strict';
import { test } from 'node:test';

import { searchNames } from './searchNames';

test('tags are found by a piece of their name, also by a syllable that is not finished', () => {
  const names = ['HTML', '과제', '질문 게시판', '학교', 'C++ (basics)'];
  const cases: [typed: string, found: string[]][] = [
    ['', names],
    ['  ', names],
    ['tm', ['HTML']],
    ['ㄱ', ['과제', '질문 게시판', '학교']],
    ['고', ['과제']],
    ['학ㄱ', ['학교']],
    ['ㅎ교', []],
    ['+ (', ['C++ (basics)']],
    ['.', []],
  ];
  for (const [typed, found] of cases) assert.deepEqual(searchNames(names, typed), found, typed);
});
