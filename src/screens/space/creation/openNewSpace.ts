import { popToTop } from '../../../services/navigation/QuorvelNavigationModule';
import { RouteManager } from '../../../services/navigation/RouteManager';

/** Opens a space that the user's lists don't know yet, in place of the steps that led to it. */
export async function openNewSpace(place: { spaceId: number; instituteId: number }) {
  await RouteManager.refreshInstitutesAndSpaces(place.instituteId, place.spaceId);
  popToTop();
  await RouteManager.routeSpace(place);
}
