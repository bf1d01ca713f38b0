import { inBackground } from '../../api/failures';
import { amend, StateAtoms, store } from '../../state';
import type { SpaceSummaryDto } from '../../wire/records/spaces';
import { RouteManager } from '../arrivals/RouteManager';
import { restartAfresh } from '../institutes/lastHome';
import { popToTop } from '../navigation/QuorvelNavigationModule';

const { InstitutesAtom, SpacesAtom } = StateAtoms;

/** Leads people home from a space that is no longer theirs, or to another organisation if they have no other space here. */
export async function moveOn(spaceId: number) {
  const chosen = InstitutesAtom.chosenId();
  const isOther = ({ id }: SpaceSummaryDto) => id !== spaceId;
  if (!store.get(SpacesAtom.state)?.some(isOther)) {
    const elsewhere = store.get(InstitutesAtom.state)?.find(({ id }) => id !== chosen);
    // The start finds the way for somebody without a space.
    if (!elsewhere) return restartAfresh();
    inBackground(RouteManager.refreshInstitutesAndSpaces(elsewhere.id));
  } else if (chosen) inBackground(RouteManager.refreshHome(chosen));
  // What follows may fail, but the space is gone.
  amend(SpacesAtom.state, (spaces) => spaces.filter(isOther));
  // By now they may be in another space.
  if (store.get(SpacesAtom.selectedSpace)?.id === spaceId) popToTop();
}
