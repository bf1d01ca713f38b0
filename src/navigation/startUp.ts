import { ApiModule } from '../api';
import { isOutage, refusalOf } from '../api/failures';
import { setI18nLocale, setDeviceLocaleCodeToLangModule } from '../i18n';
import type { AuthUser } from '../platform/auth';
import { crashes } from '../platform/crashes';
import { device } from '../platform/device';
import { push } from '../platform/push';
import { systemBars } from '../platform/systemBars';
import { askAhead } from '../screens/home/startUp/firstAnswers';
import { analytics } from '../services/analytics';
import { FcmManager } from '../services/FcmManager';
import { greetReturned } from '../services/overlays/greetReturned';
import { RootViewManager } from '../services/overlays/RootViewManager';
import { tell } from '../services/overlays/tell';
import { signInProvider } from '../services/signInProvider';
import { StorageManager } from '../services/StorageManager';
import { UniversalManager } from '../services/UniversalManager';
import { StateAtoms, store } from '../state';
import type { SignedInUser } from '../state/UserAtom';
import type { CurrentUserDto } from '../wire/records/users';

const { NotificationAtom, UserAtom } = StateAtoms;

const isComplete = ({ email, profile }: CurrentUserDto) => Boolean(email && profile);

async function loadAccount(session: AuthUser, hasLanguage: boolean): Promise<SignedInUser> {
  const { data: account } = await ApiModule.User.GET_current_user();
  if (!hasLanguage && isComplete(account)) {
    void StorageManager.set('LANGUAGE_CODE', account.language);
    setI18nLocale(account.language);
  }
  ApiModule.User.PATCH_current_user({ lastSignInTime: new Date() }).catch(() => {});
  const displayName = UniversalManager.getDisplayName(account.profile?.firstName, account.profile?.lastName);
  const user = { ...account, displayName, provider: signInProvider(session.providerIds[0]) };
  store.set(UserAtom.state, user);
  crashes.start({ id: String(user.id), email: String(user.email), name: displayName });
  return user;
}

function wakeAccount() {
  ApiModule.User.POST_user_activate().catch(() => {});
  greetReturned();
}

/** A push service that fails keeps nobody out. */
async function preparePush() {
  FcmManager.checkPermission().catch(() => {});
  const launching = await push.launchNotification().catch(() => null);
  if (launching) store.set(NotificationAtom.state, launching);
  FcmManager.registerToken().catch(() => {});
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

  if (session) {
    void askAhead();
    try {
      const user = await loadAccount(session, Boolean(language));
      if (user.isInactive) wakeAccount();
      if (isComplete(user)) await preparePush();
    } catch (error) {
      setDeviceLocaleCodeToLangModule();
      store.set(UserAtom.isOutOfReach, isOutage(error));
      const status = refusalOf(error)?.status;
      if (status === 500 || status === 502) RootViewManager.showRootView({ name: 'underMaintenance', props: {} });
      // The signed-out screens alone would look as if he had been signed out.
      else if (isOutage(error)) tell('total_alert_serverError', 'warning');
      return false;
    }
  }
  sendVisit();
  const user = store.get(UserAtom.state);
  return user !== null && isComplete(user);
}
