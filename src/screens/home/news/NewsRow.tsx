import { memo } from 'react';

import { inBackground } from '../../../api/failures';
import { SpaceListItem } from '../../../components/shared/posts/SpaceListItem';
import { RouteManager } from '../../../services/arrivals/RouteManager';
import { openPost } from '../../../services/posts/openPost';
import { react, type Reaction } from '../../../services/posts/reactions';
import { changePost } from '../../../services/posts/shownPosts';
import { StateAtoms, store } from '../../../state';
import type { PostResponseCommon } from '../../../wire/records/posts';
import type { News } from './useNews';

const { InstitutesAtom, SpacesAtom } = StateAtoms;

/** What one may do with a post hangs on the part that one plays in its space, and in no other. */
function openIn(spaceId: number, post: PostResponseCommon) {
  const space = store.get(SpacesAtom.state)?.find(({ id }) => id === spaceId);
  if (space) {
    store.set(SpacesAtom.selectedSpace, space);
    return openPost(post, spaceId);
  }
  // The reader has become a member since the spaces were loaded.
  const instituteId = InstitutesAtom.chosenId() ?? 0;
  void RouteManager.routePost({ spaceId, instituteId, postIndex: post.index });
}

export const NewsRow = memo(function NewsRow({ news: { post, course } }: { news: News }) {
  const delegate = {
    open: (shown: PostResponseCommon) => openIn(course.id, shown),
    // Refused, it goes back without a word.
    pressReaction: (pressed: PostResponseCommon, reaction: Reaction) =>
      inBackground(changePost(pressed.id, react(pressed, reaction))),
  };
  return <SpaceListItem dataSource={post} courseData={course} delegate={delegate} />;
});
