import { moveTo } from '../../../../services/moveTo';
import type { ContentReadDto } from '../../../../wire/records/contents';
import type { SectionDto } from '../../../../wire/records/sections';

/** Where a content stands among all of its section, counted from 0, and how many these are. */
export function placeOf(sections: readonly SectionDto[] | undefined, { id, sectionId }: ContentReadDto) {
  const { contents = [] } = sections?.find((section) => section.id === sectionId) ?? {};
  const contentIndex = contents.findIndex((content) => content.id === id);
  return contentIndex < 0 ? undefined : { contentIndex, count: contents.length };
}

/** Puts a content at a place of its own section. */
export const moveContent = (sections: SectionDto[], contentId: number, place: number) =>
  sections.map((section) =>
    section.contents.some(({ id }) => id === contentId)
      ? { ...section, contents: moveTo(section.contents, contentId, place) }
      : section,
  );

/** Lists contents as their section orders them; what it doesn't know yet stands at the end. */
export function inSectionOrder(contents: readonly ContentReadDto[], sections: readonly SectionDto[] = []) {
  const order = sections.flatMap((section) => section.contents.map(({ id }) => id));
  const places = new Map(order.map((id, place) => [id, place]));
  const placeIn = ({ id }: ContentReadDto) => places.get(id) ?? order.length;
  return [...contents].sort((a, b) => placeIn(a) - placeIn(b));
}
