import { ApiModule } from '../../../api';
import { t, type TextKey } from '../../../i18n';
import { StateAtoms, store } from '../../../state';
import type { SpaceSummaryDto } from '../../../wire/records/spaces';
import { chooseInstitute } from '../../chooseInstitute';
import { RootViewManager } from '../../overlays/RootViewManager';

const { InstitutesAtom, SpacesAtom } = StateAtoms;

let latest = 0;

/** Begins a way to somewhere. Once a newer one has begun, the older one neither writes nor navigates any more. */
export function setOut() {
  const mine = ++latest;
  return () => mine === latest;
}

/**
 * Loads the organisations anew and makes one of them the chosen one, and a space of it the open one. What is not there
 * changes no choice.
 */
export async function refreshInstitutesAndSpaces(instituteId: number, spaceId?: number, isLatest = setOut()) {
  const itsSpaces = ApiModule.Institute.GET_institutes_spaces(instituteId);
  // Refused where the organisation is not the user's; then nobody asks for them.
  itsSpaces.catch(() => {});
  const { data: institutes } = await ApiModule.Institute.GET_institutes_summary();
  const institute = institutes.find(({ id }) => id === instituteId);
  const spaces = institute && (await itsSpaces).data;
  if (!isLatest()) return undefined;

  const space = spaces?.find(({ id }) => id === spaceId);
  if (institute && spaces && (space || !spaceId)) {
    chooseInstitute(institute);
    store.set(SpacesAtom.state, spaces);
    if (space) store.set(SpacesAtom.selectedSpace, space);
  }
  store.set(InstitutesAtom.state, institutes);
  return space;
}

export function refuse(message: TextKey = 'F010_060_toast_no_space') {
  RootViewManager.showToastAlert({ type: 'error', message: t(message), target: 'bottomTab' });
}

export interface Place {
  spaceId: number;
  instituteId: number;
}

/** A space that needs no request: the open one or another one of the chosen organisation. */
function knownSpace({ spaceId, instituteId }: Place) {
  const open = store.get(SpacesAtom.selectedSpace);
  const isHere = store.get(InstitutesAtom.selectedInstituteAtom)?.selectedInstitute.id === instituteId;
  return isHere && open?.id === spaceId ? open : store.get(SpacesAtom.state)?.find(({ id }) => id === spaceId);
}

/**
 * Opens a space and shows something of it, in one step: what is chosen and what is seen never disagree. Without an answer
 * of the service everything stays as it is.
 */
export async function enterSpace(place: Place, show: (space: SpaceSummaryDto) => void, needRefresh = false) {
  const isLatest = setOut();
  const known = needRefresh ? undefined : knownSpace(place);
  const refresh = () => refreshInstitutesAndSpaces(place.instituteId, place.spaceId, isLatest).catch(() => null);
  const space = known ?? (await refresh());
  if (space === null || !isLatest()) return;
  if (!space) return refuse();
  store.set(SpacesAtom.selectedSpace, space);
  show(space);
}
