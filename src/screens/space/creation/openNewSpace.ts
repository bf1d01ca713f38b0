import { RouteManager } from '../../../services/arrivals/RouteManager';
import { beginNavigation } from '../../../services/navigation/beginNavigation';
import { navigate, popToTop } from '../../../services/navigation/QuorvelNavigationModule';
import { askToLeave } from '../../../services/unfinished';

/** What can be done in a new space first. */
export type FirstStep = 'SpaceSettingsMemberInviteScreen' | 'SpaceSettingsInviteIntroScreen';

/** Opens a space that the user's lists don't know yet, in place of the steps that led to it. */
export async function openNewSpace(place: { spaceId: number; instituteId: number }, first?: FirstStep) {
  const isStillWanted = beginNavigation();
  await RouteManager.refreshInstitutesAndSpaces(place.instituteId, place.spaceId, isStillWanted, askToLeave);
  if (!isStillWanted()) return;
  popToTop();
  if ((await RouteManager.routeSpace(place)) && first) navigate(first);
}
