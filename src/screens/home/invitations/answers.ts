import { ApiModule } from '../../../api';
import { inBackground, orDone } from '../../../api/failures';
import { script } from '../../../platform/script';
import { RouteManager } from '../../../services/arrivals/RouteManager';
import { beginNavigation } from '../../../services/navigation/beginNavigation';
import { goBack, QuorvelNavigationRef } from '../../../services/navigation/QuorvelNavigationModule';
import type { Place } from '../../../services/navigation/routing/enterSpace';
import { ask } from '../../../services/overlays/ask';
import { orTell } from '../../../services/overlays/tell';
import { mayRestart } from '../../../services/writing/writing';
import { amend, StateAtoms, store } from '../../../state';
import type { SpaceInvitationItem } from '../../../wire/records/spaceInvitations';

const { InstitutesAtom, SpacesAtom } = StateAtoms;

/** An invitation that has been answered stands nowhere any more. */
function forget(spaceId: number) {
  const others = (all: SpaceInvitationItem[]) => all.filter(({ id }) => id !== spaceId);
  amend(InstitutesAtom.invitedSpacesAtom, ({ selectedInstitute, otherInstitute }) => ({
    selectedInstitute: others(selectedInstitute),
    otherInstitute: others(otherInstitute),
  }));
}

export async function sendDecline(spaceId: number) {
  await orDone(ApiModule.Space.POST_invitation_decline(spaceId));
  forget(spaceId);
}

export const askDecline = () =>
  ask({
    title: 'dialog_title_decline_invitation',
    text: 'dialog_content_decline_invitation',
    action: 'dialog_button_1_decline_invitation',
    isDanger: true,
  });

/**
 * Joins the space that invites, and opens it; for those who have gone on by themselves it waits among the others. False
 * when it could not be opened, which was told.
 */
export async function accept(place: Place): Promise<boolean> {
  const isStillWanted = beginNavigation();
  await orDone(ApiModule.Space.POST_invitation_accept(place.spaceId));
  forget(place.spaceId);
  if (isStillWanted()) return RouteManager.routeSpace({ ...place, needGoBack: true, needRefresh: true });
  inBackground(RouteManager.refreshHome(place.instituteId));
  return true;
}

/** Accepts the invitation that is shown. */
export const join = ({ id, institute }: SpaceInvitationItem) =>
  orTell(accept({ spaceId: id, instituteId: institute.id }));

/** Declines the invitation that is shown. */
export async function decline({ id }: SpaceInvitationItem) {
  if (!(await orTell(sendDecline(id)))) return;
  // Who has no space has no screen to return to; the start finds them one.
  if (!store.get(SpacesAtom.state)?.length && (await mayRestart())) return script.restart();
  // By then they may have gone on by themselves.
  setTimeout(() => {
    if (QuorvelNavigationRef.getCurrentRoute()?.name === 'HomeSpaceInvitationScreen') goBack();
  }, 100);
}
