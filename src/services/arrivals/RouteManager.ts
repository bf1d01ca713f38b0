import { StateAtoms, store } from '../../state';
import type { FcmData } from '../../state/NotificationAtom';
import { navigate, QuorvelNavigationModule } from '../navigation/QuorvelNavigationModule';
import { refreshHome, refreshInstitutesAndSpaces } from '../navigation/routing/enterSpace';
import * as inSpace from '../navigation/routing/inSpace';
import { orTell } from '../overlays/tell';
import { followUp } from './followUp';
import { readLink } from './readLink';
import { readPush } from './readPush';

const { InstitutesAtom, NotificationAtom, SpacesAtom } = StateAtoms;

/** For what a person has pressed: says so when it fails. */
const told =
  <Place>(route: (place: Place) => Promise<void>) =>
  (place: Place) =>
    orTell(route(place));

/** Opens a space, a post, a survey or a content from a notification, a link or another screen. */
export const RouteManager = {
  async routeFromFcm(data: FcmData) {
    store.set(NotificationAtom.state, null);
    await followUp(readPush(data));
  },

  async routeFromQuorvelUrl(link: string) {
    store.set(NotificationAtom.deepLinkPath, null);
    await followUp(readLink(link));
  },

  routeSpace: told(inSpace.routeSpace),
  routeSurvey: told(inSpace.routeSurvey),
  routePost: told(inSpace.routePost),
  routeContent: told(inSpace.routeContent),
  refreshInstitutesAndSpaces,
  refreshHome,
  refreshSpaceList: (instituteId: number) => SpacesAtom.refreshSpaceList(instituteId),

  /** Back to the home tabs, or to the page for people without an organisation. */
  popToTop() {
    if (store.get(InstitutesAtom.state)?.length) QuorvelNavigationModule.popToTop();
    else navigate('EmptyInstituteFullScreenModal');
  },
};
