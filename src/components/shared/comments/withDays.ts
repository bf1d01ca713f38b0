import dayjs from 'dayjs';

import { Language } from '../../../wire/accounts';

/** The day of a comment, in the language of the reader's account. */
export const writeDay = (day: number, language?: Language) =>
  dayjs(day).format(language === Language.Korean ? 'YYYY년 MM월 DD일' : 'MM-DD-YYYY');

/** The comments of a thread, each day's behind the moment at which it began. */
export function withDays<One extends { createdAt: string }>(comments: readonly One[]): (One | number)[] {
  let [begin, end] = [0, 0];
  return comments.flatMap((comment) => {
    const time = Date.parse(comment.createdAt);
    // Calendars are slow, and most comments are of the same day as the one before.
    if ((time >= begin && time < end) || Number.isNaN(time)) return [comment];
    begin = new Date(time).setHours(0, 0, 0, 0);
    end = new Date(time).setHours(24, 0, 0, 0);
    return [begin, comment];
  });
}
