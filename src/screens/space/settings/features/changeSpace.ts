import { inBackground } from '../../../../api/failures';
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
  put(change);
  const isDone = await orTell(SpacesAtom.patchSpaceInfo(space.id, change));
  if (isDone) {
    // The space may have been loaded in between, as it was before.
    put(change);
  } else {
    put(space);
    // What got no answer may have been changed all the same.
    inBackground(findSpace(space.id).then((found) => found && put(found)));
  }
  return isDone;
}
