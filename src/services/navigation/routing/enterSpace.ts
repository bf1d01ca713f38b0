import { inBackground } from '../../../api/failures';
import { StateAtoms, store } from '../../../state';
import type { SpaceSummaryDto } from '../../../wire/records/spaces';
import { chooseInstitute } from '../../institutes/chooseInstitute';
import { tell } from '../../overlays/tell';
import { beTheLatest, setOut } from '../setOut';

const { InstitutesAtom, SpacesAtom } = StateAtoms;

/**
 * Loads the organisations anew and makes one of them the chosen one, and a space of it the open one. What is not there
 * changes no choice.
 */
export async function refreshInstitutesAndSpaces(
  instituteId: number,
  spaceId?: number,
  isStillWanted = beTheLatest(),
  askToLeave?: Place['askToLeave'],
) {
  const itsSpaces = SpacesAtom.load(instituteId);
  // Refused where the organisation is not the user's; then nobody asks for them.
  inBackground(itsSpaces);
  const institutes = await InstitutesAtom.load();
  const institute = institutes.find(({ id }) => id === instituteId);
  const spaces = institute && (await itsSpaces);
  const space = spaces?.find(({ id }) => id === spaceId);
  const isThere = institute && (space || !spaceId);
  if (isThere && isStillWanted()) await askToLeave?.();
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

/**
 * For whoever has gone on by themselves: a new space waits among the others, and so does its organisation, which may be new
 * to them. It is the chosen one for those who had none.
 */
export async function refreshHome(instituteId: number) {
  if (!store.get(InstitutesAtom.selectedInstituteAtom))
    return void (await refreshInstitutesAndSpaces(instituteId, undefined, () => true));
  await Promise.all([InstitutesAtom.refresh(), SpacesAtom.refreshSpaceList(instituteId)]);
}

export const tellNoSpace = () => tell('F010_060_toast_no_space', 'error');

export interface Place {
  spaceId: number;
  instituteId: number;
  /** Runs as soon as it is known that the place can be shown. Whoever wants to stay ends the way. */
  askToLeave?: () => Promise<void>;
  leave?: () => void;
}

/** A space that needs no request: the open one or another one of the chosen organisation. */
function knownSpace({ spaceId, instituteId }: Place) {
  const open = store.get(SpacesAtom.selectedSpace);
  const isHere = InstitutesAtom.chosenId() === instituteId;
  return isHere && open?.id === spaceId ? open : store.get(SpacesAtom.state)?.find(({ id }) => id === spaceId);
}

/**
 * Opens a space and shows something of it, in one step: what is chosen and what is seen never disagree. Without an answer
 * of the service everything stays as it is, and this fails.
 */
export async function enterSpace(
  place: Place,
  show: (space: SpaceSummaryDto) => void | Promise<void>,
  needRefresh = false,
) {
  const isStillWanted = setOut();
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
