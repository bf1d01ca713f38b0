import { ApiModule } from '../../api';
import type { PostResponseCommon } from '../../wire/records/posts';
import type { Change } from '../loading/source';

type PostChange = (spaceId: number, post: PostResponseCommon, to: boolean) => Change<PostResponseCommon>;

/** Turns notifications of the post's comments on or off. */
export const ring: PostChange = (spaceId, { id }, to) => ({
  about: 'bell',
  to,
  show: (post) => ({ ...post, postNotificationSettingEnabled: to }),
  send: () => ApiModule.Post.PATCH_spaces_posts_notification_setting(spaceId, id, { enable: to }),
});

export const setPinned: PostChange = (spaceId, { id }, to) => ({
  about: 'pin',
  to,
  show: (post) => ({ ...post, pinnedAt: to ? (post.pinnedAt ?? new Date().toISOString()) : null }),
  send: () => ApiModule.Space.PATCH_spaces_posts(spaceId, id, { isPinned: to }),
});

export const setResolved: PostChange = (spaceId, { id }, to) => ({
  about: 'solved',
  to,
  show: (post) => ({ ...post, isResolved: to }),
  send: () => ApiModule.Space.PATCH_spaces_posts(spaceId, id, { isResolved: to }),
});
