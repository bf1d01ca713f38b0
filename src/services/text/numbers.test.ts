import assert from 'node:assert/strict';
import { test } from 'node:test';

import { setI18nLocale } from '../../i18n';
import { getNumberFormat, hasUpdate } from './numbers';

test('counts get short from a thousand on', () => {
  const cases: [number, string, string][] = [
    [0, '0', '0'],
    [999, '999', '999'],
    [1000, '1.0k', '1.0천'],
    [1150, '1.2k', '1.2천'],
    [9999, '10.0k', '10.0천'],
    [10_000, '10k', '10천'],
    [99_999, '100k', '100천'],
    [100_000, '100000', '100000'],
  ];
  for (const [count, english, korean] of cases) {
    setI18nLocale('en');
    assert.equal(getNumberFormat(count), english);
    setI18nLocale('ko');
    assert.equal(getNumberFormat(count), korean);
  }
});

test('a version is newer by its first part that differs', () => {
  const cases: [string, string | undefined, boolean][] = [
    ['1.2', '1.2.1', true],
    ['1.10.0', '1.9.9', false],
    ['1.9.9', '1.10.0', true],
    ['4.2.9', '4.2.9', false],
    ['1.2.3.4', '1.2.3', false],
    ['1.2', '1.3b', false],
    ['1.2', undefined, false],
  ];
  for (const [current, target, newer] of cases)
    assert.equal(hasUpdate(current, target), newer, `${current} to ${target}`);
});
