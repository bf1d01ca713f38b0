import { StateAtoms, store } from '../../state';
import { sortInvitations } from '../../state/InstitutesAtom';
import type { InstituteSummaryItemDto } from '../../wire/records/institutes';

const { InstitutesAtom, SpacesAtom, UserAtom } = StateAtoms;

/** Makes an organisation the chosen one, also once more. Nothing of the one before it shows under its name. */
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
