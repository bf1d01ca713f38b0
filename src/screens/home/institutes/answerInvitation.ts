import { ApiModule } from '../../../api';
import { NoAnswer, refusalOf } from '../../../api/failures';
import { ask } from '../../../services/overlays/ask';
import { orTell } from '../../../services/overlays/tell';
import { StateAtoms, store } from '../../../state';
import type { SpaceInvitationItem } from '../../../wire/records/spaceInvitations';
import { openInstitute } from './openInstitute';

const { InstitutesAtom } = StateAtoms;

/** One of which the service no longer knows has been answered before. */
async function sendDecline(id: number) {
  await ApiModule.Space.POST_invitation_decline(id).catch((error: unknown) => {
    if (refusalOf(error)?.status !== 404) throw error;
  });
}

export async function decline(invitation: SpaceInvitationItem) {
  const isWanted = await ask({
    title: 'dialog_title_decline_invitation',
    text: 'dialog_content_decline_invitation',
    action: 'dialog_button_1_decline_invitation',
    isDanger: true,
  });
  if (!isWanted) return;
  const keepOthers = (and: SpaceInvitationItem[] = []) =>
    store.set(
      InstitutesAtom.invitedSpacesAtom,
      (invited) =>
        invited && {
          ...invited,
          otherInstitute: [...and, ...invited.otherInstitute.filter(({ id }) => id !== invitation.id)],
        },
    );
  keepOthers();
  if (!(await orTell(sendDecline(invitation.id)))) keepOthers([invitation]);
}

/** Makes the user a member of the organisation that invites, and shows it; the invitation itself waits there. */
async function join({ institute }: SpaceInvitationItem) {
  await ApiModule.Institute.POST_institute_member(institute.id);
  const { data } = await ApiModule.Institute.GET_institutes_summary();
  const joined = data.find(({ id }) => id === institute.id);
  if (!joined) throw new NoAnswer('The organisation joined is not among the own ones');
  store.set(InstitutesAtom.state, data);
  openInstitute(joined);
}

export const lookAround = (invitation: SpaceInvitationItem) => orTell(join(invitation));
