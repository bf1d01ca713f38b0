import { inBackground } from '../../../api/failures';
import { StateAtoms, store } from '../../../state';
import type { SpaceSummaryDto } from '../../../wire/records/spaces';
import { chooseInstitute } from '../../institutes/chooseInstitute';
import { tell } from '../../overlays/tell';
import { beginNavigation } from '../beginNavigation';

const { InstitutesAtom, SpacesAtom } = StateAtoms;

/**
 * Loads the organisations and the spaces of one of them, chooses that one, and opens the space, which it gives. Where one of the
 * two is no longer there, neither is chosen.
 */
export async function refreshInstitutesAndSpaces(
  instituteId: number,
  spaceId?: number,
  isStillWanted = beginNavigation({ isAnywhere: true }),
  askToLeave?: Place['askToLeave'],
) {
  const itsSpaces = SpacesAtom.load(instituteId);
  // Refused if the organisation is not the user's, and then not needed.
  inBackground(itsSpaces);
  const institutes = await InstitutesAtom.load();
  const institute = institutes.find(({ id }) => id === instituteId);
  const spaces = institute && (await itsSpaces);
  const space = spaces?.find(({ id }) => id === spaceId);
  const isThere = institute && (space || !spaceId);
  // An invitation leads into an organisation that is not the user's yet.
  if ((isThere || !spaceId) && isStillWanted()) await askToLeave?.();
  if (!isStillWanted()) {
    inBackground(refreshHome(instituteId));
    return undefined;
  }

  if (isThere && spaces) {
    chooseInstitute(institute);
    store.set(SpacesAtom.state, spaces);
    if (space) store.set(SpacesAtom.selectedSpace, space);
  }
  store.set(InstitutesAtom.state, institutes);
  return space;
}

/** Brings a new space and its organisation into the lists at home. That one is chosen only if none was. */
export async function refreshHome(instituteId: number) {
  if (!store.get(InstitutesAtom.selectedInstituteAtom))
    return void (await refreshInstitutesAndSpaces(instituteId, undefined, () => true));
  await Promise.all([InstitutesAtom.refresh(), SpacesAtom.refreshSpaceList(instituteId)]);
}

export const tellNoSpace = () => tell('F010_060_toast_no_space', 'error');

export interface Place {
  spaceId: number;
  instituteId: number;
  /** Runs once it is known that the space can be opened. It may cancel the navigation. */
  askToLeave?: () => Promise<void>;
  /** Runs right before the space is opened. */
  leave?: () => void;
}

/** A space that can be opened without a request: the open one, or another one of the chosen organisation. */
function knownSpace({ spaceId, instituteId }: Place) {
  const open = store.get(SpacesAtom.selectedSpace);
  const isHere = InstitutesAtom.chosenId() === instituteId;
  return isHere && open?.id === spaceId ? open : store.get(SpacesAtom.state)?.find(({ id }) => id === spaceId);
}

/**
 * Opens a space and shows something of it at the same moment, so that no screen shows another space than the open one. Rejects,
 * and changes nothing, when the service can't be asked.
 */
export async function enterSpace(
  place: Place,
  show: (space: SpaceSummaryDto) => void | Promise<void>,
  needRefresh = false,
) {
  const isStillWanted = beginNavigation();
  const known = needRefresh ? undefined : knownSpace(place);
  if (known) await place.askToLeave?.();
  const space =
    known ?? (await refreshInstitutesAndSpaces(place.instituteId, place.spaceId, isStillWanted, place.askToLeave));
  if (!isStillWanted()) return;
  if (!space) return tellNoSpace();
  place.leave?.();
  store.set(SpacesAtom.selectedSpace, space);
  await show(space);
}
