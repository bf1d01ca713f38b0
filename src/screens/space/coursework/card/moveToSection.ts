import { orTell, tell } from '../../../../services/overlays/tell';
import { showSection } from '../../../../services/spaces/sections';
import type { ContentReadDto } from '../../../../wire/records/contents';
import type { SectionDto } from '../../../../wire/records/sections';
import { sendMove } from './sendMove';

/** Puts a content at the end of another section and shows that. False when the service has not done it. */
export async function moveToSection(content: ContentReadDto, section: SectionDto) {
  if (section.id === content.sectionId) return true;
  if (!(await orTell(sendMove(content, section.id)))) return false;
  showSection(section.id);
  tell('F010_040_toast_section_moved', 'complete');
  return true;
}
