import { ApiModule } from '../../api';
import { reportMistake } from '../../api/failures';
import { t } from '../../i18n';
import { auth, type AuthCredential, type AuthUser } from '../../platform/auth';
import { apple, type AppleIdentity, appleOnAndroid, google } from '../../platform/identities';
import { script } from '../../platform/script';
import { deviceInfo } from '../deviceInfo';
import { FcmManager } from '../FcmManager';
import { greetReturned } from '../overlays/greetReturned';
import { StorageManager } from '../StorageManager';

export interface GoogleAuthInfo {
  credential: AuthCredential;
  authToken: string;
}

export interface AppleAuthInfo {
  credential: AuthCredential;
  firstName: string | undefined;
  lastName: string | undefined;
}

/** The user has closed the sign-in page of Google or Apple: nothing has failed. */
export class GivenUp extends Error {}

/** The screens show the text behind the colon. */
const errorForUser = (text: string) => new Error(`handle:${text}`);

function appleInfo(identity: AppleIdentity | null, reason: string): AppleAuthInfo {
  if (!identity) throw new GivenUp(reason);
  const { idToken, nonce, firstName, lastName } = identity;
  return { credential: { provider: 'apple', idToken, nonce }, firstName, lastName };
}

/** Stored while somebody signs out. Whoever closes the app meanwhile may hand the phone to the next person. */
const SIGNING_OUT = 'SIGNING_OUT';

export const AuthProvider = {
  /** Whether the last run ended meanwhile. Told only once, so that it is never taken for a wish of the next person. */
  async wasSigningOut() {
    const wasSigningOut = (await StorageManager.get(SIGNING_OUT)) !== undefined;
    if (wasSigningOut) await StorageManager.remove(SIGNING_OUT);
    return wasSigningOut;
  },

  async signOut() {
    await StorageManager.set(SIGNING_OUT, 'true');
    await StorageManager.remove('LANGUAGE_CODE');
    await FcmManager.deleteToken();
    await StorageManager.remove(SIGNING_OUT);
    await auth.signOut();
    await script.restart();
  },

  isExistEmail: async (email: string) => (await auth.signInMethods(email)).length > 0,

  async updateFirebaseEmail(email: string) {
    const user = auth.currentUser;
    if (!user) throw errorForUser('has not logged in user');
    if (await AuthProvider.isExistEmail(email)) throw errorForUser(t('B030_040_A020_text_already_registered_email'));
    await AuthProvider.reAuthenticate(user);
    await auth.updateEmail(email);
  },

  /** Asks a Google or Apple user to sign in once more; anybody else can't be asked this way. */
  async reAuthenticate({ providerIds: [provider = ''] }: AuthUser) {
    if (provider.includes('google')) await auth.reauthenticate((await AuthProvider.getGoogleAuthInfo()).credential);
    else if (provider.includes('apple')) await auth.reauthenticate((await AuthProvider.getAppleAuthInfo()).credential);
    else throw new Error(`no new sign-in with "${provider}"`);
  },

  async getGoogleAuthInfo(): Promise<GoogleAuthInfo> {
    const idToken = await google.signIn();
    if (!idToken) throw new GivenUp('google credential is null');
    return { credential: { provider: 'google', idToken }, authToken: idToken };
  },

  /** The next sign-in with Google asks again which account to take. */
  signOutGoogle: () => google.signOut(),

  async getAppleAuthInfo(): Promise<AppleAuthInfo> {
    if (deviceInfo.isAndroid && appleOnAndroid.isSupported) return AuthProvider.getAndroidAppleAuthInfo();
    if (!apple.isSupported) throw errorForUser(t('signin_toast_iOS13'));
    return appleInfo(await apple.signIn(), 'apple credential is null');
  },

  getAndroidAppleAuthInfo: async () => appleInfo(await appleOnAndroid.signIn(), 'undefined idToken'),

  /**
   * The service may ask a Google or Apple user who comes back after a long time to sign in with its own token. That it says
   * nothing, such as to somebody without an account, keeps nobody out.
   */
  async reloginInactiveThirdPartyUser() {
    const data = (await ApiModule.Auth.POST_postLogin().catch(reportMistake))?.data;
    if (!data?.requireRelogin) return;
    await auth.signOut();
    await auth.signInWithToken(data.customToken);
    greetReturned();
  },
};
