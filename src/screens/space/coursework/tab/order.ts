import { moveTo } from '../../../../services/moveTo';
import type { ContentReadDto } from '../../../../wire/records/contents';
import type { SectionDto } from '../../../../wire/records/sections';

/** Both counted from 0, among all contents of the section. */
export interface Place {
  sectionIndex: number;
  contentIndex: number;
}

/** Where a content stands, and how many stand in its section. */
export function placeOf(sections: readonly SectionDto[] | undefined, { id, sectionId }: ContentReadDto) {
  const sectionIndex = sections?.findIndex((section) => section.id === sectionId) ?? -1;
  const { contents = [] } = sections?.[sectionIndex] ?? {};
  const contentIndex = contents.findIndex((content) => content.id === id);
  return contentIndex < 0 ? undefined : { sectionIndex, contentIndex, count: contents.length };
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
