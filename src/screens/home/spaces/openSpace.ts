import { navigate, popToTop } from '../../../services/navigation/QuorvelNavigationModule';
import { mayLeave } from '../../../services/unfinished';
import { amend, StateAtoms, store } from '../../../state';
import type { SpaceSummaryDto } from '../../../wire/records/spaces';

const { SpacesAtom } = StateAtoms;

/** Opens a space in place of the one that is open, where somebody may be writing. What was new in it no longer is. */
export async function openSpace(space: SpaceSummaryDto) {
  if (!(await mayLeave())) return;
  // Another list would have everything that hangs on it loaded anew.
  if (space.hasNotiBadge)
    amend(SpacesAtom.state, (spaces) =>
      spaces.map((one) => (one.id === space.id ? { ...one, hasNotiBadge: false } : one)),
    );
  popToTop();
  store.set(SpacesAtom.selectedSpace, space);
  navigate('LocalNavigationBar');
}
