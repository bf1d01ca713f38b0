import { nameOfTag } from '../../../../services/text/names';
import { amend, StateAtoms, useAtomValue } from '../../../../state';
import type { CategoryResponseDto } from '../../../../wire/records/categories';

const { SpacesAtom } = StateAtoms;

const none: never[] = [];

export const namesOf = (tags: readonly CategoryResponseDto[]) => tags.map(nameOfTag).filter(Boolean);

/** The tags of the open space. Until its record has come, that of the space before may still be there. */
export function useTags(): CategoryResponseDto[] {
  const space = useAtomValue(SpacesAtom.selectedSpace);
  const detail = useAtomValue(SpacesAtom.selectedSpaceInfo);
  const tags = detail && detail.id === space?.id ? detail.categories : none;
  return tags ?? none;
}

/** Until then there is nothing to say about them. */
export const areKnown = (tags: CategoryResponseDto[]) => tags !== none;

/** The tags by which the community's list is narrowed. One that the space doesn't have narrows nothing. */
export function useChosenTags(): CategoryResponseDto[] {
  const ids = useAtomValue(SpacesAtom.selectedTagFilter);
  const tags = useTags();
  return ids.flatMap((id) => tags.find((tag) => tag.id === id) ?? []);
}

/** Brings what was changed in the tags of a space into its record, if that is the one at hand. */
export const changeTags = (spaceId: number, change: (tags: CategoryResponseDto[]) => CategoryResponseDto[]) =>
  amend(SpacesAtom.selectedSpaceInfo, (detail) => {
    if (detail.id !== spaceId) return detail;
    const tags = detail.categories ?? none;
    const categories = change(tags);
    return categories === tags ? detail : { ...detail, categories };
  });

/** Adds the tags that the space didn't have yet. */
export const learnTags = (spaceId: number, found: readonly CategoryResponseDto[]) =>
  changeTags(spaceId, (tags) => {
    const fresh = new Map(found.map((tag) => [tag.id, tag]));
    for (const { id } of tags) fresh.delete(id);
    return fresh.size > 0 ? [...tags, ...fresh.values()] : tags;
  });
