import type { PostResponseCommon } from '../../../../wire/records/posts';

/** Above the posts scroll the space's head, the filters, which stay at the top, and the newest pinned post. */
export type Row = 'head' | 'filters' | { pinned: PostResponseCommon } | Placeholder | PostResponseCommon;
type Placeholder = 'loading 1' | 'loading 2' | 'loading 3' | 'blank' | 'missing';

const placeholders = { loading: ['loading 1', 'loading 2', 'loading 3'], failed: ['missing'] } as const;

interface Shown {
  is: 'loading' | 'failed' | 'there';
  posts: readonly PostResponseCommon[];
  pinned: PostResponseCommon | undefined;
}

export function rowsOf({ is, posts, pinned }: Shown): Row[] {
  if (is !== 'there') return ['head', 'filters', ...placeholders[is]];
  if (posts.length === 0) return ['head', 'filters', 'blank'];
  return ['head', 'filters', ...(pinned ? [{ pinned }] : []), ...posts];
}

export const kindOf = (row: Row) => (typeof row === 'string' ? row : 'pinned' in row ? 'pinned' : 'post');
export const keyOf = (row: Row) => (typeof row === 'string' || 'pinned' in row ? kindOf(row) : `post ${row.id}`);
