import { withDays } from './withDays';

interface Comment {
  id: number;
  content: string;
  createdAt: string;
}

/** The line between the comments that somebody has read and the new ones. */
const LINE = { id: 'line' } as const;
/** A number is the day of the comments below it. */
export type ThreadRow<One extends Comment> = One | number | typeof LINE;

/** The rows of a thread. `above` or `below` is the id of the comment next to the line. */
export const threadRows = <One extends Comment>(
  comments: readonly One[],
  { above, below }: { above?: number; below?: number },
) =>
  withDays(comments).flatMap((row): ThreadRow<One>[] => {
    if (typeof row === 'number') return [row];
    if (row.id === above) return [LINE, row];
    return row.id === below ? [row, LINE] : [row];
  });

/** The comment that another one answers, from the thread itself, so that a quote shows the same name as the comment. */
export const answeredBy = <One extends Comment>(
  { replyTo }: { replyTo?: { id: number } | null },
  comments: readonly One[],
) => (replyTo ? comments.find(({ id }) => id === replyTo.id) : undefined);

export const keyOf = (row: ThreadRow<Comment>) => (typeof row === 'number' ? `day ${row}` : String(row.id));

export function kindOf(row: ThreadRow<Comment>) {
  if (typeof row === 'number') return 'day';
  return 'content' in row ? 'comment' : 'line';
}
