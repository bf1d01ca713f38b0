import { reportMistake } from '../../api/failures';
import { auth, type AuthCredential } from '../../platform/auth';
import { script } from '../../platform/script';
import { AuthProvider, GivenUp } from '../../services/account/AuthProvider';
import { RootViewManager } from '../../services/overlays/RootViewManager';
import { tell } from '../../services/overlays/tell';

/** What is left to do between the sign-in and the restart. */
export type LastStep = () => Promise<void>;

/** Errors meant for people carry their text behind a mark. */
function sayWhy(error: unknown) {
  if (error instanceof GivenUp) return;
  const [, text] = error instanceof Error ? error.message.split('handle:') : [];
  if (text) return RootViewManager.showToastAlert({ message: text });
  tell('total_alert_serverError', 'warning');
  reportMistake(error);
}

async function signInBy(getInfo: () => Promise<{ credential: AuthCredential }>, lastStep?: LastStep) {
  try {
    const { credential } = await getInfo();
    await auth.signIn(credential);
    await lastStep?.();
    await script.restart();
  } catch (error) {
    sayWhy(error);
  }
}

export const signInWithApple = (lastStep?: LastStep) => signInBy(() => AuthProvider.getAppleAuthInfo(), lastStep);

export async function signInWithGoogle(lastStep?: LastStep) {
  await signInBy(() => AuthProvider.getGoogleAuthInfo(), lastStep);
  // The next try asks again which account to take.
  await AuthProvider.signOutGoogle();
}
