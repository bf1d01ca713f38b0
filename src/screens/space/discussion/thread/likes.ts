import type { ChatResponseDto } from '../../../../wire/records/chats';

export const isLikedBy = ({ likes }: ChatResponseDto, userId?: number) => likes.some((like) => like.userId === userId);

/** The comment as it is once this person likes it, or no longer does. */
export function withLike(comment: ChatResponseDto, userId: number, isLiked: boolean): ChatResponseDto {
  if (isLikedBy(comment, userId) === isLiked) return comment;
  const others = comment.likes.filter((like) => like.userId !== userId);
  return { ...comment, likes: isLiked ? [...others, { userId }] : others };
}
