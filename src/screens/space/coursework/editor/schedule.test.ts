import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { ContentDetailDto } from '../../../../wire/records/contentDetails';
import { draftOf, newDraft } from './draft';
import { deadlineOf, opensForNobody, periodOf, startOn } from './schedule';

const at = (text: string) => new Date(`2027-03-${text}`);
const [start, end] = [at('10T09:00:30').toISOString(), at('12T09:00:30').toISOString()];

test('a save gives a content no start, no end and no length that it did not have', () => {
  const toTheMinute = at('10T09:00').toISOString();
  const cases: [times: Partial<ContentDetailDto>, isMeeting: boolean, sent: object][] = [
    [{}, false, { duration: undefined }],
    [{}, true, { duration: undefined }],
    [{ duration: 45 }, true, { duration: 45 }],
    [{ reservedAt: start }, false, { reservedAt: toTheMinute, duration: undefined }],
    [{ reservedAt: start }, true, { reservedAt: toTheMinute, duration: undefined }],
    [{ reservedAt: start, expiredAt: end, duration: 2880 }, false, { reservedAt: toTheMinute, duration: 2880 }],
    [{ reservedAt: start, expiredAt: end, duration: 50 }, true, { reservedAt: toTheMinute, duration: 50 }],
  ];
  for (const [times, isMeeting, sent] of cases) {
    const content = { urls: [], attachments: [], ...times } as unknown as ContentDetailDto;
    assert.deepEqual(periodOf(draftOf(content, 1, new Date()), isMeeting), sent, JSON.stringify(times));
  }
  const unplanned = { urls: [], attachments: [] } as unknown as ContentDetailDto;
  const planned = { ...draftOf(unplanned, 1, at('10T09:00')), isScheduled: true };
  assert.deepEqual(periodOf(planned, true), { reservedAt: toTheMinute, duration: 30 }, 'what the form shows is sent');
});

test('nothing is published that nobody could open', () => {
  const planned = { ...newDraft(1, at('10T09:00')), isScheduled: true };
  const [during, after] = [at('10T09:10'), at('10T20:00')];
  assert.equal(opensForNobody(planned, false, during), true, 'it closes as it opens');
  assert.equal(opensForNobody({ ...planned, duration: 0 }, true, during), true, 'so does a meeting without a length');
  assert.equal(opensForNobody(planned, true, during), false, 'a meeting may have begun');
  assert.equal(opensForNobody(planned, true, after), true, 'the hour is that of tomorrow, the day is still today');
  assert.equal(opensForNobody({ ...planned, id: 7 }, true, after), false, 'a meeting that was held gets a new title');
});

test('the deadline never lies before the start, nor the start before now when today is chosen', () => {
  const [end, now] = [at('12T09:00'), at('10T12:00')];
  assert.deepEqual(startOn(at('11T09:00'), now), at('11T09:00'));
  assert.deepEqual(startOn(at('10T09:00'), now), now);
  assert.deepEqual(deadlineOf({ start: at('12T10:00'), end }), at('12T10:00'));
  assert.deepEqual(
    deadlineOf({ start: at('12T08:00'), end }),
    end,
    'the one that was chosen, once the start is before it',
  );
});
