import { ApiModule } from '../../../../api';
import { orDone } from '../../../../api/failures';
import { sendOnce } from '../../../../services/loading/sendOnce';
import { useSource } from '../../../../services/loading/useSource';
import { inTurn, moveTo } from '../../../../services/moveTo';
import { ask } from '../../../../services/overlays/ask';
import { leaveToOthers, orTell, tell } from '../../../../services/overlays/tell';
import { sectionsOf } from '../../../../services/spaces/sections';
import { StateAtoms, store, useAtomValue } from '../../../../state';
import type { SectionDto } from '../../../../wire/records/sections';
import type { SpaceSummaryDto } from '../../../../wire/records/spaces';
import { mayDelete } from './mayDelete';

const { SpacesAtom } = StateAtoms;
const { Section } = ApiModule;

/** Here and for the tab. What comes late only takes the place of `before`: somebody may have chosen another one since. */
const choose = (selectedSectionId: number | null, before?: number | null) =>
  store.set(SpacesAtom.sections, (all) =>
    before === undefined || before === all.selectedSectionId ? { ...all, selectedSectionId } : all,
  );

/** A section goes with its contents, but with none that others have put into it since it was shown. */
async function deleteAsShown(spaceId: number, { id, contents }: SectionDto) {
  const shown = new Set(contents.map((content) => content.id));
  const { data: latest } = await Section.GET_section_list({ spaceId });
  if (latest.some((section) => section.id === id && section.contents.some((one) => !shown.has(one.id))))
    leaveToOthers();
  await orDone(Section.DELETE_section(id));
}

/** The sections of a space as this screen shows them, the chosen one, and what can be done with them. */
export function useSectionChanges({ id: spaceId, isAdmin }: SpaceSummaryDto) {
  const sections = useSource(sectionsOf(spaceId));
  const { selectedSectionId: selectedId } = useAtomValue(SpacesAtom.sections);
  const list = sections.data ?? [];

  const create = (title: string) => {
    const known = new Set(list.map(({ id }) => id));
    const isIt = (section: SectionDto) => section.title === title && !known.has(section.id);
    return sendOnce(
      ['section', spaceId, title],
      async () => (await Section.POST_section({ title, spaceId })).data.id,
      async () => (await Section.GET_section_list({ spaceId })).data.find(isIt)?.id ?? null,
    );
  };

  return {
    sections,
    list,
    selectedId,
    select: (id: number) => {
      choose(id);
      tell('toast_message_select_section', 'complete');
    },

    add: async (title: string) => {
      const added = create(title);
      if (!(await orTell(added))) {
        // It may be there, though nobody heard of it.
        void sections.reload();
        return false;
      }
      tell('toast_message_add_new_section', 'complete');
      const section: SectionDto = { id: await added, title, contents: [] };
      choose(section.id, selectedId);
      sections.amend((all) => (all.some(({ id }) => id === section.id) ? all : [...all, section]));
      return true;
    },

    rename: async (id: number, title: string) => {
      const renamed = sections.change({
        about: `title of ${id}`,
        to: title,
        show: (all) => all.map((section) => (section.id === id ? { ...section, title } : section)),
        send: () => Section.PATCH_section(id, { title }),
      });
      const isRenamed = await orTell(renamed);
      if (isRenamed) tell('toast_message_complete_rename', 'complete');
      // Somebody else may have deleted it.
      else void sections.reload();
      return isRenamed;
    },

    move: async (id: number, index: number) => {
      const moved = sections.change({
        about: `place of ${id}`,
        to: index,
        show: (all) => moveTo(all, id, index),
        send: () => inTurn(() => Section.POST_trans_section_index(id, { index })),
      });
      const isMoved = await orTell(moved);
      void sections.reload();
      if (isMoved) choose(id, selectedId);
      return isMoved;
    },

    remove: async (section: SectionDto) => {
      const { id } = section;
      if (!isAdmin && !(await mayDelete(id))) return;
      const isWanted = await ask({
        title: 'dialog_title_delete_section',
        text: 'dialog_content_delete_section',
        action: 'Word_Delete',
        isDanger: true,
      });
      if (!isWanted) return;
      const place = list.findIndex((one) => one.id === id);
      const removed = sections.change({
        about: `section ${id}`,
        to: 'gone',
        show: (all) => all.filter((one) => one.id !== id),
        send: () => deleteAsShown(spaceId, section),
      });
      if (!(await orTell(removed))) return;
      tell('toast_message_complete_delete_section', 'complete');
      choose((list[place + 1] ?? list[place - 1])?.id ?? null, id);
    },
  };
}
