import { StateAtoms, store } from '../../state';
import type { FcmData } from '../../state/NotificationAtom';
import { followUp } from '../arrivals/followUp';
import { readLink } from '../arrivals/readLink';
import { readPush } from '../arrivals/readPush';
import { orTell } from '../overlays/tell';
import { navigate, QuorvelNavigationModule } from './QuorvelNavigationModule';
import { refreshHome, refreshInstitutesAndSpaces } from './routing/enterSpace';
import * as inSpace from './routing/inSpace';

const { InstitutesAtom, NotificationAtom, SpacesAtom } = StateAtoms;

/** For what a person has pressed: a way that leads nowhere says so. */
const told =
  <Place>(route: (place: Place) => Promise<void>) =>
  (place: Place) =>
    orTell(route(place));

/** Brings people from an opened notification, from a link and from other screens into a space, a post or a content. */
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

  /** Back to the home tabs, which are of use only to somebody with an organisation. */
  popToTop() {
    if (store.get(InstitutesAtom.state)?.length) QuorvelNavigationModule.popToTop();
    else navigate('EmptyInstituteFullScreenModal');
  },
};
