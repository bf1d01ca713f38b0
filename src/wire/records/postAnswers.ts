import type { PostResponseCommon } from './posts';

export interface NewsfeedItem {
  post: PostResponseCommon;
  /** The post's space. */
  course: { id: number; name: string; logoUrl: string };
}
