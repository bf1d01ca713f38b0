import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';

import { ApiModule } from '../../../../api';
import { inRow, usePages, type Pages } from '../../../../services/loading/usePages';
import { useSource } from '../../../../services/loading/useSource';
import { newestPost, useShownPosts } from '../../../../services/posts/shownPosts';
import { StateAtoms, store, useAtomValue } from '../../../../state';
import type { PostFilter } from '../../../../wire/posts';
import type { PostResponseCommon } from '../../../../wire/records/posts';
import { keywordAtom } from '../filters/keyword';
import { isQuiet } from '../filters/postFilters';
import { learnTags, useChosenTags } from '../tags/tags';

const { SpacesAtom } = StateAtoms;
const POLL = 10_000;
/** What is said `by` a request for all posts. */
export const EVERYTHING = JSON.stringify(['all', null, []]);

type InList = typeof inRow<PostResponseCommon>;

/** What was just read leaves the unread posts at once: going with the next answer, it would pull the others from under a finger. */
const inUnread: InList = (id, alter) =>
  inRow(id, (post) => {
    const next = alter(post);
    return next?.isRead && !post.isRead ? null : next;
  });

/** Counts the filters that begin the list anew; the others leave its rows until the answer. */
function useRound(filter: PostFilter) {
  const [last, setLast] = useState({ filter, round: 0 });
  if (last.filter !== filter) setLast({ filter, round: last.round + (isQuiet(filter) ? 0 : 1) });
  return last.round;
}

/** The posts of a space, narrowed by filter, tags and keyword. */
export function usePosts(spaceId: number) {
  const filter = useAtomValue(SpacesAtom.selectedPostFilter);
  const keyword = useAtomValue(keywordAtom);
  const tagIds = useChosenTags().map(({ id }) => id);
  const by = [filter, keyword, tagIds];
  /** The very first request says nothing of tags. */
  const hasAsked = useRef(false);

  const posts = usePages({
    of: [spaceId, useRound(filter)],
    by,
    anew: useAtomValue(newestPost),
    load: async (place, signal) => {
      const query = { filter, keyword, ...place, tagIds: hasAsked.current ? tagIds : undefined };
      hasAsked.current = true;
      return (await ApiModule.Space.GET_space_posts(spaceId, { signal }, query)).data.data;
    },
    // A tag may be born with a post, and can be pressed on its card at once.
    onAnswer: ({ list }) =>
      learnTags(
        spaceId,
        list.flatMap(({ tags }) => tags),
      ),
    every: POLL,
  });
  const pinned = useSource<Pages<PostResponseCommon>>({
    of: [spaceId],
    load: async (signal) =>
      (await ApiModule.Space.GET_space_posts(spaceId, { signal }, { filter: 'pinned' })).data.data,
    every: POLL,
  });

  useShownPosts(posts, filter === 'unread' ? inUnread : inRow);
  useShownPosts(pinned, inRow);

  // Whoever comes back finds all posts again, but for the kind that they have chosen.
  useFocusEffect(
    useCallback(
      () => () => {
        store.set(keywordAtom, null);
        store.set(SpacesAtom.selectedTagFilter, []);
      },
      [],
    ),
  );

  const pull = {
    ...posts.pull,
    onRefresh: () => {
      store.set(SpacesAtom.selectedTagFilter, []);
      store.set(SpacesAtom.selectedPostFilter, 'all');
      void pinned.reload();
      posts.pull.onRefresh();
    },
  };
  // The rows of an earlier choice stand until the answer. Once that has failed, they would pass for what was searched; and that
  // there were none says nothing of this choice.
  const isEarlier = posts.is === 'there' && posts.by !== JSON.stringify(by);
  const isMissing = isEarlier && ('error' in posts || posts.data.list.length === 0);
  const is = 'error' in posts ? ('failed' as const) : ('loading' as const);
  const reload = async () => posts.pull.onRefresh();
  const found = isMissing ? { ...posts, is, data: undefined, reload } : posts;
  return { posts: { ...found, pull }, pinned, firstPinned: filter === 'all' ? pinned.data?.list[0] : undefined };
}
