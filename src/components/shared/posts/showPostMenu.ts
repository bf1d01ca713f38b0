import { ApiModule } from '../../../api';
import { orDone } from '../../../api/failures';
import { navigate } from '../../../services/navigation/QuorvelNavigationModule';
import { ask } from '../../../services/overlays/ask';
import { orTell, tell } from '../../../services/overlays/tell';
import { editPost } from '../../../services/posts/editPost';
import { actionsOn, type PostAction } from '../../../services/posts/rights';
import { amendPost } from '../../../services/posts/shownPosts';
import { StateAtoms, store } from '../../../state';
import { PostExceptionCode } from '../../../wire/exceptionCodes';
import type { PostResponseCommon } from '../../../wire/records/posts';
import { type MenuProps, menuRow, showMenu } from '../../QuorvelDesign';

interface Delegate {
  /** Only the list of posts pins from its menu. */
  setPinned?: (isPinned: boolean) => void;
  /** The service has answered; a refusal has been told. */
  onDelete: (isGone: boolean) => void;
}

async function deletePost(spaceId: number, postId: number) {
  const isWanted = await ask({
    title: 'dialog_title_delete_post',
    text: 'dialog_content_delete_post',
    action: 'actionSheet_data_2_delete',
    isDanger: true,
  });
  if (!isWanted) return undefined;
  const excuses = { [PostExceptionCode.HasOtherUserChats]: 'toast_error_text_cant_delete' } as const;
  const isGone = await orTell(orDone(ApiModule.Space.DELETE_spaces_posts(spaceId, postId)), excuses);
  if (isGone) {
    amendPost(postId, () => null);
    tell('toast_complete_delete_post', 'complete');
  }
  return isGone;
}

/** Shows what this person may do with a post of the open space. */
export function showPostMenu(post: PostResponseCommon, { setPinned, onDelete }: Delegate) {
  const space = store.get(StateAtoms.SpacesAtom.selectedSpace);
  if (!space) return;
  const isInList = setPinned !== undefined;
  const remove = async () => {
    const isGone = await deletePost(space.id, post.id);
    if (isGone !== undefined) onDelete(isGone);
  };
  const rows: Record<PostAction, MenuProps> = {
    report: menuRow('actionSheet_data_2_title_report', 'warningBall', () =>
      navigate('MyContactQuorvelScreen', { spaceId: space.id, contentId: post.id }),
    ),
    changeTag: menuRow('actionSheet_data_3_title_change_tag', 'twoCircleArrow', () =>
      navigate('SpaceChangeTagScreen', { postData: post }),
    ),
    edit: menuRow('actionSheet_data_1_edit', 'pencil', () => editPost(post, isInList)),
    delete: menuRow('actionSheet_data_2_delete', 'trashBin', () => void remove()),
  };
  const isPinned = Boolean(post.pinnedAt);
  const pin =
    space.isAdmin && setPinned
      ? [
          menuRow(isPinned ? 'actionSheet_data_1_title_not_pin' : 'actionSheet_data_1_title_pin', 'pin', () =>
            setPinned(!isPinned),
          ),
        ]
      : [];
  const actions = actionsOn(post, {
    userId: store.get(StateAtoms.UserAtom.state)?.id,
    isAdmin: space.isAdmin,
    isInList,
  });
  showMenu([...pin, ...actions.map((name) => rows[name])]);
}
