import { inBackground } from '../../../../api/failures';
import { orTell, tell } from '../../../../services/overlays/tell';
import { refreshSections, shownSection, showSection } from '../../../../services/spaces/sections';
import { StateAtoms, store } from '../../../../state';
import { SectionNotFound } from '../../../../wire/errorCodes';
import type { ContentReadDto } from '../../../../wire/records/contents';
import type { SectionDto } from '../../../../wire/records/sections';
import { sendMove } from './sendMove';

/** Puts a content at the end of another section and shows that. False when the service has not done it. */
export async function moveToSection(content: ContentReadDto, section: SectionDto) {
  if (section.id === content.sectionId) return true;
  const excuse = { [SectionNotFound.code]: 'section_gone' } as const;
  if (!(await orTell(sendMove(content, section.id), excuse, 'warning'))) {
    // Another section can only be chosen from those that are there.
    inBackground(refreshSections(content.courseId));
    return false;
  }
  // Whoever has gone on to another section meanwhile stays there.
  if (shownSection(store.get(StateAtoms.SpacesAtom.sections))?.id === content.sectionId) showSection(section.id);
  tell('F010_040_toast_section_moved', 'complete');
  return true;
}
