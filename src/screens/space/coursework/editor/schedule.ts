import type { ContentUpdateDto } from '../../../../wire/records/contentBodies';
import type { Draft } from './draft';

type Period = Pick<Draft, 'start' | 'end'>;

const isSameDay = (a: Date, b: Date) => a.toDateString() === b.toDateString();

/** The deadline never lies before the start. Whoever moves the start back finds the deadline that they had chosen. */
export const deadlineOf = ({ start, end }: Period) => (end && end < start ? start : end);

/** Whoever sets a time begins with this moment, however long the editor has been open. */
export const notOver = (start: Date, now: Date) => (start < now ? now : start);

/** The chosen day has the time of day that was there; on today that may be over. */
export const startOn = (chosen: Date, now: Date) => (isSameDay(chosen, now) ? notOver(chosen, now) : chosen);

/** The earliest time that can be chosen on the day of `date`. */
export const earliestTime = (date: Date, limit: Date) => (isSameDay(date, limit) ? limit : undefined);

const toMinute = (date: Date) => new Date(date).setSeconds(0, 0);

/**
 * Both begin at the same minute, and a content that closes as it opens is open to nobody. Nor is a new meeting that is over:
 * whoever plans tomorrow's chooses the hour, and forgets the day.
 */
export function opensForNobody({ id, isScheduled, start, end, duration }: Draft, isMeeting: boolean, now: Date) {
  if (!isScheduled) return false;
  if (isMeeting) return !id && duration ? toMinute(start) + duration * 60_000 < now.getTime() : false;
  return end !== undefined && toMinute(end) <= toMinute(start);
}

/** When the content is open. The service counts the end from the start. */
export function periodOf(draft: Draft, isMeeting: boolean): Pick<ContentUpdateDto, 'reservedAt' | 'duration'> {
  const { isScheduled, start, duration, bareDuration } = draft;
  const end = deadlineOf(draft);
  if (!isScheduled) return { duration: bareDuration };
  const length = end && Math.trunc((toMinute(end) - toMinute(start)) / 60_000);
  return { reservedAt: new Date(toMinute(start)).toISOString(), duration: isMeeting ? duration : length };
}
