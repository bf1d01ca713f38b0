import { ApiModule } from '../../../../api';
import { ApiError } from '../../../../api/failures';
import { inTurn } from '../../../../services/moveTo';
import { leaveToOthers } from '../../../../services/overlays/tell';
import { SectionNotFound } from '../../../../wire/errorCodes';
import type { ContentReadDto } from '../../../../wire/records/contents';

/**
 * Has the service put a content at a place of a section, or at its end. The service counts the sections, and somebody else
 * may have moved or deleted some since they were loaded: the content would land in another one.
 */
export const sendMove = (content: ContentReadDto, sectionId: number, place?: number) =>
  inTurn(() => send(content, sectionId, place));

async function send({ id, courseId }: ContentReadDto, sectionId: number, place?: number) {
  const { data: sections } = await ApiModule.Section.GET_section_list({ spaceId: courseId });
  const sectionIndex = sections.findIndex((section) => section.id === sectionId);
  const section = sections[sectionIndex];
  if (!section) throw new ApiError({ status: 404, data: SectionNotFound });
  // A place in its own section, from which somebody else has taken it: it would come back.
  if (place !== undefined && !section.contents.some((content) => content.id === id)) leaveToOthers();
  const contentIndex = place ?? section.contents.length;
  await ApiModule.Content.POST_content_translation(id, { sectionIndex, contentIndex });
}
