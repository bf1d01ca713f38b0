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

/** In minutes; missing where a content has a start and no end. */
function lengthOf({ duration, ...period }: Draft, isMeeting: boolean) {
  if (isMeeting) return duration;
  const end = deadlineOf(period);
  return end && Math.trunc((toMinute(end) - toMinute(period.start)) / 60_000);
}

/**
 * Whether a content closes as it opens, as with the start and the deadline that both begin with now, or is over before it is
 * created: whoever plans tomorrow's meeting chooses the hour, and forgets the day.
 */
export function opensForNobody(draft: Draft, isMeeting: boolean, now: Date) {
  const length = lengthOf(draft, isMeeting);
  if (!draft.isScheduled || length === undefined) return false;
  return length === 0 || (!draft.id && toMinute(draft.start) + length * 60_000 < now.getTime());
}

/** When the content is open. The service counts the end from the start. */
export function periodOf(draft: Draft, isMeeting: boolean): Pick<ContentUpdateDto, 'reservedAt' | 'duration'> {
  if (!draft.isScheduled) return { duration: draft.bareDuration };
  return { reservedAt: new Date(toMinute(draft.start)).toISOString(), duration: lengthOf(draft, isMeeting) };
}
