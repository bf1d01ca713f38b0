import { StateAtoms, store } from '../../state';
import { PostType } from '../../wire/posts';
import type { PostResponseCommon } from '../../wire/records/posts';
import { navigate } from '../navigation/QuorvelNavigationModule';

/**
 * Opens the discussion of a post: the thread, or for a feedback post the rooms to those who lead the open space and their
 * own room to everybody else. From the news the post's space comes with it.
 */
export function openPost(post: PostResponseCommon, isNewsFeedCourseId?: number) {
  const params = { postData: post, postIndex: post.index, isNewsFeedCourseId };
  if (post.type !== PostType.Feedback) return navigate('SpaceCommunityDetailScreen', params);
  const isAdmin = store.get(StateAtoms.SpacesAtom.selectedSpace)?.isAdmin;
  navigate(isAdmin ? 'SpaceCommunityFeedBackRoomScreen' : 'SpaceCommunityFeedbackChatScreen', params);
}
