import { orDone } from '../../../../api/failures';
import { orTell } from '../../../../services/overlays/tell';
import { findSpace } from '../../../../services/spaces/findSpace';
import { StateAtoms, store } from '../../../../state';
import type { SpaceSummaryDto } from '../../../../wire/records/spaces';

const { SpacesAtom } = StateAtoms;

type Settings = Pick<SpaceSummaryDto, 'isActive' | 'isCourseworkActive' | 'isCocreateActive'>;

/** Shows a change of the open space at once. When the service refuses it, that is said and what was there is back. */
export async function changeSpace(space: SpaceSummaryDto, change: Partial<Settings>) {
  const put = (next: Partial<SpaceSummaryDto>) =>
    store.set(SpacesAtom.selectedSpace, (open) => (open?.id === space.id ? { ...open, ...next } : open));
  const isThere = async () => {
    const found = await findSpace(space.id);
    return JSON.stringify({ ...found, ...change }) === JSON.stringify(found);
  };
  put(change);
  const isDone = await orTell(orDone(SpacesAtom.patchSpaceInfo(space.id, change), isThere));
  // The space may have been loaded in between, as it was before.
  put(isDone ? change : space);
  return isDone;
}
