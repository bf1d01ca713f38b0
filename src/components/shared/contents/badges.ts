import { t } from '../../../i18n';
import { LectureType } from '../../../wire/contents';

export interface Badge {
  type: 'CONTENT_STATE_ON_GOING' | 'CONTENT_STATE_ON_AIR' | 'CONTENT_STATE_DELAYING' | 'TIME_LEFT' | 'ENDED';
  text: string;
}

export interface ContentTimes {
  reservedAt?: string | null;
  expiredAt?: string | null;
  startedAt?: string | null;
  endedAt?: string | null;
}

export interface ContentState {
  lectureType: LectureType;
  isNotScheduled: boolean;
  isEnded: boolean;
  isReserved?: boolean;
  isVisibleForParticipants: boolean;
  isInactiveSpace: boolean;
  /** Seconds for a video, minutes for all else. */
  duration?: number | null;
}

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;
const MONTH = 30.436875 * DAY;

const grey = (text: string): Badge => ({ type: 'TIME_LEFT', text });
const ongoing = (): Badge => ({ type: 'CONTENT_STATE_ON_GOING', text: t('Word_Ongoing').toUpperCase() });
const ended = (): Badge => ({ type: 'ENDED', text: t('Word_Ended').toUpperCase() });
const delaying = (): Badge => ({ type: 'CONTENT_STATE_DELAYING', text: t('F010_lectureItem_tag_delay') });

/** Half a day counts as one, and nobody counts more than a week. */
function timeLeft(time: number): Badge[] {
  const [days, hours] = [Math.round(time / DAY), Math.round(time / HOUR)];
  if (days > 7) return [];
  if (days > 0) return [grey(t('F010_010_text_left_days', { days }))];
  if (hours > 1) return [grey(t('F010_010_text_left_hours', { hours }))];
  return [grey(t('F010_010_text_left_minutes', { minutes: Math.round(time / MINUTE) }))];
}

/** Days count only from a full one. */
function startsIn(time: number): Badge {
  const [days, hours] = [time < DAY ? 0 : Math.round(time / DAY), Math.round(time / HOUR)];
  if (days >= 30) return grey(t('F010_lectureItem_tag_reserved_months', { value: Math.round(time / MONTH) }));
  if (days > 0) return grey(t('F010_lectureItem_tag_reserved_days', { value: days }));
  if (hours > 1) return grey(t('F010_lectureItem_tag_reserved_hours', { value: hours }));
  return grey(t('F010_lectureItem_tag_reserved_minutes', { value: Math.round(time / MINUTE) }));
}

/** How far the minute of a moment lies ahead; a missing one lies neither ahead nor behind. */
const until = (moment: string | null | undefined, now: number) =>
  moment ? Math.floor(Date.parse(moment) / MINUTE) * MINUTE - now : NaN;

function periodBadges(state: ContentState, { reservedAt, expiredAt }: ContentTimes, now: number): Badge[] {
  const { isNotScheduled, isVisibleForParticipants, isEnded } = state;
  if (isNotScheduled && isVisibleForParticipants) return [ongoing()];
  if (isEnded) return [ended()];
  const [start, end] = [until(reservedAt, now), until(expiredAt, now)];
  if (start > 0) return [startsIn(start)];
  // The last minute has begun as well.
  if (start <= 0 && end >= 0) return [...(isVisibleForParticipants ? [ongoing()] : []), ...timeLeft(end)];
  return [];
}

/** A meeting runs from when its host starts it, whatever was planned. */
function meetingBadge({ isNotScheduled }: ContentState, times: ContentTimes, now: number): Badge {
  if (times.startedAt) return times.endedAt ? ended() : { type: 'CONTENT_STATE_ON_AIR', text: 'ON AIR' };
  const wait = until(times.reservedAt, now);
  return !isNotScheduled && wait > 0 ? startsIn(wait) : delaying();
}

/** Such as "01hs 30M"; seconds don't count. */
function convertToHHMMSS(seconds: number) {
  const twoDigits = (value: number) => String(value).padStart(2, '0');
  const [hours, minutes] = [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60];
  return [
    hours > 0 ? `${twoDigits(hours)}${t('Word_hour')} ` : '',
    minutes > 0 ? `${twoDigits(minutes)}${t('Word_minute')}` : '',
  ].join('');
}

function calculateDuration({ lectureType, duration, isEnded, isReserved }: ContentState) {
  if (!duration) return '';
  if (lectureType === LectureType.VOD)
    return duration < 60 ? t('F010_010_text_less_than_one_minute') : convertToHHMMSS(duration);
  return isEnded || isReserved ? convertToHHMMSS(duration * 60) : '';
}

/** What the badges of a content say at this moment. */
export function assembleBadges(state: ContentState, times: ContentTimes, now: number): Badge[] {
  const { lectureType, isVisibleForParticipants, isInactiveSpace } = state;
  const isExternal = lectureType === LectureType.ZoomExternal;
  const length = calculateDuration(state);
  const tag = length ? [grey(length)] : [];
  if (isInactiveSpace) return isExternal && !times.startedAt ? [delaying(), ...tag] : tag;
  if (isExternal || (lectureType === LectureType.Zoom && isVisibleForParticipants))
    return [meetingBadge(state, times, now), ...tag];
  const badges = periodBadges(state, times, now);
  return lectureType === LectureType.VOD ? [...badges, ...tag] : badges;
}
