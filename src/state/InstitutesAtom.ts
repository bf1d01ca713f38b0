import { ApiModule } from '../api';
import type { InstitutePlan } from '../wire/organisations';
import type { InstituteSummaryItemDto } from '../wire/records/institutes';
import type { SpaceInvitationItem } from '../wire/records/spaceInvitations';
import { keyedAtom } from './keyedAtom';
import { upToDate } from './loaded';
import { reuse } from './reuse';
import { store } from './store';

export interface SelectedInstitute {
  plan: InstitutePlan;
  selectedInstitute: InstituteSummaryItemDto;
}

export interface InvitedSpaces {
  /** Invitations into the chosen organisation. */
  selectedInstitute: SpaceInvitationItem[];
  otherInstitute: SpaceInvitationItem[];
}

/** By whether they invite into the chosen organisation. */
export const sortInvitations = (all: readonly SpaceInvitationItem[], chosen: number | undefined): InvitedSpaces => ({
  selectedInstitute: all.filter(({ institute }) => institute.id === chosen),
  otherInstitute: all.filter(({ institute }) => institute.id !== chosen),
});

export const someOrNone = (invited: InvitedSpaces) =>
  invited.selectedInstitute.length + invited.otherInstitute.length > 0 ? invited : null;

export const InstitutesAtom = {
  /** The organisations of the signed-in user. */
  state: keyedAtom<InstituteSummaryItemDto[] | null>('institutesAtom', null),
  selectedInstituteAtom: keyedAtom<SelectedInstitute | null>('selectedInstitute', null),
  invitedSpacesAtom: keyedAtom<InvitedSpaces | null>('invitedSpacesAtom', null),

  chosenId: (): number | undefined => store.get(InstitutesAtom.selectedInstituteAtom)?.selectedInstitute.id,

  load: () => upToDate(InstitutesAtom.state, async () => (await ApiModule.Institute.GET_institutes_summary()).data),

  /** Loads the organisations again, for somebody who may have joined one. */
  async refresh() {
    const all = await InstitutesAtom.load();
    store.set(InstitutesAtom.state, (old) => reuse(old, all));
    return all;
  },
};
