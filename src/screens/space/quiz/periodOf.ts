import { formatDate, getMomentFormat } from '../../../services/TimeManager';
import type { ContentDetailQuizDto } from '../../../wire/records/contentDetails';

/** From when until when a quiz is open; nothing for one that always is. */
export function periodOf({ reservedAt, expiredAt }: Pick<ContentDetailQuizDto, 'reservedAt' | 'expiredAt'>) {
  if (!reservedAt && !expiredAt) return undefined;
  const write = (moment?: string | null) => (moment ? formatDate(moment, getMomentFormat()) : '');
  return `${write(reservedAt)}\n~ ${write(expiredAt)}`.trim();
}
