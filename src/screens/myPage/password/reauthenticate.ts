import { reportMistake } from '../../../api/failures';
import { auth } from '../../../platform/auth';
import { isWrongPassword, proveByPassword } from '../../../services/account/passwords';
import { tell } from '../../../services/overlays/tell';

/** Lets the signed-in user prove who they are. */
export const reauthenticate = (email: string, typed: string) =>
  proveByPassword(email, typed, (credential) => auth.reauthenticate(credential));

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
