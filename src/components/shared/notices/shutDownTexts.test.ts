import assert from 'node:assert/strict';
import { test } from 'node:test';

import { setI18nLocale } from '../../../i18n';
import { noteText, periodText } from './shutDownTexts';

test("a shutdown is announced in Korea's time, to Korean readers in their own", (context) => {
  setI18nLocale('en');
  const morning = new Date('2024-03-22T00:05:00Z');
  assert.equal(periodText(morning, morning), 'Mar 22nd. 09:05-9:05 (KST)');
  assert.equal(periodText(new Date('2024-03-31T15:00:00Z'), morning), 'Apr 1st. 00:00-9:05 (KST)');

  const zone = process.env.TZ ?? new Intl.DateTimeFormat().resolvedOptions().timeZone;
  context.after(() => void (process.env.TZ = zone));
  process.env.TZ = 'America/New_York';
  const springForward = new Date('2027-03-14T00:00:00Z');
  assert.equal(periodText(springForward, springForward), 'Mar 14th. 09:00-9:00 (KST)');

  setI18nLocale('ko');
  assert.equal(periodText(new Date(2024, 2, 22, 9, 5), new Date(2024, 2, 22, 11)), '3월 22일(금요일) 09:05 - 11:00');
});

test('a note is read in the language of the interface, else in English', () => {
  const note = { ko: '점검{n}안내', en: 'Closed{n}for{N}repairs' };
  for (const [language, text] of [
    ['ko', '점검\n안내'],
    ['ja', 'Closed\nfor\nrepairs'],
  ] as const) {
    setI18nLocale(language);
    assert.equal(noteText(note), text);
  }
  assert.equal(noteText({ ko: '점검' }), '');
});
