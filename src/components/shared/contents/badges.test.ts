import assert from 'node:assert/strict';
import { test } from 'node:test';

import { setI18nLocale } from '../../../i18n';
import { assembleBadges, type ContentState, type ContentTimes } from './badges';

const now = Date.parse('2027-03-10T09:00:00Z');
const hour = 3_600_000;
const day = 24 * hour;
const at = (distance: number) => new Date(now + distance).toISOString();

const note: ContentState = {
  lectureType: 'NOTE',
  isNotScheduled: true,
  isEnded: false,
  isVisibleForParticipants: true,
  isInactiveSpace: false,
};
const planned = { ...note, isNotScheduled: false };
const quiz = { ...note, lectureType: 'QUIZ' } as const;
const video = { ...note, lectureType: 'VOD' } as const;
const meeting = { ...note, lectureType: 'ZOOM_EXTERNAL' } as const;
const hidden = { isVisibleForParticipants: false };
const inactive = { isInactiveSpace: true };
const until = (end: number) => ({ reservedAt: at(-day), expiredAt: at(end) });
const from = (start: number) => ({ reservedAt: at(start) });

test('badges tell the state, the time that is left or to wait, and the length', () => {
  setI18nLocale('en');
  const cases: [state: ContentState, times: ContentTimes, badges: string][] = [
    [note, {}, 'ONGOING'],
    [{ ...note, ...hidden }, {}, ''],
    [planned, until(12 * hour), 'ONGOING, 1 DAYS LEFT'],
    [{ ...planned, ...hidden }, until(11 * hour), '11 HOURS LEFT'],
    [planned, until((4 / 3) * hour), 'ONGOING, 80 MINUTES LEFT'],
    [planned, until(59_000), 'ONGOING, 0 MINUTES LEFT'],
    [planned, until(7.4 * day), 'ONGOING, 7 DAYS LEFT'],
    [planned, until(8 * day), 'ONGOING'],
    [planned, { ...from(0), expiredAt: at(8 * day) }, 'ONGOING'],
    [planned, from(29 * day + 11 * hour), 'STARTS IN 29 DAYS'],
    [planned, from(29.5 * day), 'STARTS IN 1 MTH'],
    [planned, from(day - hour / 3), 'STARTS IN 24 HR'],
    [planned, from((4 / 3) * hour), 'STARTS IN 80 MIN'],
    [{ ...quiz, isNotScheduled: false, isEnded: true, duration: 60 }, until(-hour), 'ENDED'],
    [{ ...quiz, isNotScheduled: false }, { expiredAt: at(day) }, ''],

    [{ ...video, duration: 59 }, {}, 'ONGOING, LESS THAN 1MIN'],
    [{ ...video, duration: 0 }, {}, 'ONGOING'],
    [{ ...video, duration: 3600 }, {}, 'ONGOING, 01hs '],
    [{ ...video, duration: 12 * 3600 + 5 * 60 + 59 }, {}, 'ONGOING, 12hs 05M'],

    [{ ...meeting, duration: 30 }, {}, 'DELAYING'],
    [{ ...meeting, ...hidden }, { startedAt: at(-hour) }, 'ON AIR'],
    [{ ...meeting, isEnded: true, duration: 45 }, { startedAt: at(-hour), endedAt: at(-1) }, 'ENDED, 45M'],
    [
      { ...meeting, isNotScheduled: false, isReserved: true, duration: 90 },
      from(3 * day),
      'STARTS IN 3 DAYS, 01hs 30M',
    ],
    [{ ...meeting, isNotScheduled: false }, from(-1), 'DELAYING'],
    [{ ...note, ...hidden, lectureType: 'ZOOM' }, { startedAt: at(-hour) }, ''],

    [{ ...meeting, ...inactive, isNotScheduled: false, isReserved: true, duration: 10 }, from(day), 'DELAYING, 10M'],
    [{ ...video, ...inactive, duration: 120 }, {}, '02M'],
    [{ ...quiz, ...inactive }, {}, ''],
  ];
  for (const [state, times, badges] of cases)
    assert.equal(
      assembleBadges(state, times, now)
        .map(({ text }) => text)
        .join(', '),
      badges,
      JSON.stringify([state, times]),
    );
});
