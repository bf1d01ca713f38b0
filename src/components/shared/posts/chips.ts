import { PostType } from '../../../wire/posts';
import type { CategoryResponseDto } from '../../../wire/records/categories';
import type { PostResponseCommon } from '../../../wire/records/posts';

export type PostChip =
  | 'pinned'
  | 'resolveQuestion'
  | 'notResolveQuestion'
  | 'anonymousFeedback'
  | 'notAnonymousFeedback'
  | 'isTop'
  | { indexNumber: number }
  | CategoryResponseDto;

/** What kind of post it is, its number, and its tags. */
export function postChips({ type, index, tags, ...post }: PostResponseCommon): PostChip[] {
  const chips: (PostChip | false)[] = [
    Boolean(post.pinnedAt) && 'pinned',
    type === PostType.Question && (post.isResolved ? 'resolveQuestion' : 'notResolveQuestion'),
    type === PostType.Feedback && (post.isAnonymousFeedback ? 'anonymousFeedback' : 'notAnonymousFeedback'),
    index > 0 && { indexNumber: index },
    post.isTop && 'isTop',
    ...new Map(tags.map((tag) => [tag.id, tag])).values(),
  ];
  return chips.filter((chip) => !!chip);
}
