import { atom } from 'jotai';
import { useEffect, useRef, useState } from 'react';

import { ApiModule } from '../../../../api';
import { inBackground, refusalOf } from '../../../../api/failures';
import { useSource } from '../../../../services/loading/useSource';
import { useLeave } from '../../../../services/navigation/useLeave';
import { isDeletedPost } from '../../../../services/posts/isDeletedPost';
import { amendPost, useShownPosts } from '../../../../services/posts/shownPosts';
import { useWithdraw } from '../../../../services/writing/useWithdraw';
import { StateAtoms, useAtomValue } from '../../../../state';
import type { PostResponseCommon } from '../../../../wire/records/posts';

/** The service may say this of a deleted post, but also when something is wrong with itself. */
const UNCLEAR = 'Internal server error';
/** Milliseconds until the post is asked for once more. */
const DOUBT = 3000;

interface Wanted {
  postIndex?: number;
  /** What is known of it already. */
  postData?: PostResponseCommon;
  isNewsFeedCourseId?: number;
  every?: number;
  onPost?: (post: PostResponseCommon) => void;
}

/** The post that a discussion belongs to. Once it has been deleted, the screen closes and says so. */
export function usePost({ postIndex, postData, isNewsFeedCourseId, every, onPost }: Wanted) {
  const openSpace = useAtomValue(StateAtoms.SpacesAtom.selectedSpace);
  const spaceId = isNewsFeedCourseId ?? openSpace?.id;
  const [home] = useState(() => atom<PostResponseCommon | null>(postData ?? null));
  const isDoubted = useRef(false);
  const leave = useLeave();
  const withdraw = useWithdraw();
  const close = () => void withdraw('toast_error_deleted_post', 'error');

  const post = useSource<PostResponseCommon>({
    of: spaceId !== undefined && postIndex !== undefined ? [spaceId, postIndex] : null,
    into: home,
    every,
    load: async () => {
      const { data } = await ApiModule.Space.GET_spaces_posts_detail(spaceId ?? 0, postIndex ?? 0);
      return data.data;
    },
    onAnswer: (loaded) => {
      isDoubted.current = false;
      inBackground(ApiModule.Post.POST_markPostAsRead(loaded.id));
      onPost?.(loaded);
    },
    onFailure: (error) => {
      if (isDeletedPost(error)) return close();
      if (refusalOf(error)?.data.message !== UNCLEAR) return;
      if (isDoubted.current) {
        // If the service can give other posts, this one has been deleted.
        const others = ApiModule.Space.GET_space_posts(spaceId ?? 0, null, { limit: 1 });
        return inBackground(others.then(() => isDoubted.current && close()));
      }
      isDoubted.current = true;
      if (!every) setTimeout(() => void post.reload(), DOUBT);
    },
  });
  useShownPosts(post, (id, alter) => (shown) => (shown.id === id && alter(shown)) || shown);

  const { id, chatCount } = post.data ?? {};
  useEffect(() => {
    // Its card may stand in a list that doesn't load again by itself.
    if (id && chatCount !== undefined) amendPost(id, (card) => ({ ...card, chatCount, isRead: true }));
  }, [id, chatCount]);
  return { post, spaceId, leave };
}
