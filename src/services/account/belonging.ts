import { ApiModule } from '../../api';
import { isOutage, refusalOf, reportMistake } from '../../api/failures';
import { auth } from '../../platform/auth';
import { StateAtoms, store } from '../../state';
import { restartAfresh } from '../institutes/lastHome';
import { navigation } from '../navigation/QuorvelNavigationModule';
import { tellNoSpace } from '../navigation/routing/enterSpace';
import { ask } from '../overlays/ask';
import { RootViewManager, rootViews } from '../overlays/RootViewManager';
import { explainRefusals } from '../overlays/tell';
import { refreshOpenSpace } from '../spaces/findSpace';
import { moveOn } from '../spaces/moveOn';
import { loadSpaceRecord } from '../spaces/useSpaceRecord';
import { untilFreeToLeave } from '../unfinished';
import { mayRestart } from '../writing/writing';
import { AuthProvider } from './AuthProvider';

const { SpacesAtom, UserAtom } = StateAtoms;

/** The refusals that somebody may get who was removed from a space, or whose account or session has ended. */
const SHUT_OUT = [401, 403, 404];
const isShutOut = (error: unknown) => !auth.currentUser || SHUT_OUT.includes(refusalOf(error)?.status ?? 0);

/** The open space, if a screen of it shows: at home the atom still holds the one that was open last. */
function openSpace() {
  const isIn = navigation()
    ?.getRootState()
    ?.routes.some(({ name }) => /^(LocalNavigation|Space)/.test(name));
  return isIn ? store.get(SpacesAtom.selectedSpace) : null;
}

/** Whether the user still belongs to the open space. Rejects with the refusal if their account or session has ended. */
async function isTheirs(spaceId: number) {
  try {
    return Boolean(await refreshOpenSpace(spaceId));
  } catch (error) {
    if (!isShutOut(error)) throw error;
    // They may have left its whole organisation: then the space has nothing for them either.
    const record = await loadSpaceRecord(spaceId).catch((refusal: unknown) => {
      if (isOutage(refusal)) throw refusal;
    });
    if (record?.myMemberInfo) return true;
    await ApiModule.User.GET_current_user();
    return false;
  }
}

async function leadToSignIn() {
  // Their account was deleted here, and they are told so.
  if (store.get(rootViews).some(({ isPersistent }) => isPersistent)) return;
  const title = 'H010_070_A090_dialog_sso_description';
  const isWanted = await ask({ title, action: 'Word_SignIn', cancel: 'Word_Later' });
  if (!isWanted || !(await mayRestart())) return;
  // The sign-in server ends a session that it no longer knows.
  if (auth.currentUser) await auth.reload().catch(reportMistake);
  await (auth.currentUser ? restartAfresh() : AuthProvider.signOut());
}

/** Asks the service whether the user still belongs to the open space, and leads them out if not: then it gives true. */
async function look(status: number): Promise<boolean> {
  const space = status === 401 ? null : openSpace();
  try {
    if (!space) await ApiModule.User.GET_current_user();
    else if (!(await isTheirs(space.id))) {
      RootViewManager.makeWay();
      tellNoSpace();
      // The toast may have gone unseen, so a refusal of what is still being written says the same.
      explainRefusals('F010_060_toast_no_space');
      await untilFreeToLeave();
      explainRefusals();
      // Meanwhile they may have been let in again.
      if (await isTheirs(space.id)) return false;
      await moveOn(space.id);
      return true;
    }
  } catch (error) {
    if (!isShutOut(error)) throw error;
    await leadToSignIn();
  }
  return false;
}

/** Most refusals mean something else and come again and again, so the service is not asked after each of them. */
const REST_MS = 60_000;
let isLooking = false;

/** To be called for every refused request. Leads people out of a space, or to the sign-in, when that was the reason. */
export async function hearRefusal(status: number) {
  if (isLooking || !SHUT_OUT.includes(status) || !store.get(UserAtom.state)) return;
  isLooking = true;
  const isOut = await look(status).catch(reportMistake);
  setTimeout(() => (isLooking = false), isOut ? 0 : REST_MS);
}
