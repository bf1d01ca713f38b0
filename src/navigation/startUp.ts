import { ApiModule } from '../api';
import { inBackground, isNotFound, isOutage, NoAnswer, refusalOf, reportMistake } from '../api/failures';
import { setI18nLocale, setDeviceLocaleCodeToLangModule } from '../i18n';
import { auth, type AuthUser } from '../platform/auth';
import { crashes } from '../platform/crashes';
import { device } from '../platform/device';
import { script } from '../platform/script';
import { systemBars } from '../platform/systemBars';
import { askAhead } from '../screens/home/startUp/firstAnswers';
import { signInProvider } from '../services/account/signInProvider';
import { analytics } from '../services/analytics';
import { FcmManager } from '../services/FcmManager';
import { forgetHome, recallHome, rememberHome } from '../services/institutes/lastHome';
import { ask } from '../services/overlays/ask';
import { greetReturned } from '../services/overlays/greetReturned';
import { RootViewManager } from '../services/overlays/RootViewManager';
import { StorageManager } from '../services/StorageManager';
import { getDisplayName } from '../services/text/names';
import { StateAtoms, store } from '../state';
import { reuse } from '../state/reuse';
import type { SignedInUser } from '../state/UserAtom';
import type { CurrentUserDto } from '../wire/records/users';

const { UserAtom } = StateAtoms;

/** Whose account has been complete on this phone. */
const MEMBER = 'MEMBER';

const isComplete = ({ profile }: CurrentUserDto) => profile !== null && profile !== undefined;

async function loadAccount(session: AuthUser, hasLanguage: boolean): Promise<SignedInUser> {
  const { data: account } = await ApiModule.User.GET_current_user();
  if (isComplete(account)) void StorageManager.set(MEMBER, JSON.stringify(session.uid));
  // The page for newcomers would write over name and picture.
  else if ((await StorageManager.get(MEMBER)) === session.uid)
    throw new NoAnswer('The account comes without its profile');
  if (!hasLanguage && isComplete(account) && account.language) {
    void StorageManager.set('LANGUAGE_CODE', account.language);
    setI18nLocale(account.language);
  }
  inBackground(ApiModule.User.PATCH_current_user({ lastSignInTime: new Date() }));
  const displayName = getDisplayName(account.profile?.firstName, account.profile?.lastName);
  const user = { ...account, displayName, provider: signInProvider(session.providerIds[0]) };
  store.set(UserAtom.state, (old) => reuse(old, user));
  crashes.start({ id: String(user.id), email: String(user.email), name: displayName });
  return user;
}

function wakeAccount() {
  inBackground(ApiModule.User.POST_user_activate());
  greetReturned();
}

/** True when the account is complete. */
async function enter(session: AuthUser, hasLanguage: boolean): Promise<boolean> {
  const user = await loadAccount(session, hasLanguage);
  if (user.isInactive) wakeAccount();
  return isComplete(user);
}

const isMaintained = (error: unknown) => [500, 502].includes(refusalOf(error)?.status ?? 0);
const announceMaintenance = () => RootViewManager.showRootView({ name: 'underMaintenance', props: {} });

const RETRY_MS = 10_000;

/** For whoever is in already. */
async function enterAgain(session: AuthUser, isRetry = false): Promise<void> {
  try {
    await enter(session, true);
    RootViewManager.hideNotice('underMaintenance');
    // Their spaces may have come first, and were kept with the older account.
    await rememberHome(session.uid);
  } catch (error) {
    reportMistake(error);
    // Their session or their account has ended: the next start leads them on.
    if (!isOutage(error) || !auth.currentUser) {
      await forgetHome();
      return script.restart();
    }
    if (isMaintained(error) && !isRetry) announceMaintenance();
    setTimeout(() => void enterAgain(session, true), RETRY_MS);
  }
}

/** Nobody waits for the service who has been here before: their account comes while they look at what there was. */
async function letIn(session: AuthUser, hasLanguage: boolean): Promise<boolean> {
  void askAhead();
  if (hasLanguage && (await recallHome(session.uid))) void enterAgain(session);
  else if (!(await enter(session, hasLanguage))) return false;
  inBackground(FcmManager.checkPermission());
  // Not only when the account has come: they may have signed out by then.
  inBackground(FcmManager.registerToken());
  return true;
}

/** Stays until it is answered: the signed-out screens alone would look as if somebody had signed them out. */
async function offerAnotherTry() {
  if (await ask({ title: 'total_alert_serverError', action: 'Word_Retry' })) await script.restart();
}

function sendVisit() {
  analytics.sendDefaultUserProperties();
  analytics.sendEvent({ event: 'B010.visit', word: 'QUORVEL' });
}

/**
 * Prepares the run for whoever is signed in; true when that is a complete account. An incomplete one is led on by the
 * signed-out screens.
 */
export async function startUp(session: AuthUser | null): Promise<boolean> {
  if (device.os === 'android') systemBars.paintNavigationBar('white');
  const language = await StorageManager.get('LANGUAGE_CODE');
  if (language && session) setI18nLocale(language);
  else setDeviceLocaleCodeToLangModule();
  // A session may have ended by itself, and the next person may speak another language.
  if (!session) {
    void StorageManager.remove('LANGUAGE_CODE');
    void forgetHome();
  }

  let isIn = false;
  try {
    if (session) isIn = await letIn(session, Boolean(language));
  } catch (error) {
    reportMistake(error);
    setDeviceLocaleCodeToLangModule();
    // Only the service's word that there is no account leads to the pages for newcomers.
    if (isNotFound(error)) return false;
    store.set(UserAtom.isOutOfReach, true);
    if (isMaintained(error)) announceMaintenance();
    else void offerAnotherTry();
    return false;
  }
  sendVisit();
  return isIn;
}
