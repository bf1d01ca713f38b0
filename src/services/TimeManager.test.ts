import assert from 'node:assert/strict';
import { afterEach, beforeEach, mock, test } from 'node:test';

import dayjs from 'dayjs';

import { setI18nLocale } from '../i18n';
import { getMomentFormat, TimeManager } from './TimeManager';

const languages = ['ko', 'en', 'ja'];
/** With the blanks at which a line may not end written like the others. */
const plain = (text?: string) => text?.replaceAll('\u00a0', ' ');
const inEach = (write: () => string) =>
  languages.map((language) => {
    setI18nLocale(language);
    return plain(write());
  });

beforeEach(() => mock.timers.enable({ apis: ['Date'], now: new Date(2024, 4, 20, 15, 5, 30) }));
afterEach(() => mock.timers.reset());

test('a post is dated by its age, from a day on by its date', () => {
  const cases: [number, string[]][] = [
    [-300, ['몇 초 전', '<1 min ago', '数秒前']],
    [60, ['1분 전', '<1 min ago', '1分前']],
    [300, ['5분 전', '5 minutes ago', '5分前']],
    [23 * 3600, ['하루 전', 'a day ago', '1日前']],
    [25 * 3600, ['2024년 5월 19일 오후 2:05', 'May 19, 2024, 2:05 pm', '2024年 5月 19日 午後 2:05']],
  ];
  for (const [seconds, written] of cases)
    assert.deepEqual(
      inEach(() => TimeManager.getPostDate(dayjs().subtract(seconds, 'second'))),
      written,
    );
});

test('the other dates, in each language', () => {
  const date = new Date(2024, 4, 3, 9, 5);
  const cases: [(date: Date) => string, string[]][] = [
    [TimeManager.getChatDate, ['오전 9:05', '9:05 AM', '午前 9:05']],
    [TimeManager.getSurveySubmitDate, ['24.5.3 오전 9:05', 'May 3, 2024, 9:05 am', 'May 3, 2024, 9:05 am']],
    [
      TimeManager.convertFormatYYYY_H_MM_A,
      ['2024년 5월 3일 오전 9:05', 'May 3, 2024, 9:05 AM', 'May 3, 2024, 9:05 AM'],
    ],
    [
      (day) => TimeManager.formatDate(day, getMomentFormat()),
      ['2024년 5월 3일 오전 09:05', 'May 3, 2024, 09:05 AM', '2024年 5月 3日 午前 9:05'],
    ],
    [
      (day) => TimeManager.formatDate(day, getMomentFormat(false)),
      ['5월 3일 오전 9:05', 'May 3, 9:05 am', '5月 3日 午前 9:05'],
    ],
  ];
  for (const [write, written] of cases)
    assert.deepEqual(
      inEach(() => write(date)),
      written,
    );
});

test('no line ends between a time and its half of the day', () => {
  const date = new Date(2024, 4, 3, 9, 5);
  const written = ['ko', 'en'].map((language) => {
    setI18nLocale(language);
    return TimeManager.formatDate(date, getMomentFormat()).split(' ').at(-1);
  });
  assert.deepEqual(written, ['오전\u00a009:05', '09:05\u00a0AM']);
});

test('a content shows when it is open', () => {
  setI18nLocale('en');
  const [createdAt, reservedAt, endedAt] = [1, 2, 3].map((day) => new Date(2024, 4, day, 9).toISOString());
  const dates = { createdAt: String(createdAt), reservedAt, duration: 90 };
  const cases = [
    [{ ...dates, type: 'VOD' }, 'May 2, 9:00 AM ~ May 2, 10:30 AM'],
    [{ ...dates, type: 'VOD', reservedAt: null }, 'May 1, 9:00 AM'],
    [{ ...dates, type: 'ZOOM', endedAt }, 'May 2, 9:00 AM ~ May 3, 9:00 AM'],
    [{ ...dates, type: 'ZOOM', duration: null }, 'May 2, 9:00 AM ~ May 2, 9:00 AM'],
    [{ ...dates, type: 'ZOOM', startedAt: endedAt, isEndedLecture: true }, 'May 3, 9:00 AM'],
    [{ ...dates, type: 'QUIZ' }, undefined],
  ] as const;
  for (const [item, written] of cases) assert.equal(plain(TimeManager.getLectureItemDate(item)), written);
});

test('durations read like a clock', () => {
  const cases = { 0: '00:00', 59: '00:59', 61: '01:01', 3599.9: '59:59', 3600: '1:00:00', 36_061: '10:01:01' };
  for (const [seconds, written] of Object.entries(cases))
    assert.equal(TimeManager.convertToHHMMSS(Number(seconds)), written);
});
