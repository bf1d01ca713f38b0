import { ApiModule } from '../../../../api';
import { refusalOf } from '../../../../api/failures';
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

/** A tag that the space doesn't have yet gets its id with the next answer. */
const tagNamed =
  (courseId: number, known: readonly CategoryResponseDto[]) =>
  (name: string, place: number): CategoryResponseDto =>
    known.find((tag) => nameOfTag(tag) === name) ?? {
      id: -1 - place,
      courseId,
      categoryIndex: place,
      translations: [{ name, language: Language.Korean }],
    };

async function send(spaceId: number, post: PostResponseCommon, written: Tagged, before: readonly Tagged[]) {
  const { data: latest } = (await ApiModule.Space.GET_spaces_posts_detail(spaceId, post.index)).data;
  const body = await rebase(written, before, { tagNames: namesOf(latest.tags) });
  await ApiModule.Space.PATCH_spaces_posts(spaceId, post.id, body).catch((error: unknown) => {
    const goneTags = refusalOf(error)?.data.data;
    if (!Array.isArray(goneTags)) throw error;
    showGoneTags(goneTags);
    throw new Declined();
  });
}

/** Gives a post other tags. `known` are those of its space, and `before` what its reader knows to have stood there. */
export const giveTags = (
  spaceId: number,
  post: PostResponseCommon,
  known: readonly CategoryResponseDto[],
  written: Tagged,
  before: readonly Tagged[],
) =>
  changePost(post.id, {
    about: 'tags',
    to: written.tagNames.join(),
    show: (shown) => ({ ...shown, tags: written.tagNames.map(tagNamed(spaceId, known)) }),
    send: () => send(spaceId, post, written, before),
  });
