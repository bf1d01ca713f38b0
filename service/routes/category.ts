/*
 * Handles the requests that add, rename, delete, reorder and merge the tags of a space. A request
 * that names a tag by id goes through tagOf, which finds the space holding the tag and passes it
 * through administrated for the caller. The handlers then change the shared state in place. Tags
 * live on their space while posts hold just the ids, so removing a tag has to touch both.
 */
import { CategoryNotFound } from '../../src/wire/errorCodes';
import {
  CategoryCreateDto,
  CategoryReplaceDto,
  CategoryTransitionDto,
  CategoryUpdateDto,
} from '../../src/wire/records/categories';
import { refuse } from '../refusal';
import { routes } from '../route';
import { administrated } from '../school/members';
import { addTag } from '../school/posts';
import type { Account, Space, State } from '../state';

/**
 * The request carries no space id, so the space is found from the tag. An unknown id ends in a 404
 * before administrated is reached.
 */
function tagOf(state: State, id: number, me: Account) {
  const space = state.spaces.find(({ tags }) => tags.some((tag) => tag.id === id));
  const tag = space?.tags.find((one) => one.id === id);
  if (!space || !tag) return refuse(404, CategoryNotFound);
  return { space: administrated(state, space.id, me), tag };
}

/**
 * The comparison covers the translations in each language and is exact, so names that differ in
 * case count as different.
 */
function refuseSecond({ tags }: Space, name: string) {
  if (tags.some(({ translations }) => translations.some((translation) => translation.name === name)))
    refuse(400, { code: 'category/duplicate-name', message: 'There is a tag of this name' });
}

function removeTag(state: State, space: Space, id: number) {
  space.tags = space.tags.filter((tag) => tag.id !== id);
  // Without this, posts would keep an id that no tag answers to.
  for (const post of state.posts) post.tagIds = post.tagIds.filter((tagId) => tagId !== id);
}

export const category = routes({
  'POST /categories/': ({ state, me, body }) => {
    const { courseId, translations } = body(CategoryCreateDto);
    const space = administrated(state, courseId, me);
    const [first] = translations;
    if (!first) return refuse(400, { message: 'A tag needs a name' });
    refuseSecond(space, first.name);
    return addTag(state, space, first.name, first.language);
  },
  'PATCH /categories/:id': ({ state, me, ids, body }) => {
    const { space, tag } = tagOf(state, ids.id, me);
    const { name } = body(CategoryUpdateDto);
    // Sending the current name again is accepted; otherwise the tag would collide with itself.
    if (tag.translations[0]?.name !== name) refuseSecond(space, name);
    tag.translations = tag.translations.map(({ language }) => ({ name, language }));
  },
  'DELETE /categories/:id': ({ state, me, ids }) => removeTag(state, tagOf(state, ids.id, me).space, ids.id),

  'POST /categories/:id/transition': ({ state, me, ids, body }) => {
    const { space, tag } = tagOf(state, ids.id, me);
    const others = space.tags.filter((one) => one !== tag);
    // The index counts places in the list without the moved tag: with A, B, C, moving A to 1 gives
    // B, A, C.
    space.tags = others.toSpliced(body(CategoryTransitionDto).index, 0, tag);
    space.tags.forEach((one, index) => (one.categoryIndex = index));
  },
  'POST /categories/replace-and-delete': ({ state, me, body }) => {
    const { from, to } = body(CategoryReplaceDto);
    const { space } = tagOf(state, from, me);
    // Called for its checks alone, so an unknown target is refused before any post changes.
    tagOf(state, to, me);
    // The Set matters for posts that carry both tags: merging 3 into 5 turns [3, 5, 7] into [5, 5,
    // 7] and then [5, 7].
    for (const post of state.posts)
      if (post.tagIds.includes(from)) post.tagIds = [...new Set(post.tagIds.map((id) => (id === from ? to : id)))];
    // This has to follow the loop, since removeTag strips the old id by which the loop finds its
    // posts.
    removeTag(state, space, from);
  },
});
