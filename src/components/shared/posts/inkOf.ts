import type { PostResponseCommon } from '../../../wire/records/posts';

/** What has been read steps back. */
export const inkOf = ({ isRead }: PostResponseCommon) => (isRead ? 'neutral-30' : 'neutral-10');
