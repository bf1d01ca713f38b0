import { StateAtoms, store } from '../../state';
import { sortInvitations } from '../../state/InstitutesAtom';
import type { InstituteSummaryItemDto } from '../../wire/records/institutes';

const { InstitutesAtom, SpacesAtom, UserAtom } = StateAtoms;

/** Chooses an organisation, and forgets the data of the one that was chosen before. */
export function chooseInstitute(institute: InstituteSummaryItemDto) {
  if (InstitutesAtom.chosenId() !== institute.id) {
    store.set(SpacesAtom.state, null);
    store.set(UserAtom.instituteProfile, null);
    store.set(
      InstitutesAtom.invitedSpacesAtom,
      (invited) => invited && sortInvitations([...invited.selectedInstitute, ...invited.otherInstitute], institute.id),
    );
  }
  store.set(InstitutesAtom.selectedInstituteAtom, { plan: institute.plan, selectedInstitute: institute });
}
