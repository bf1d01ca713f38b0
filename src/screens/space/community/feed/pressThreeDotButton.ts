import { showPostMenu } from '../../../../components/shared/posts/showPostMenu';
import { orTell } from '../../../../services/overlays/tell';
import * as changes from '../../../../services/posts/changes';
import { changePost } from '../../../../services/posts/shownPosts';
import type { PostResponseCommon } from '../../../../wire/records/posts';

/** Opens the menu of a card. Which posts there are, and which one is pinned at the top, is asked for anew at once. */
export function pressThreeDotButton(spaceId: number, post: PostResponseCommon, reload: () => Promise<unknown>) {
  const setPinned = async (isPinned: boolean) => {
    await orTell(changePost(post.id, changes.setPinned(spaceId, post, isPinned)));
    await reload();
  };
  showPostMenu(post, { setPinned: (isPinned) => void setPinned(isPinned), onDelete: () => void reload() });
}
