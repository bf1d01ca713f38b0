import { ApiModule } from '../../../api';
import { useBackgroundSource } from '../../../services/loading/useSource';
import { RouteManager } from '../../../services/navigation/RouteManager';
import { StateAtoms, store } from '../../../state';
import type { ContentNavigationDto } from '../../../wire/records/contentDetails';
import type { SpaceSummaryDto } from '../../../wire/records/spaces';

const { InstitutesAtom, ScreenAtom } = StateAtoms;

/** The contents before and after one, under the filter with which the list of contents was left. */
export function useNeighbours(space: SpaceSummaryDto, contentId: number) {
  const { is, data } = useBackgroundSource<ContentNavigationDto>({
    of: [space.id, contentId],
    load: async () => {
      const { type, status, inProgress } = store.get(ScreenAtom.contentsFilterAtom) ?? {};
      const query = { type, status, inProgress };
      return (await ApiModule.Content.GET_content_detail_naviagtions(space.id, contentId, query)).data.data;
    },
  });

  const way = (direction: 'prev' | 'next') => {
    const cursor = direction === 'prev' ? data?.prevCursor : data?.nextCursor;
    if (!cursor) return undefined;
    return () => {
      store.set(ScreenAtom.navigationGestureDirectionAtom, direction);
      const instituteId = store.get(InstitutesAtom.selectedInstituteAtom)?.selectedInstitute.id ?? 0;
      void RouteManager.routeContent({
        spaceId: space.id,
        instituteId,
        lectureType: cursor.contentType,
        currentCursor: cursor.id,
        chatCount: data?.totalCount,
        isContentItemFlow: true,
        onPressContentButtonDirection: direction,
      });
    };
  };
  return {
    previous: way('prev'),
    next: way('next'),
    /** How many comments to expect; none where the neighbours can't be loaded, as the thread comes all the same. */
    count: is === 'loading' ? undefined : (data?.totalCount ?? 0),
  };
}
