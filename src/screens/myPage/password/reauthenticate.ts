import { codeOf, reportMistake } from '../../../api/failures';
import { auth } from '../../../platform/auth';
import { passwordAtSignIn } from '../../../services/account/passwordAtSignIn';
import { tell } from '../../../services/overlays/tell';

interface Known {
  email: string;
  typed: string;
  atSignIn: string;
}

/**
 * The old password in the form that the sign-in server knows, while a new one is being set: once its salt has been
 * removed, nobody could make that form again.
 */
let known: Known | undefined;

export const remember = (password: Known | undefined) => {
  known = password;
};

/** Lets the signed-in user prove who they are; gives the password as the sign-in server knows it. */
export async function reauthenticate(email: string, typed: string): Promise<string> {
  const isKnown = known?.email === email && known.typed === typed;
  const password = isKnown && known ? known.atSignIn : await passwordAtSignIn(email, typed);
  await auth.reauthenticate({ provider: 'password', email, password });
  return password;
}

export const isWrongPassword = (error: unknown) =>
  ['auth/wrong-password', 'auth/invalid-credential'].includes(codeOf(error));

/** For what needs the password: when it fails it says why, and gives false. Only a refused password is called wrong. */
export async function orTellWhyNot(work: Promise<unknown>): Promise<boolean> {
  try {
    await work;
    return true;
  } catch (error) {
    const text = isWrongPassword(error) ? 'changePassword_error_dismatch' : 'total_alert_serverError';
    tell(text, 'warning');
    reportMistake(error);
    return false;
  }
}
