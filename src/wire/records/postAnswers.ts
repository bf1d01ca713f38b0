import type { PostResponseCommon } from './posts';

/** What became of a written post; a failure names the chosen tags that no longer exist. */
export type PostWriteResult = { success: true; data: PostResponseCommon } | { success: false; data: string[] };

export interface NewsfeedItem {
  post: PostResponseCommon;
  /** The post's space. */
  course: { id: number; name: string; logoUrl: string };
}
