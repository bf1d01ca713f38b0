import { ApiModule } from '../../api';
import { refusalOf } from '../../api/failures';
import { Crypto } from '../Crypto';

/** How the service says that it holds no salt. After any other failure nobody knows whether there is one. */
const isNone = (error: unknown) => [400, 404].includes(refusalOf(error)?.status ?? 0);

async function saltOf(email: string) {
  try {
    return (await ApiModule.User.GET_userSalt(email)).data?.value;
  } catch (error) {
    if (isNone(error)) return undefined;
    throw error;
  }
}

/** Where the service holds a salt for the address, the sign-in server knows only the password's hash. */
export async function passwordAtSignIn(email: string, typed: string): Promise<string> {
  const salt = await saltOf(email);
  return salt ? Crypto.pbkdf2(typed, salt) : typed;
}
