import { ApiModule } from '../../api';
import { amend, StateAtoms } from '../../state';
import { reuse } from '../../state/reuse';

/** A space of the chosen organisation as the service has it now; nothing once it is no longer the user's. */
export async function findSpace(spaceId: number) {
  const chosen = StateAtoms.InstitutesAtom.chosenId() ?? 0;
  const { data: spaces } = await ApiModule.Institute.GET_institutes_spaces(chosen);
  return spaces.find(({ id }) => id === spaceId);
}

/** The same for the open space, whose tabs and buttons follow: somebody may have changed it, or what the user may do there. */
export async function refreshOpenSpace(spaceId: number) {
  const space = await findSpace(spaceId);
  if (space) amend(StateAtoms.SpacesAtom.selectedSpace, (open) => (open.id === spaceId ? reuse(open, space) : open));
  return space;
}
