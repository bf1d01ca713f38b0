import { ApiModule } from '../../../api';
import { ApiError } from '../../../api/failures';
import { useBackgroundSource } from '../../../services/loading/useSource';
import { StateAtoms } from '../../../state';

/** Loads the full record of a space, with its tags. A refusal never takes its place. */
export const useSpaceDetail = (spaceId: number) =>
  useBackgroundSource({
    of: [spaceId],
    load: async () => {
      const answer = await ApiModule.Space.GET_space_detail_info(spaceId);
      if (!('id' in answer)) throw new ApiError({ status: 400, data: answer });
      return answer;
    },
    into: StateAtoms.SpacesAtom.selectedSpaceInfo,
  });
