import dayjs, { type ConfigType } from 'dayjs';
import 'dayjs/locale/ja';
import 'dayjs/locale/ko';
import relativeTime from 'dayjs/plugin/relativeTime';

import { currentLanguage, LanguageCode } from '../i18n';
import { LectureType } from '../wire/contents';

dayjs.extend(relativeTime);

/** Languages without a pattern of their own read the English one. */
type Patterns = { ko: string; en: string; ja?: string };

/** No line ends between a time and its half of the day. */
const holdTogether = (pattern: string) => pattern.replace(/(a) h/i, '$1\u00a0h').replace(/mm (a)/i, 'mm\u00a0$1');

/** A date in the device's time zone and the interface's language. */
export function formatDate(date: ConfigType, pattern: string | Patterns): string {
  const language = currentLanguage();
  if (typeof pattern === 'string') return dayjs(date).locale(language).format(holdTogether(pattern));
  const own = pattern[language];
  return own ? formatDate(date, own) : dayjs(date).locale(LanguageCode.en).format(holdTogether(pattern.en));
}

/** The pattern of dates without a rule of their own. */
export function getMomentFormat(withYear = true) {
  const patterns = {
    ko: ['YYYY년 M월 D일 A hh:mm', 'M월 D일 a h:mm'],
    ja: ['YYYY年 M月 D日 A h:mm', 'M月 D日 a h:mm'],
    en: ['MMM D, YYYY, hh:mm A', 'MMM D, h:mm a'],
  } as const;
  const [long, short] = patterns[currentLanguage()];
  return withYear ? long : short;
}

const isDayOld = (date: ConfigType, now?: number) => dayjs(now).diff(date, 'day') > 0;

/** How long ago it was. A date that lies ahead, because the phone's clock is slow, counts as now. */
function getAge(date: ConfigType, moment?: number, shown = dayjs(date)) {
  const now = dayjs(moment);
  if (currentLanguage() === LanguageCode.en && now.diff(date, 'second') <= 60) return '<1 min ago';
  return shown.locale(currentLanguage()).from(shown.isAfter(now) ? shown : now);
}

/** Under posts, comments, surveys, rooms and completions. */
function getPostDate(date: ConfigType, now?: number) {
  if (!isDayOld(date, now)) return getAge(date, now);
  return formatDate(date, {
    ko: 'YYYY년 M월 D일 a h:mm',
    ja: 'YYYY年 M月 D日 a h:mm',
    en: 'MMM D, YYYY, h:mm a',
  });
}

const getTime = (date: ConfigType) => formatDate(date, { ko: 'A h:mm', ja: 'A h:mm', en: 'h:mm A' });

const getChatDate = (date: ConfigType) =>
  isDayOld(date) ? getTime(date) : getAge(date, undefined, dayjs(date).startOf('minute'));

const convertFormatYYYY_H_MM_A = (date: ConfigType) =>
  formatDate(date, { ko: 'YYYY년 M월 D일 A h:mm', en: 'MMM D, YYYY, h:mm A' });

const getSurveySubmitDate = (date: ConfigType) => formatDate(date, { ko: 'YY.M.D a h:mm', en: 'MMM D, YYYY, h:mm a' });

/** 1:05:09, or 05:09 within the first hour. */
function convertToHHMMSS(seconds: number) {
  const twoDigits = (value: number) => String(Math.floor(value)).padStart(2, '0');
  const hours = Math.floor(seconds / 3600);
  return `${hours > 0 ? `${hours}:` : ''}${twoDigits((seconds / 60) % 60)}:${twoDigits(seconds % 60)}`;
}

interface LectureDates {
  type: LectureType;
  createdAt: string;
  reservedAt?: string | null;
  startedAt?: string | null;
  endedAt?: string | null;
  /** Minutes. */
  duration?: number | null;
  isEndedLecture?: boolean;
}

/** When a film or a meeting is open; other contents have no such time. */
function getLectureItemDate(item: LectureDates) {
  const { type, createdAt, reservedAt, startedAt, endedAt, duration, isEndedLecture } = item;
  const format = (date: ConfigType) => formatDate(date, { ko: 'M월 D일 A h:mm', en: 'MMM D, h:mm A' });
  const isFilm = type === LectureType.VOD;
  if (isEndedLecture) return format(isFilm ? createdAt : startedAt);
  if (!isFilm && type !== LectureType.Zoom && type !== LectureType.ZoomExternal) return undefined;
  if (!reservedAt || (isFilm && !duration)) return format(createdAt);
  const planned = dayjs(reservedAt).add(duration ?? 0, 'minute');
  return `${format(reservedAt)} ~ ${format(isFilm ? planned : (endedAt ?? planned))}`;
}

export const TimeManager = {
  formatDate,
  getPostDate,
  getTime,
  getChatDate,
  getLectureItemDate,
  convertFormatYYYY_H_MM_A,
  getSurveySubmitDate,
  convertToHHMMSS,
};
