import { ApiModule } from '../../api';
import { refusalOf } from '../../api/failures';
import { currentLanguage } from '../../i18n';
import { auth } from '../../platform/auth';
import { navigate } from '../../services/navigation/QuorvelNavigationModule';
import { tell } from '../../services/overlays/tell';
import { greetInactiveUser } from './greetInactiveUser';

async function register(email: string, password: string) {
  await greetInactiveUser(email.trim());
  const { data } = await ApiModule.Auth.POST_register({ email, password });
  return Boolean(data.userRecord);
}

/**
 * Registers the address and its password with the service, signs in with them, and leads on to the verification.
 * Returns whether somebody has the address already.
 */
export async function signUpByEmail(email: string, password: string): Promise<{ isTaken: boolean }> {
  if (auth.languageCode) auth.languageCode = currentLanguage();
  let isNew: boolean;
  try {
    isNew = await register(email, password);
  } catch (error) {
    const code = refusalOf(error)?.data.code;
    if (code === 'auth/operation-not-allowed') tell('signup_error_blockEmail', 'warning');
    return { isTaken: code === 'auth/email-already-in-use' || code === 'auth/registered-user' };
  }
  if (isNew) await enter(email, password);
  else navigate('AuthLoginMainScreen');
  return { isTaken: false };
}

async function enter(email: string, password: string) {
  try {
    await auth.signIn({ provider: 'password', email, password });
  } catch {
    return tell('total_alert_serverError', 'warning');
  }
  // The next screen sends the mail again for whoever doesn't get it.
  ApiModule.User.GET_verification(currentLanguage()).catch(() => {});
  navigate('AuthEmailVerifyScreen');
}
