import assert from 'node:assert/strict';
import { test } from 'node:test';

import { findLinks } from './findLinks';

test('web addresses and post numbers are links', () => {
  assert.deepEqual(findLinks('See No.12, no. 15 and www.example.com/a.', true), [
    'See ',
    { text: 'No.12', post: 12 },
    ', ',
    { text: 'no. 15', post: 15 },
    ' and ',
    { text: 'www.example.com/a', url: 'http://www.example.com/a' },
    '.',
  ]);
  assert.deepEqual(findLinks('See No.12', false), ['See No.12']);
  for (const text of ['No. Not at 7, casino.7', 'a@example.com', '문의: kim.sh@example.com', 'Run main.py.It is easy'])
    assert.deepEqual(findLinks(text, true), [text]);
  assert.deepEqual(findLinks('https://example.com/no.5 글', true), [
    { text: 'https://example.com/no.5', url: 'https://example.com/no.5' },
    ' 글',
  ]);
});

test('a Korean particle behind an address is no part of it', () => {
  for (const [address, rest] of [
    ['https://example.com/j/123?pwd=a1', '로 들어오세요'],
    ['https://example.com', '에서 만나요'],
    ['https://example.com/j/123', '이고 암호는 7입니다'],
    ['https://example.com/j/123', '에서도 볼 수 있어요'],
    ['https://example.com/', '입니다.'],
    ['https://example.com/wiki/한국어', ' 문서'],
    ['https://example.com/제1과.pdf', ' 파일'],
  ] as const)
    assert.deepEqual(findLinks(address + rest, false), [{ text: address, url: address }, rest]);
  assert.deepEqual(findLinks('example.com을', false), [{ text: 'example.com', url: 'http://example.com' }, '을']);
});

test('an address needs no blanks around it', () => {
  for (const [before, address, behind] of [
    ['👉', 'https://example.com/j/1', ''],
    ['수업 링크', 'https://example.com/j/1', '✅'],
    ['詳しくは', 'https://example.com/j/1', 'をご覧ください'],
    ['点击', 'https://example.com/j/1', '进入会议'],
    ['ดูที่', 'https://example.com/j/1', 'นะครับ'],
    ['링크: ', 'https://example.com/j/1', '\u200b'],
    ['', 'https://example.com/j/1', '(8/3까지)'],
    ['', 'https://example.com/j/1', '→클릭'],
    ['여기로~', 'https://example.com/j/1', '~^^'],
    ['둘 다,', 'https://example.com/~kim', 'ㅎㅎ'],
  ] as const)
    assert.deepEqual(
      findLinks(before + address + behind, false),
      [before, { text: address, url: address }, behind].filter(Boolean),
    );
});

test('what has more links than anybody writes goes on as text', () => {
  const pieces = findLinks('example.com '.repeat(400), true);
  assert.deepEqual([pieces.length, pieces.at(-1)], [200, ' ' + 'example.com '.repeat(300)]);
});
