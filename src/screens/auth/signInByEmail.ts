import { ApiModule } from '../../api';
import { codeOf, reportMistake } from '../../api/failures';
import type { TextKey } from '../../i18n';
import { auth } from '../../platform/auth';
import { script } from '../../platform/script';
import { proveByPassword } from '../../services/account/passwords';
import { tell } from '../../services/overlays/tell';

const messages: Record<string, TextKey> = {
  'auth/invalid-email': 'emailStart_toast_wrongEmailPassword',
  'auth/wrong-password': 'emailStart_toast_wrongEmailPassword',
  // In place of the two others, from a server that doesn't tell which addresses it knows.
  'auth/invalid-credential': 'emailStart_toast_wrongEmailPassword',
  'auth/user-not-found': 'resetPassword_error_unregisteredEmail',
};

/** Signs in and starts the app anew; says why when that fails, and returns whether the sign-in server refused. */
export async function signInByEmail(email: string, typed: string): Promise<{ isRefused: boolean }> {
  // The service's own step before a sign-in, for accounts that have slept. That it fails keeps nobody out.
  const ready = ApiModule.Auth.POST_prelogin({ email }).catch(reportMistake);
  try {
    await proveByPassword(email, typed, async (credential) => {
      await ready;
      await auth.signIn(credential);
    });
  } catch (error) {
    tell(messages[codeOf(error)] ?? 'total_alert_serverError', 'warning');
    reportMistake(error);
    return { isRefused: codeOf(error).startsWith('auth/') };
  }
  await script.restart();
  return { isRefused: false };
}
