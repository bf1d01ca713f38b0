import { ApiModule } from '../../api';
import { isBadDay, reportMistake } from '../../api/failures';
import { links } from '../../platform/links';
import { StateAtoms, store } from '../../state';
import { beginNavigation } from '../navigation/beginNavigation';
import { navigate, popToTop, QuorvelNavigationRef } from '../navigation/QuorvelNavigationModule';
import { contentIdOf, type ContentTarget } from '../navigation/routes';
import { refreshInstitutesAndSpaces, tellNoSpace } from '../navigation/routing/enterSpace';
import { routeContent, routePost, routeSpace, routeSurvey } from '../navigation/routing/inSpace';
import { openAddress } from '../openAddress';
import { ask } from '../overlays/ask';
import { RootViewManager } from '../overlays/RootViewManager';
import { Declined } from '../overlays/tell';
import { askToLeave, isUnfinishedHere } from '../unfinished';
import type { SpaceTarget, Target } from './targets';
import { UniversalManager } from './UniversalManager';

/** Closes dialogs, and the screens of the open space. */
function leave() {
  RootViewManager.makeWay();
  if (store.get(StateAtoms.SpacesAtom.selectedSpace)) popToTop();
}

/** Whoever is taking a quiz may be reminded of it. To open it anew would cost them their answers. */
function isTaking(content: ContentTarget) {
  const { name, params } = QuorvelNavigationRef.getCurrentRoute() ?? {};
  const isIt = name === 'SpaceCourseworkQuizTakingScreen' && contentIdOf(params ?? {}) === contentIdOf(content);
  return isIt && isUnfinishedHere();
}

async function showInvitation(spaceId: number) {
  const isStillWanted = beginNavigation();
  const { data: invitations } = await ApiModule.Space.GET_space_invitation();
  const invitationData = invitations.find(({ id }) => id === spaceId);
  if (!isStillWanted()) return;
  // It was answered elsewhere, or taken back.
  if (!invitationData) return showInSpace({ to: 'space', spaceId });
  await refreshInstitutesAndSpaces(invitationData.institute.id, undefined, isStillWanted, askToLeave);
  if (!isStillWanted()) return;
  leave();
  navigate('HomeSpaceInvitationScreen', { invitationData });
}

async function showInSpace(target: SpaceTarget) {
  if (target.to === 'content' && isTaking(target)) return;
  const isStillWanted = beginNavigation();
  const findInstitute = async () => {
    const space = await ApiModule.Space.GET_space_detail_info(target.spaceId);
    return 'institute' in space ? space.institute.id : undefined;
  };
  const instituteId = target.instituteId ?? (await findInstitute());
  if (!isStillWanted()) return;
  if (!instituteId) return tellNoSpace();
  const there = { ...target, instituteId, askToLeave, leave };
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

async function show(target: Target) {
  if (target.to !== 'page' && target.to !== 'meeting') links.closePage();
  switch (target.to) {
    case 'entryCode':
      RootViewManager.makeWay();
      return navigate('CreateSpaceTypeCodeScreen', { defaultEntryCode: target.code });
    case 'invitation':
      return showInvitation(target.spaceId);
    case 'page':
      // An iPhone answers only when the page is closed, and may have ended the app by then.
      return void UniversalManager.showInnAppBrowser(target.url);
    case 'meeting':
      // An app that is only just coming to the front may not open another one yet.
      return void setTimeout(() => void openAddress(target.joinUrl), 1000);
    default:
      return showInSpace(target);
  }
}

/** Opens what a link or a notification points to. When the service can't be reached, it offers to try again. */
export async function followUp(target: Target | undefined): Promise<void> {
  if (!target) return;
  try {
    await show(target);
  } catch (error) {
    if (error instanceof Declined) return;
    reportMistake(error);
    if (isBadDay(error) && (await ask({ title: 'total_alert_serverError', action: 'Word_Retry' })))
      await followUp(target);
  }
}
