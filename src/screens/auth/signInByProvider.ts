import { auth } from '../../platform/auth';
import { script } from '../../platform/script';
import { AuthProvider } from '../../services/AuthProvider';
import { RootViewManager } from '../../services/overlays/RootViewManager';

/** What is left to do between the sign-in and the restart. */
type LastStep = () => Promise<void>;

/** Errors meant for the user carry their text behind a colon. */
function sayWhy(error: unknown) {
  const text = error instanceof Error ? error.message.split(':')[1] : undefined;
  if (text !== undefined) RootViewManager.showToastAlert({ message: text });
}

export async function signInWithApple(lastStep?: LastStep) {
  try {
    const { credential } = await AuthProvider.getAppleAuthInfo();
    await auth.signIn(credential);
    await lastStep?.();
    await script.restart();
  } catch (error) {
    sayWhy(error);
  }
}

export async function signInWithGoogle(lastStep?: LastStep) {
  try {
    const { credential } = await AuthProvider.getGoogleAuthInfo();
    await auth.signIn(credential);
    await lastStep?.();
    await script.restart();
  } catch {
    // The next try asks again which account to take.
    AuthProvider.signOutGoogle().catch(() => {});
  }
}
