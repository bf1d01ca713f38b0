import { ApiModule } from '../../api';
import { StateAtoms, store } from '../../state';
import type { FcmData } from '../../state/NotificationAtom';
import { openAddress } from '../openAddress';
import { UniversalManager } from '../UniversalManager';
import { mayLeave } from '../unsent';
import { navigate, QuorvelNavigationModule } from './QuorvelNavigationModule';
import { refreshInstitutesAndSpaces, refuse, setOut } from './routing/enterSpace';
import { routeContent, routePost, routeSpace, routeSurvey } from './routing/inSpace';
import { readLink } from './routing/readLink';
import { readPush } from './routing/readPush';
import type { SpaceTarget, Target } from './routing/targets';

const { InstitutesAtom, NotificationAtom, SpacesAtom } = StateAtoms;

async function showInvitation(spaceId: number, isLatest: () => boolean) {
  const { data: invitations } = await ApiModule.Space.GET_space_invitation();
  const invitationData = invitations?.find(({ id }) => id === spaceId);
  if (!invitationData || !isLatest()) return;
  await refreshInstitutesAndSpaces(invitationData.institute.id, undefined, isLatest);
  if (isLatest()) navigate('HomeSpaceInvitationScreen', { invitationData });
}

/** Asks for the organisation of a space. Without an answer nobody knows whether the user takes part in it. */
async function findInstitute(spaceId: number) {
  const space = await ApiModule.Space.GET_space_detail_info(spaceId).catch(() => undefined);
  if (!space) return refuse('total_alert_serverError');
  return 'institute' in space ? space.institute.id : refuse();
}

async function showInSpace(target: SpaceTarget, isLatest: () => boolean) {
  const instituteId = target.instituteId ?? (await findInstitute(target.spaceId));
  if (!instituteId || !isLatest()) return;
  const there = { ...target, instituteId };
  switch (there.to) {
    case 'space':
      return routeSpace({ ...there, needRefresh: true });
    case 'survey':
      return routeSurvey(there);
    case 'content':
      return routeContent(there);
    case 'post':
      return routePost(there);
  }
}

async function follow(target: Target) {
  const isLatest = setOut();
  switch (target.to) {
    case 'entryCode':
      return navigate('CreateSpaceTypeCodeScreen', { defaultEntryCode: target.code });
    case 'invitation':
      return showInvitation(target.spaceId, isLatest);
    case 'page':
      return UniversalManager.showInnAppBrowser(target.url);
    case 'meeting':
      // An app that is only just coming to the front may not open another one yet.
      return void setTimeout(() => void openAddress(target.joinUrl), 1000);
    default:
      return showInSpace(target, isLatest);
  }
}

/** Whoever is inside a space first returns to the home tabs. */
function leaveSpace() {
  if (store.get(SpacesAtom.selectedSpace)) QuorvelNavigationModule.popToTop();
}

/** Brings people from an opened notification, from a link and from other screens into a space, a post or a content. */
export const RouteManager = {
  async routeFromFcm(data: FcmData | null) {
    if (!data) return;
    store.set(NotificationAtom.state, null);
    if (!(await mayLeave())) return;
    leaveSpace();
    const target = readPush(data);
    if (target) await follow(target).catch(() => {});
  },

  async routeFromQuorvelUrl(link: string) {
    store.set(NotificationAtom.deepLinkPath, null);
    // The meeting service sends people back to the settings that they came from.
    if (link.includes('zoom?zoomOAuthSuccess=')) return;
    if (!(await mayLeave())) return;
    const target = readLink(link);
    if (target?.to !== 'entryCode') leaveSpace();
    if (target) await follow(target).catch(() => {});
  },

  routeSpace,
  routeSurvey,
  routePost,
  routeContent,
  refreshInstitutesAndSpaces,
  refreshSpaceList: (instituteId: number) => SpacesAtom.refreshSpaceList(instituteId),

  /** Back to the home tabs, which are of use only to somebody with an organisation. */
  popToTop() {
    if (store.get(InstitutesAtom.state)?.length) QuorvelNavigationModule.popToTop();
    else navigate('EmptyInstituteFullScreenModal');
  },
};
