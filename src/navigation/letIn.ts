import { ApiModule } from '../api';
import { inBackground, NoAnswer, refusalOf, reportMistake } from '../api/failures';
import { setI18nLocale } from '../i18n';
import type { AuthUser } from '../platform/auth';
import { crashes } from '../platform/crashes';
import { askAhead } from '../screens/home/startUp/firstAnswers';
import { knownAccount, rememberAccount } from '../services/account/knownAccount';
import { signInProvider } from '../services/account/signInProvider';
import { FcmManager } from '../services/FcmManager';
import { recallHome } from '../services/institutes/lastHome';
import { greetReturned } from '../services/overlays/greetReturned';
import { RootViewManager } from '../services/overlays/RootViewManager';
import { StorageManager } from '../services/StorageManager';
import { getDisplayName } from '../services/text/names';
import { StateAtoms, store, upToDate } from '../state';
import { reuse } from '../state/reuse';
import type { SignedInUser } from '../state/UserAtom';
import type { CurrentUserDto } from '../wire/records/users';

const { UserAtom } = StateAtoms;

const isComplete = ({ profile }: CurrentUserDto) => profile !== null && profile !== undefined;

function wakeAccount() {
  inBackground(ApiModule.User.POST_user_activate());
  greetReturned();
}

async function askForAccount(session: AuthUser, hasLanguage: boolean): Promise<SignedInUser> {
  const { data: account } = await ApiModule.User.GET_current_user();
  if (isComplete(account)) void rememberAccount(session.uid, account.id);
  // The page for newcomers would write over name and picture.
  else if ((await knownAccount(session.uid)) === account.id)
    throw new NoAnswer('The account comes without its profile');
  if (!hasLanguage && isComplete(account) && account.language) {
    void StorageManager.set('LANGUAGE_CODE', account.language);
    setI18nLocale(account.language);
  }
  const displayName = getDisplayName(account.profile?.firstName, account.profile?.lastName);
  return { ...account, displayName, provider: signInProvider(session.providerIds[0]) };
}

/** Loads the account of whoever has a session; true when it is complete. */
async function loadAccount(session: AuthUser, hasLanguage: boolean): Promise<boolean> {
  const user = await upToDate(UserAtom.state, () => askForAccount(session, hasLanguage));
  inBackground(ApiModule.User.PATCH_current_user({ lastSignInTime: new Date() }));
  store.set(UserAtom.state, (old) => reuse(old, user));
  crashes.start({ id: String(user.id), email: String(user.email), name: user.displayName });
  if (user.isInactive) wakeAccount();
  return isComplete(user);
}

/** Says so when that is why the service doesn't answer. */
export function tellOfMaintenance(error: unknown): boolean {
  const isMaintained = [500, 502].includes(refusalOf(error)?.status ?? 0);
  if (isMaintained) RootViewManager.showRootView({ name: 'underMaintenance', props: {} });
  return isMaintained;
}

const RETRY_MS = 10_000;

/** Brings the account of whoever is in already, as soon as the service answers. */
async function renewAccount(session: AuthUser, isRetry = false): Promise<void> {
  try {
    await loadAccount(session, true);
    RootViewManager.hideNotice('underMaintenance');
  } catch (error) {
    reportMistake(error);
    if (!isRetry) tellOfMaintenance(error);
    setTimeout(() => void renewAccount(session, true), RETRY_MS);
  }
}

/**
 * True when whoever has a session has a complete account. Nobody waits for the service who has been here before: their
 * account comes while they look at what there was.
 */
export async function letIn(session: AuthUser, hasLanguage: boolean): Promise<boolean> {
  void askAhead();
  if (hasLanguage && (await recallHome(session.uid))) void renewAccount(session);
  else if (!(await loadAccount(session, hasLanguage))) return false;
  inBackground(FcmManager.checkPermission());
  // Not only when the account has come: they may have signed out by then.
  inBackground(FcmManager.registerToken());
  return true;
}
