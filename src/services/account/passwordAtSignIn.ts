import { ApiModule } from '../../api';
import { isUnknownAddress } from '../../api/failures';
import { Crypto } from '../Crypto';

/** Nothing where there is none. After a failure that doesn't say so, nobody knows. */
async function saltOf(email: string) {
  try {
    return (await ApiModule.User.GET_userSalt(email)).data?.value;
  } catch (error) {
    if (isUnknownAddress(error)) return undefined;
    throw error;
  }
}

/** Where the service holds a salt for the address, the sign-in server knows only the password's hash. */
export async function passwordAtSignIn(email: string, typed: string): Promise<string> {
  const salt = await saltOf(email);
  return salt ? Crypto.pbkdf2(typed, salt) : typed;
}
