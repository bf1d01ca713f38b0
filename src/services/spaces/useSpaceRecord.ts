import { ApiModule } from '../../api';
import { ApiError } from '../../api/failures';
import { StateAtoms, useAtomValue } from '../../state';
import type { SpaceDetailDto } from '../../wire/records/spaces';
import { useBackgroundSource, useSource, type Wanted } from '../loading/useSource';

const { SpacesAtom } = StateAtoms;

/** Here a refusal comes as an answer too; it never takes the record's place. */
export async function loadSpaceRecord(spaceId: number) {
  const answer = await ApiModule.Space.GET_space_detail_info(spaceId);
  if (!('id' in answer)) throw new ApiError({ status: 400, data: answer });
  return answer;
}

const recordOf = (spaceId: number): Wanted<SpaceDetailDto> => ({
  of: spaceId ? [spaceId] : null,
  load: () => loadSpaceRecord(spaceId),
  into: SpacesAtom.selectedSpaceInfo,
});

/** The full record of the open space. What the shared atom still holds of another space counts as not there. */
export function useSpaceRecord() {
  const spaceId = useAtomValue(SpacesAtom.selectedSpace)?.id ?? 0;
  const record = useSource(recordOf(spaceId));
  if (record.is !== 'there' || record.data.id === spaceId) return record;
  const { data: _, error, ...rest } = record;
  return error ? { ...rest, is: 'failed' as const, error } : { ...rest, is: 'loading' as const };
}

/** Loads the record for those who read the shared atom, such as the tags of the community. */
export const useBackgroundSpaceRecord = (spaceId: number) => void useBackgroundSource(recordOf(spaceId));
