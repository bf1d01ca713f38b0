import { ApiModule } from '../../../../api';
import { showPostMenu } from '../../../../components/shared/posts/showPostMenu';
import { orTell } from '../../../../services/overlays/tell';
import type { PostResponseCommon } from '../../../../wire/records/posts';

/** Opens the menu of a card. What it has changed shows with the next answer, which is asked for at once. */
export function pressThreeDotButton(spaceId: number, post: PostResponseCommon, reload: () => Promise<unknown>) {
  const setPinned = async (isPinned: boolean) => {
    await orTell(ApiModule.Space.PATCH_spaces_posts(spaceId, post.id, { isPinned }));
    await reload();
  };
  showPostMenu(post, { setPinned: (isPinned) => void setPinned(isPinned), onDelete: () => void reload() });
}
