import { useEffect, useState } from 'react';

import { ApiModule } from '../../../../api';
import { useSource } from '../../../../services/loading/useSource';
import { contentList, lastSaved } from '../../../../services/spaces/contentList';
import { sectionsOf, shownSection } from '../../../../services/spaces/sections';
import { StateAtoms, store } from '../../../../state';
import type { ContentReadDto } from '../../../../wire/records/contents';
import { sendMove } from '../card/sendMove';
import { noFilter, type Filter } from './filters';
import { inSectionOrder, moveContent, placeOf } from './order';

const { ScreenAtom, SpacesAtom } = StateAtoms;

/** A section's further contents are not listed. */
const MOST = 100;

const chosenSection = () => store.get(SpacesAtom.sections).selectedSectionId;

const allOf = (id: number | null) => ({ section: { id }, filter: noFilter });

/** What the list is to show. Another object, also with the same in it, has it loaded anew. */
function useWanted() {
  const [wanted, setWanted] = useState(() => allOf(chosenSection()));
  useEffect(() => {
    let last = chosenSection();
    setWanted((before) => (before.section.id === last ? before : allOf(last)));
    // Not by drawings: who wants a section loaded anew writes 0 and its id in one turn, and no drawing sees both.
    return store.sub(SpacesAtom.sections, () => {
      const id = chosenSection();
      if (id !== last && id !== 0) setWanted(allOf(id));
      last = id;
    });
  }, []);
  return {
    ...wanted,
    wanted,
    choose: (filter: Filter) => setWanted(({ section }) => ({ section, filter })),
    /** Everything anew, without a filter. */
    refresh: () => setWanted(({ section }) => allOf(section.id)),
  };
}

/** The contents of the chosen section, and what can be done with their order. */
export function useCoursework(spaceId: number) {
  const { section, filter, wanted, choose, refresh } = useWanted();

  const sections = useSource({ ...sectionsOf(spaceId), anew: section });
  // Somebody else may have deleted the chosen section.
  const listed =
    section.id && sections.data ? shownSection({ selectedSectionId: section.id, sections: sections.data }) : section;
  const sectionId = listed?.id ?? null;
  const shown = JSON.stringify([sectionId, filter]);
  const contents = useSource({
    of: sectionId ? [spaceId, shown] : null,
    anew: wanted,
    load: async (signal) => {
      const query = { ...filter, sectionId: sectionId ?? 0 };
      // Who opens a content goes on to its neighbours under the same filter.
      store.set(ScreenAtom.contentsFilterAtom, query);
      const { data } = await ApiModule.Content.GET_content_list({ ...query, order: 'ASC', take: MOST }, { signal });
      return data.contents;
    },
    into: contentList,
  });
  const { reload: reloadContents } = contents;
  useEffect(() => store.sub(lastSaved, () => void reloadContents()), [reloadContents]);
  // Without a section there is nothing to list, but it may be on its way.
  const { is, reload, pull } = sectionId ? contents : sections;

  return {
    filter,
    choose,
    /** Another section or filter begins at the top of the list. */
    shown,
    list: {
      is,
      reload,
      pull: {
        refreshing: pull.refreshing,
        onRefresh: () => {
          if (filter !== noFilter) return refresh();
          pull.onRefresh();
          if (sectionId) void sections.reload();
        },
      },
    },
    rows: inSectionOrder(contents.data ?? [], sections.data),
    delegate: {
      refreshContent: refresh,
      reload: () => {
        void contents.reload();
        void sections.reload();
      },
      placeOf: (content: ContentReadDto) => placeOf(sections.data, content),
      moveContent: (content: ContentReadDto, place: number) =>
        sections.change({
          about: `place of ${content.id}`,
          to: place,
          show: (all) => moveContent(all, content.id, place),
          send: () => sendMove(content, content.sectionId, place),
        }),
    },
  };
}

export type CourseworkDelegate = ReturnType<typeof useCoursework>['delegate'];
