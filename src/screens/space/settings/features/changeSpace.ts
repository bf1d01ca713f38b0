import { ApiModule } from '../../../../api';
import { inBackground } from '../../../../api/failures';
import { orTell } from '../../../../services/overlays/tell';
import { StateAtoms, store } from '../../../../state';
import type { CourseUpdateDto } from '../../../../wire/records/spaceBodies';
import type { SpaceSummaryDto } from '../../../../wire/records/spaces';

const { InstitutesAtom, SpacesAtom } = StateAtoms;

/** Shows a change of the open space at once. When the service refuses it, that is said and what was there is back. */
export async function changeSpace(
  space: SpaceSummaryDto,
  change: Partial<SpaceSummaryDto>,
  body: CourseUpdateDto = change,
) {
  const put = (next: SpaceSummaryDto) =>
    store.set(SpacesAtom.selectedSpace, (open) => (open?.id === next.id ? next : open));
  put({ ...space, ...change });
  const isDone = await orTell(SpacesAtom.patchSpaceInfo(space.id, body));
  if (!isDone) {
    put(space);
    inBackground(askAgain(space.id).then((found) => found && put(found)));
  }
  return isDone;
}

/** What got no answer may have been changed all the same. */
async function askAgain(spaceId: number) {
  const chosen = store.get(InstitutesAtom.selectedInstituteAtom)?.selectedInstitute.id ?? 0;
  const { data: spaces } = await ApiModule.Institute.GET_institutes_spaces(chosen);
  return spaces.find(({ id }) => id === spaceId);
}
