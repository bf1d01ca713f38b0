import { t } from '../../../../i18n';
import type { LectureChatDto } from '../../../../wire/records/lectureChats';

/**
 * A quote names who is quoted and doesn't tell whether that is to stay unknown; the quoted comment does. Where it has no
 * nickname, its quotes have no name either.
 */
export function hideUnnamed(comments: readonly LectureChatDto[]): readonly LectureChatDto[] {
  const unnamed = new Set(comments.filter((one) => one.isAnonymous && !one.nickname).map(({ id }) => id));
  if (unnamed.size === 0) return comments;
  return comments.map((comment) => {
    const { replyTo } = comment;
    if (!replyTo || !unnamed.has(replyTo.id)) return comment;
    return { ...comment, replyTo: { ...replyTo, author: { ...replyTo.author, displayName: t('Word_Anonymous') } } };
  });
}
