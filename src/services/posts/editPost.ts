import { StateAtoms, store } from '../../state';
import type { PostResponseCommon } from '../../wire/records/posts';
import { navigateToTab } from '../navigation/QuorvelNavigationModule';
import { tell } from '../overlays/tell';
import { getDataFromQuill } from '../text/richText';

const { SpacesAtom } = StateAtoms;

/** An edit sends the ids of the videos that stay, so one without an id would be lost. */
const hasUnnamedVideo = ({ videos }: PostResponseCommon) => videos.some(({ id, videoId }) => !(videoId ?? id));

/** Opens a post in the composer of the community tab, unless it contains something that the composer can't keep. */
export function editPost(post: PostResponseCommon, isInList: boolean) {
  const { codeTexts, formulaTexts } = getDataFromQuill(post.content);
  // Who has the whole post before them may edit around its formulas.
  if (codeTexts || (isInList && formulaTexts.length > 0))
    return tell('post_cannot_edit_with_formula_or_codeblock', 'warning');
  if (hasUnnamedVideo(post)) return tell('edit_post_videos', 'warning');
  if (!isInList) navigateToTab('local_navigation_bar_community');
  setTimeout(() => {
    store.set(SpacesAtom.editWriting, post);
    store.set(SpacesAtom.isEditWriting, true);
    // It opens the composer, which reads the others.
    store.set(SpacesAtom.writingModalVisible, true);
  }, 200);
}
