import { demoPassword, identities, passwordAtSignIn } from './demo/identities';

const server = process.env.EXPO_PUBLIC_AUTH_EMULATOR_URL;
const project = process.env.EXPO_PUBLIC_FIREBASE_PROJECT_ID;
const accounts = `/identitytoolkit.googleapis.com/v1/projects/${project}/accounts`;

interface Answer {
  error?: { message: string };
}

/** Asks the sign-in emulator as its owner. */
async function ask<T>(path: string, body: object): Promise<T & Answer> {
  const response = await fetch(`${server}${path}`, {
    method: 'POST',
    headers: { authorization: 'Bearer owner', 'content-type': 'application/json' },
    body: JSON.stringify(body),
  });
  return (await response.json()) as T & Answer;
}

interface SignInAccount {
  localId: string;
  email?: string;
  providerUserInfo?: { providerId: string }[];
}

export const signInServer = {
  createAccount: (email: string, password: string) => ask<{ localId: string }>(accounts, { email, password }),
  deleteAccount: (localId: string) => ask(`${accounts}:delete`, { localId }),
  async find(email: string): Promise<SignInAccount | undefined> {
    const { users } = await ask<{ users?: SignInAccount[] }>(`${accounts}:lookup`, { email: [email] });
    return users?.[0];
  },
  sendMail: (requestType: 'VERIFY_EMAIL' | 'PASSWORD_RESET', email: string) =>
    ask(`${accounts}:sendOobCode`, { requestType, email, returnOobLink: false }),

  /** Enters those who can sign in; they may stand there from an earlier run. */
  async seed(): Promise<void> {
    for (const { uid, email, ...rest } of identities) {
      const password = 'salt' in rest ? passwordAtSignIn(rest.salt) : demoPassword;
      await ask(accounts, { localId: uid, email, password, emailVerified: true });
    }
  },
};
