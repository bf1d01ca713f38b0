import assert from 'node:assert/strict';
import { test } from 'node:test';

import { privacy } from './privacy';

function check(rule: (text: string) => boolean, good: string[], bad: string[]) {
  assert.deepEqual(
    good.filter((text) => !rule(text)),
    [],
    'refused',
  );
  assert.deepEqual(bad.filter(rule), [], 'taken');
}

test('e-mail addresses', () => {
  check(
    privacy.isEmailValid,
    ['a.b+c@mail.example.com', '민준@example.kr', '"a b@c"@example.com', 'a@[127.0.0.1]'],
    ['', 'a@example', 'a..b@example.com', 'a b@example.com', 'a@example.c0m', 'a@b@example.com'],
  );
});

test('a new password mixes two kinds of characters', () => {
  check(
    privacy.isPwdRegexCondition,
    ['abcdefgh12', '12345678!?', 'abc_'],
    ['AbcdEfghIj', 'abc 123!', '1234567890', 'abcé', 'abc😀'],
  );
});

test('web addresses', () => {
  check(
    privacy.isValidUrl,
    ['example.kr', 'https://a-b.example.com:8080/x/%20y?q=1;2#top', 'HTTP://10.0.0.1/'],
    ['', 'example.c', 'a b.com', 'ftp://example.com', '-a.example.com', 'https://example.com/x y'],
  );
});
