import { orTell } from '../../../../services/overlays/tell';
import { StateAtoms, store } from '../../../../state';
import type { CourseUpdateDto } from '../../../../wire/records/spaceBodies';
import type { SpaceSummaryDto } from '../../../../wire/records/spaces';

const { SpacesAtom } = StateAtoms;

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
  if (!isDone) put(space);
  return isDone;
}
