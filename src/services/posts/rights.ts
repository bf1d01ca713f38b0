import type { PostResponseCommon } from '../../wire/records/posts';
import { Permission } from '../../wire/spaces';

export type PostAction = 'report' | 'changeTag' | 'edit' | 'delete';

interface Viewer {
  userId?: number;
  /** Of the open space. */
  isAdmin?: boolean;
  /** They look at the list of posts, not at this one. */
  isInList?: boolean;
}

/** What somebody may do with a post, in the order of a menu. Pinning is for administrators, and stands elsewhere. */
export function actionsOn(
  post: PostResponseCommon,
  { userId, isAdmin = false, isInList = false }: Viewer,
): PostAction[] {
  const isAuthor = userId !== undefined && post.author?.id === userId;
  if (!isAuthor && !isAdmin) return ['report'];
  const mayReport = !isAuthor || (isInList && post.isWrittenByInstituteAdmin);
  const mayEdit = isAuthor
    ? !(isAdmin && post.isWrittenByInstituteAdmin)
    : post.author?.role?.permission === Permission.Admin;
  const actions = [mayReport && 'report', 'changeTag', mayEdit && 'edit', 'delete'] as const;
  return actions.filter((action) => !!action);
}
