import { ApiModule } from '../../api';
import { PostType } from '../../wire/posts';
import type { PostResponseCommon } from '../../wire/records/posts';
import type { Change } from '../loading/source';

export type Reaction = 'clap' | 'curious' | 'interest';

const { Post } = ApiModule;

const fields = {
  clap: { mark: 'hasMyClap', count: 'clapCount', give: Post.POST_clap, take: Post.DELETE_clap },
  curious: { mark: 'hasMyCurious', count: 'curiousCount', give: Post.POST_curious, take: Post.DELETE_curious },
  interest: { mark: 'hasMyInterest', count: 'interestCount', give: Post.POST_interest, take: Post.DELETE_interest },
} as const;

/** A feedback post has none, since people talk about it in private. */
export function reactionsTo(type: PostType): Reaction[] {
  if (type === PostType.Feedback) return [];
  return [type === PostType.Question ? 'curious' : 'interest', 'clap'];
}

export function readReaction(post: PostResponseCommon, reaction: Reaction) {
  const { mark, count } = fields[reaction];
  return { isMine: post[mark], count: post[count] };
}

/** What a press on a reaction changes. The counts may have it already, so they move only with the mark. */
export function react(post: PostResponseCommon, reaction: Reaction): Change<PostResponseCommon> {
  const { mark, count, give, take } = fields[reaction];
  const to = !post[mark];
  return {
    about: `${reaction} ${post.id}`,
    to,
    show: (shown) => (shown[mark] === to ? shown : { ...shown, [mark]: to, [count]: shown[count] + (to ? 1 : -1) }),
    send: () => (to ? give : take)(post.id),
  };
}
