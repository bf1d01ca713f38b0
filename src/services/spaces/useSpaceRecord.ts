import { ApiModule } from '../../api';
import { NoAnswer } from '../../api/failures';
import { StateAtoms, useAtomValue } from '../../state';
import { useSource } from '../loading/useSource';

const { SpacesAtom } = StateAtoms;

async function load(spaceId: number) {
  const record = await ApiModule.Space.GET_space_detail_info(spaceId);
  // A refusal comes as an answer too.
  if (!('id' in record)) throw new NoAnswer(`No record of space ${spaceId}`);
  return record;
}

/** The full record of the open space. What the shared atom still holds of another space counts as not there. */
export function useSpaceRecord() {
  const spaceId = useAtomValue(SpacesAtom.selectedSpace)?.id ?? 0;
  const record = useSource({
    of: spaceId ? [spaceId] : null,
    load: () => load(spaceId),
    into: SpacesAtom.selectedSpaceInfo,
  });
  if (record.is !== 'there' || record.data.id === spaceId) return record;
  const { data: _, error, ...rest } = record;
  return error ? { ...rest, is: 'failed' as const, error } : { ...rest, is: 'loading' as const };
}
