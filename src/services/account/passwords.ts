import { ApiModule } from '../../api';
import { codeOf, isUnknownAddress } from '../../api/failures';
import type { AuthCredential } from '../../platform/auth';
import { Crypto } from '../Crypto';
import { StorageManager } from '../StorageManager';

const keyOf = (email: string) => `SALT ${email}`;

/** Undefined if the service has no salt for the address. Rejects if it can't be asked. */
async function saltOf(email: string) {
  try {
    return (await ApiModule.User.GET_userSalt(email)).data?.value;
  } catch (error) {
    if (isUnknownAddress(error)) return undefined;
    throw error;
  }
}

/** To be called before the service deletes a salt: until a new password is set, the old one still needs it. */
export async function keepSalt(email: string) {
  const salt = await saltOf(email);
  if (salt) await StorageManager.set(keyOf(email), JSON.stringify(salt));
}

export const forgetSalt = (email: string) => StorageManager.remove(keyOf(email));

/** Where the service holds a salt for the address, the sign-in server knows the password by its hash. */
export async function passwordAtSignIn(email: string, typed: string): Promise<string> {
  const salt = await saltOf(email);
  return salt ? Crypto.pbkdf2(typed, salt) : typed;
}

export const isWrongPassword = (error: unknown) =>
  ['auth/wrong-password', 'auth/invalid-credential'].includes(codeOf(error));

/** Lets somebody prove who they are by the password that they have typed. */
export async function proveByPassword(
  email: string,
  typed: string,
  prove: (credential: AuthCredential) => Promise<void>,
) {
  const proveBy = (password: string) => prove({ provider: 'password', email, password });
  const password = await passwordAtSignIn(email, typed);
  try {
    await proveBy(password);
  } catch (error) {
    if (!isWrongPassword(error)) throw error;
    // The service may have kept the salt of an older password, or lost that of this one.
    if (password !== typed) return proveBy(typed);
    const kept = await StorageManager.get(keyOf(email));
    if (typeof kept !== 'string') throw error;
    await proveBy(await Crypto.pbkdf2(typed, kept));
  }
}
