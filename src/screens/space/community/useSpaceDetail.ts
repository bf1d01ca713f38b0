import { useBackgroundSource } from '../../../services/loading/useSource';
import { loadSpaceRecord } from '../../../services/spaces/useSpaceRecord';
import { StateAtoms } from '../../../state';

/** Loads the full record of a space, with its tags. */
export const useSpaceDetail = (spaceId: number) =>
  useBackgroundSource({
    of: [spaceId],
    load: () => loadSpaceRecord(spaceId),
    into: StateAtoms.SpacesAtom.selectedSpaceInfo,
  });
