import { withDays } from './withDays';

interface Comment {
  id: number;
  content: string;
  createdAt: string;
}

/** The line between what somebody knows and what is new to them. */
const LINE = { id: 'line' } as const;
/** A number is the day on which what follows was said. */
export type ThreadRow<One extends Comment> = One | number | typeof LINE;

/** The comments of a thread under their days. The line stands above one of them, or below it. */
export const threadRows = <One extends Comment>(
  comments: readonly One[],
  { above, below }: { above?: number; below?: number },
) =>
  withDays(comments).flatMap((row): ThreadRow<One>[] => {
    if (typeof row === 'number') return [row];
    if (row.id === above) return [LINE, row];
    return row.id === below ? [row, LINE] : [row];
  });

/** What a comment answers, as it stands in the thread: a quote names whom the comment itself names. */
export const answeredBy = <One extends Comment>(
  { replyTo }: { replyTo?: { id: number } | null },
  comments: readonly One[],
) => (replyTo ? comments.find(({ id }) => id === replyTo.id) : undefined);

export const keyOf = (row: ThreadRow<Comment>) => (typeof row === 'number' ? `day ${row}` : String(row.id));

export function kindOf(row: ThreadRow<Comment>) {
  if (typeof row === 'number') return 'day';
  return 'content' in row ? 'comment' : 'line';
}
