import { ApiModule } from '../../../api';
import { NoAnswer } from '../../../api/failures';
import { beginNavigation } from '../../../services/navigation/beginNavigation';
import { orTell } from '../../../services/overlays/tell';
import { amend, StateAtoms } from '../../../state';
import type { SpaceInvitationItem } from '../../../wire/records/spaceInvitations';
import { askDecline, sendDecline } from '../invitations/answers';
import { openInstitute } from './openInstitute';

const { InstitutesAtom } = StateAtoms;

export async function decline(invitation: SpaceInvitationItem) {
  if (!(await askDecline())) return;
  const keepOthers = (and: SpaceInvitationItem[] = []) =>
    amend(InstitutesAtom.invitedSpacesAtom, (invited) => ({
      ...invited,
      otherInstitute: [...and, ...invited.otherInstitute.filter(({ id }) => id !== invitation.id)],
    }));
  keepOthers();
  if (!(await orTell(sendDecline(invitation.id)))) keepOthers([invitation]);
}

/**
 * Makes the user a member of the organisation that invites, and shows it unless they have gone on by themselves; the
 * invitation itself waits there.
 */
async function join({ institute }: SpaceInvitationItem) {
  const isStillWanted = beginNavigation();
  const refusal = await ApiModule.Institute.POST_institute_member(institute.id).then(
    () => undefined,
    (error: unknown) => error,
  );
  // Whoever is refused may be a member already, and never have heard of it.
  const joined = (await InstitutesAtom.refresh()).find(({ id }) => id === institute.id);
  if (!joined) throw refusal ?? new NoAnswer('The organisation joined is not among the own ones');
  if (isStillWanted()) openInstitute(joined);
}

export const lookAround = (invitation: SpaceInvitationItem) => orTell(join(invitation));
