import { ApiModule } from '../../api';
import { StateAtoms } from '../../state';

/** A space of the chosen organisation as the service has it now; nothing once it is no longer the user's. */
export async function findSpace(spaceId: number) {
  const chosen = StateAtoms.InstitutesAtom.chosenId() ?? 0;
  const { data: spaces } = await ApiModule.Institute.GET_institutes_spaces(chosen);
  return spaces.find(({ id }) => id === spaceId);
}
