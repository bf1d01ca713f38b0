import { ApiModule } from '../../../../api';
import { orTell, tell } from '../../../../services/overlays/tell';
import { showSection } from '../../../../services/spaces/sections';
import { StateAtoms, store } from '../../../../state';
import type { ContentReadDto } from '../../../../wire/records/contents';
import type { SectionDto } from '../../../../wire/records/sections';

/** Puts a content at the end of another section and shows that. False when the service has not done it. */
export async function moveToSection({ id, sectionId }: ContentReadDto, section: SectionDto) {
  if (section.id === sectionId) return true;
  const { sections } = store.get(StateAtoms.SpacesAtom.sections);
  const place = {
    sectionIndex: sections?.findIndex((one) => one.id === section.id) ?? 0,
    contentIndex: section.contents.length,
  };
  if (!(await orTell(ApiModule.Section.POST_trans_contents_index(id, place)))) return false;
  showSection(section.id);
  tell('F010_040_toast_section_moved', 'complete');
  return true;
}
