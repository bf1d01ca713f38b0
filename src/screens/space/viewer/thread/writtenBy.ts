import { useOrganisation } from '../../../../components/shared/authors/AuthorPicture';
import { nameOfAuthor } from '../../../../components/shared/authors/face';
import type { Written } from '../../../../wire/records/authors';
import type { LectureChatDto } from '../../../../wire/records/lectureChats';

/**
 * Who wrote a comment, as far as this reader may know. The service tells the author of anonymous comments too; that is for
 * the administrators of the space only. Without a role the author stays unknown, and can still be reported.
 */
export const writtenBy = (comment: LectureChatDto, isAdmin: boolean): Written => ({
  author: comment.isAnonymous && !isAdmin ? { ...comment.author, role: null } : comment.author,
  nickname: comment.nickname ?? null,
  isAnonymous: comment.isAnonymous,
  isWrittenByInstituteAdmin: comment.isCreatedByInstituteAdmin,
  isDeletedUser: comment.author.isDeletedUser,
  isInactiveUser: comment.author.isInactiveUser,
});

/** The name that everybody reads on a comment. */
export const useNameOn = (comment: LectureChatDto) => nameOfAuthor(writtenBy(comment, false), useOrganisation());
