import { ApiModule } from '../../api';
import { codeOf, inBackground, isOutage, isRefusal, NoAnswer, reportMistake } from '../../api/failures';
import { currentLanguage } from '../../i18n';
import { auth } from '../../platform/auth';
import { beginNavigation } from '../../services/navigation/beginNavigation';
import { navigate } from '../../services/navigation/QuorvelNavigationModule';
import { greetReturned } from '../../services/overlays/greetReturned';
import { tell } from '../../services/overlays/tell';

/** The address that was registered last, or of which nobody knows whether it was. */
let ownAddress: string | undefined;

async function register(email: string, password: string) {
  const { data } = await ApiModule.Auth.POST_prelogin({ email });
  try {
    const { userRecord } = (await ApiModule.Auth.POST_register({ email, password })).data;
    if (!userRecord) throw new NoAnswer('Registered without a record');
    ownAddress = email;
    if (data?.isInactiveUser) greetReturned();
  } catch (error) {
    // Taken by themselves, a moment ago: then the password fits.
    if (isTaken(error) && ownAddress === email && (await letsIn(email, password))) return;
    if (isOutage(error)) ownAddress = email;
    throw error;
  }
}

/** Without a connection nobody knows, and the next step says what to do. */
const letsIn = (email: string, password: string) =>
  auth.signIn({ provider: 'password', email, password }).then(
    () => true,
    (error: unknown) => codeOf(error) === 'auth/network-request-failed',
  );

const isTaken = (error: unknown) =>
  isRefusal(error, 'auth/email-already-in-use') || isRefusal(error, 'auth/registered-user');

/**
 * Registers the address and its password with the service, signs in with them, and leads on to the verification.
 * Returns whether somebody has the address already.
 */
export async function signUpByEmail(email: string, password: string): Promise<{ isTaken: boolean }> {
  const isStillWanted = beginNavigation();
  if (auth.languageCode) auth.languageCode = currentLanguage();
  try {
    await register(email, password);
    await enter(email, password, isStillWanted);
  } catch (error) {
    if (isTaken(error)) return { isTaken: true };
    const isBlocked = isRefusal(error, 'auth/operation-not-allowed');
    tell(isBlocked ? 'signup_error_blockEmail' : 'total_alert_serverError', 'warning');
    reportMistake(error);
  }
  return { isTaken: false };
}

/** Whoever has gone back meanwhile stays there. */
async function enter(email: string, password: string, isStillWanted: () => boolean) {
  try {
    await auth.signIn({ provider: 'password', email, password });
  } catch (error) {
    reportMistake(error);
    if (isStillWanted()) navigate('AuthEmailSignInScreen');
    return tell('signup_toast_sign_in_now', 'complete');
  }
  // The next screen sends the mail again for whoever doesn't get it.
  inBackground(ApiModule.User.GET_verification(currentLanguage()));
  if (isStillWanted()) navigate('AuthEmailVerifyScreen');
}
