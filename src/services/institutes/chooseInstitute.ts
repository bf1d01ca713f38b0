import { StateAtoms, store } from '../../state';
import type { InvitedSpaces } from '../../state/InstitutesAtom';
import type { InstituteSummaryItemDto } from '../../wire/records/institutes';

const { InstitutesAtom, SpacesAtom, UserAtom } = StateAtoms;

function sortAnew({ selectedInstitute, otherInstitute }: InvitedSpaces, chosen: number): InvitedSpaces {
  const all = [...selectedInstitute, ...otherInstitute];
  return {
    selectedInstitute: all.filter(({ institute }) => institute.id === chosen),
    otherInstitute: all.filter(({ institute }) => institute.id !== chosen),
  };
}

/** Makes an organisation the chosen one, also once more. Nothing of the one before it shows under its name. */
export function chooseInstitute(institute: InstituteSummaryItemDto) {
  if (store.get(InstitutesAtom.selectedInstituteAtom)?.selectedInstitute.id !== institute.id) {
    store.set(SpacesAtom.state, null);
    store.set(UserAtom.instituteProfile, null);
    store.set(InstitutesAtom.invitedSpacesAtom, (invited) => invited && sortAnew(invited, institute.id));
  }
  store.set(InstitutesAtom.selectedInstituteAtom, { plan: institute.plan, selectedInstitute: institute });
}
