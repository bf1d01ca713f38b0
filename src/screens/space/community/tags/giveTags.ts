import { ApiModule } from '../../../../api';
import { Declined } from '../../../../services/overlays/tell';
import { changePost } from '../../../../services/posts/shownPosts';
import { nameOfTag } from '../../../../services/text/names';
import { rebase } from '../../../../services/writing/rebase';
import { Language } from '../../../../wire/accounts';
import type { CategoryResponseDto } from '../../../../wire/records/categories';
import type { PostResponseCommon } from '../../../../wire/records/posts';
import { showGoneTags } from '../composer/showGoneTags';
import { namesOf } from './tags';

export interface Tagged {
  tagNames: string[];
}

/** Gives a post other tags. `known` are those of its space, and `before` what its reader knows to have stood there. */
export function giveTags(
  courseId: number,
  post: PostResponseCommon,
  known: readonly CategoryResponseDto[],
  written: Tagged,
  before: readonly Tagged[],
) {
  // A tag that the space doesn't have yet gets its id with the next answer.
  const newTag = (name: string, place: number): CategoryResponseDto => ({
    id: -1 - place,
    courseId,
    categoryIndex: place,
    translations: [{ name, language: Language.Korean }],
  });
  const tags = written.tagNames.map(
    (name, place) => known.find((tag) => nameOfTag(tag) === name) ?? newTag(name, place),
  );
  const send = async () => {
    const { data: latest } = (await ApiModule.Space.GET_spaces_posts_detail(courseId, post.index)).data;
    const body = await rebase(written, before, { tagNames: namesOf(latest.tags) });
    await ApiModule.Space.PATCH_spaces_posts(courseId, post.id, body).catch((error: unknown) => {
      throw showGoneTags(error) ? new Declined() : error;
    });
  };
  return changePost(post.id, {
    about: 'tags',
    to: written.tagNames.join(),
    show: (shown) => ({ ...shown, tags }),
    send,
  });
}
