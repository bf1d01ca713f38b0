import { atom } from 'jotai';
import { useEffect, type SetStateAction } from 'react';

import { ApiModule } from '../../api';
import { StateAtoms, store, upToDate, useAtomValue } from '../../state';
import type { SpaceSections } from '../../state/SpacesAtom';
import type { SectionDto } from '../../wire/records/sections';
import { useBackgroundSource, type Wanted } from '../loading/useSource';

const { SpacesAtom } = StateAtoms;

/** `SpacesAtom.sections` without the chosen one, as an atom that a source can load into. */
const sectionList = atom(
  (get) => get(SpacesAtom.sections).sections,
  (_, set, next: SetStateAction<SectionDto[] | null>) =>
    set(SpacesAtom.sections, (all) => ({
      ...all,
      sections: typeof next === 'function' ? next(all.sections) : next,
    })),
);

/** What to load for the sections of the open space. While none is chosen, the first one is. */
export const sectionsOf = (spaceId: number | undefined): Wanted<SectionDto[]> => ({
  of: spaceId ? [spaceId] : null,
  load: async (signal) => (await ApiModule.Section.GET_section_list({ spaceId: spaceId ?? 0 }, { signal })).data,
  into: sectionList,
  onAnswer: ([first]) =>
    store.set(SpacesAtom.sections, (all) =>
      all.selectedSectionId === null && first ? { ...all, selectedSectionId: first.id } : all,
    ),
});

/** The section that the coursework tab shows: the first one where the chosen one is gone. */
export const shownSection = ({ sections, selectedSectionId }: SpaceSections) =>
  sections?.find(({ id }) => id === selectedSectionId) ?? sections?.[0];

/** Chooses a section in the coursework tab, and has it load its list again. */
export function showSection(selectedSectionId: number) {
  const { sections } = store.get(SpacesAtom.sections);
  store.set(SpacesAtom.sections, { selectedSectionId: 0, sections });
  store.set(SpacesAtom.sections, { selectedSectionId, sections });
}

/** Loads the sections again, for all screens that show them. */
export async function refreshSections(spaceId: number) {
  const sections = await upToDate(
    sectionList,
    async () => (await ApiModule.Section.GET_section_list({ spaceId })).data,
  );
  if (store.get(SpacesAtom.selectedSpace)?.id === spaceId)
    store.set(SpacesAtom.sections, (all) => ({ ...all, sections }));
}

const forgetSections = () => store.set(SpacesAtom.sections, { selectedSectionId: null, sections: null });

/** Keeps the sections of the open space at hand for as long as its tabs stand. */
export function useSections() {
  const spaceId = useAtomValue(SpacesAtom.selectedSpace)?.id;
  useBackgroundSource(sectionsOf(spaceId));

  // A link may open another space under the same tabs. Nobody may ask for the old one's section meanwhile, so the choice
  // goes in the same step, not with the next drawing.
  useEffect(() => {
    let open = store.get(SpacesAtom.selectedSpace)?.id;
    const stop = store.sub(SpacesAtom.selectedSpace, () => {
      const next = store.get(SpacesAtom.selectedSpace)?.id;
      if (next !== open) forgetSections();
      open = next;
    });
    return () => {
      stop();
      forgetSections();
    };
  }, []);
}
