import dayjs from 'dayjs';

import { Language } from '../../../wire/accounts';

/** The day of a comment, in the language of the reader's account. */
const dayOf = (date: string, language?: Language) =>
  dayjs(date).format(language === Language.Korean ? 'YYYY년 MM월 DD일' : 'MM-DD-YYYY');

/** The comments of a thread, each day's under a line with its date. */
export function withDays<One extends { createdAt: string }>(comments: readonly One[], language?: Language) {
  let last = 0;
  return comments.flatMap((comment): (One | string)[] => {
    // Cheaper than writing the date of each of a thousand comments.
    const day = new Date(comment.createdAt).setHours(0, 0, 0, 0);
    if (day === last) return [comment];
    last = day;
    return [dayOf(comment.createdAt, language), comment];
  });
}
