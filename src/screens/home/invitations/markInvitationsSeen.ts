import { ApiModule } from '../../../api';
import { inBackground } from '../../../api/failures';
import { StateAtoms, store } from '../../../state';

/** Tells the service which invitations the user has noticed; they read as seen from the next load on. */
export function markInvitationsSeen() {
  const { otherInstitute = [], selectedInstitute = [] } = store.get(StateAtoms.InstitutesAtom.invitedSpacesAtom) ?? {};
  const unseen = [...otherInstitute, ...selectedInstitute].filter(({ isChecked }) => !isChecked);
  inBackground(ApiModule.Space.PATCH_space_invitation({ ids: unseen.map(({ invitationId }) => invitationId) }));
}
