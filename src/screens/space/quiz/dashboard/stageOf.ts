import type { ContentDetailQuizDto } from '../../../../wire/records/contentDetails';

/** How far a quiz is in its time. One with only a start or only an end is neither over nor running for certain. */
export function stageOf(
  { reservedAt, expiredAt }: Pick<ContentDetailQuizDto, 'reservedAt' | 'expiredAt'>,
  now: number,
) {
  if (!reservedAt && !expiredAt) return 'notScheduled';
  if (expiredAt && Date.parse(expiredAt) < now) return 'ended';
  return reservedAt && expiredAt && Date.parse(reservedAt) < now ? 'running' : 'waiting';
}
