import type { PostFilter } from '../../src/wire/posts';
import type { Account, Post, State } from '../state';
import { nameIn, spaceOf } from './members';
import { plainText } from './text';

/** So many comments and reactions bring a post to the top. */
const TOP = 16;

export const isTop = ({ chats, reactions: { clap, curious, interest } }: Post) =>
  chats.length + clap.size + curious.size + interest.size >= TOP;

const filters: Record<PostFilter, (post: Post, me: Account) => boolean> = {
  all: () => true,
  pinned: ({ pinnedAt }) => pinnedAt !== null,
  question: ({ type }) => type === 'Question',
  feedback: ({ type }) => type === 'Feedback',
  'my-post': ({ authorId }, me) => authorId === me.id,
  reaction: ({ reactions }, me) => Object.values(reactions).some((people) => people.has(me.id)),
  top: isTop,
  unresolved: ({ type, isResolved }) => type === 'Question' && !isResolved,
  unread: ({ readers }, me) => !readers.has(me.id),
};

interface Wanted {
  filter?: PostFilter;
  keyword?: string | null;
  /** Posts that carry one of them. */
  tagIds?: number[];
}

/** By what the posts are ordered, highest first. */
export const rankFor = (filter?: PostFilter) =>
  filter === 'pinned' ? ({ pinnedAt }: Post) => pinnedAt?.getTime() ?? 0 : ({ index }: Post) => index;

/** The posts of a space that somebody asks for, newest first; pinned ones by the time of their pin. */
export function findPosts(state: State, me: Account, spaceId: number, wanted: Wanted): Post[] {
  const { filter = 'all', keyword, tagIds = [] } = wanted;
  const word = keyword?.toLowerCase() ?? '';
  const found = state.posts.filter(
    (post) =>
      post.spaceId === spaceId &&
      filters[filter](post, me) &&
      (tagIds.length === 0 || post.tagIds.some((id) => tagIds.includes(id))) &&
      (!word || isAbout(state, post, word)),
  );
  const rank = rankFor(filter);
  return found.sort((a, b) => rank(b) - rank(a));
}

/** By topic, by author unless they hide, or by the post's number. */
function isAbout(state: State, post: Post, word: string): boolean {
  const author = post.nickname
    ? [post.nickname.ko, post.nickname.en]
    : [nameIn(state, spaceOf(state, post.spaceId), post.authorId)];
  return (
    String(post.index) === word ||
    [post.title ?? '', plainText(post.content), ...author].some((part) => part.toLowerCase().includes(word))
  );
}

interface Place {
  /** The last page's `nextCursor`. */
  cursor?: string | number | null;
  page?: number;
  limit?: number;
}

/**
 * One page of a list, by cursor or by number. The cursor is the rank of the last item shown, so that news and deleted
 * items before it shift nothing.
 */
export function pageOf<T>(items: T[], rank: (item: T) => number, { cursor, page = 0, limit = 20 }: Place) {
  const rest = cursor ? items.filter((item) => rank(item) < Number(cursor)) : items.slice(page * limit);
  const list = rest.slice(0, limit);
  return { list, meta: { totalCount: items.length, nextCursor: rest.length > limit ? rank(list.at(-1)!) : null } };
}
