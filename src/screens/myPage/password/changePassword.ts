import { ApiModule } from '../../../api';
import { isUnknownAddress, orDone } from '../../../api/failures';
import { auth } from '../../../platform/auth';
import { forgetSalt, isWrongPassword, keepSalt, passwordAtSignIn } from '../../../services/account/passwords';
import { reauthenticate } from './reauthenticate';

/** A change whose answer was lost has been made all the same. */
async function isChanged(email: string, next: string) {
  return reauthenticate(email, next).then(
    () => true,
    () => false,
  );
}

/** Sets a new password. After a failure the next call goes on from where this one came to, also after a restart. */
export async function changePassword(email: string, current: string, next: string) {
  try {
    await reauthenticate(email, current);
    await keepSalt(email);
    // Refused, it may still be there: the new password takes it then.
    await orDone(ApiModule.User.DELETE_userSalt(email), isUnknownAddress);
    await auth.updatePassword(await passwordAtSignIn(email, next));
  } catch (error) {
    if (!isWrongPassword(error) || !(await isChanged(email, next))) throw error;
  }
  await forgetSalt(email);
}
