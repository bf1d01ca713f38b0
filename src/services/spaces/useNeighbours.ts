import { useEffect } from 'react';

import { ApiModule } from '../../api';
import { inBackground } from '../../api/failures';
import { StateAtoms, store, useAtomValue } from '../../state';
import type { ContentNavigationDto } from '../../wire/records/contentDetails';
import { useBackgroundSource } from '../loading/useSource';
import { routeContent } from '../navigation/routing/inSpace';
import { orTell, tell } from '../overlays/tell';
import { refreshSections } from './sections';
import { whyNotOpen } from './whyNotOpen';

const { InstitutesAtom, ScreenAtom, SpacesAtom } = StateAtoms;

/** How many screens lead to their neighbours: while one takes the place of another there are two. */
let screens = 0;

/** Once the last of them has closed, other screens come from the right again. */
function useDirection() {
  useEffect(() => {
    screens += 1;
    return () => {
      screens -= 1;
      if (screens === 0) store.set(ScreenAtom.navigationGestureDirectionAtom, null);
    };
  }, []);
}

/** The contents before and after this one, in the coursework list as it was filtered last. */
export function useNeighbours(contentId: number | undefined) {
  const space = useAtomValue(SpacesAtom.selectedSpace);
  const { is, data: neighbours } = useBackgroundSource<ContentNavigationDto>({
    of: space && contentId !== undefined ? [space.id, contentId] : null,
    load: async (signal) => {
      const { type, status, inProgress } = store.get(ScreenAtom.contentsFilterAtom) ?? {};
      const query = { type, status, inProgress };
      const { GET_content_detail_naviagtions: ask } = ApiModule.Content;
      return (await ask(space?.id ?? 0, contentId ?? 0, query, { signal })).data.data;
    },
  });
  useDirection();

  const go = (direction: 'prev' | 'next') => {
    const cursor = neighbours?.[`${direction}Cursor`];
    const instituteId = InstitutesAtom.chosenId();
    if (!space || !instituteId || !cursor) return;
    const listed = store.get(SpacesAtom.sections).sections?.flatMap(({ contents }) => contents);
    const neighbour = listed?.find(({ id }) => id === cursor.id);
    const refusal = neighbour && whyNotOpen(neighbour);
    if (refusal) {
      // The list may be old.
      inBackground(refreshSections(space.id));
      return tell(refusal, 'warning');
    }
    store.set(ScreenAtom.navigationGestureDirectionAtom, direction);
    const target = {
      spaceId: space.id,
      instituteId,
      lectureType: cursor.contentType,
      currentCursor: cursor.id,
      chatCount: neighbours?.totalCount,
      isContentItemFlow: true,
      onPressContentButtonDirection: direction,
    };
    void orTell(routeContent(target));
  };
  return { neighbours, isLoading: is === 'loading', go };
}
