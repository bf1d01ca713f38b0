import * as sdk from './sdk';
import type { Auth, AuthCredential } from './types';

export type { AuthCredential, AuthUser } from './types';

const { session } = sdk;

function signedIn() {
  if (!session.currentUser) throw new Error('nobody is signed in');
  return session.currentUser;
}

function sdkCredential(given: AuthCredential) {
  if (given.provider === 'password') return sdk.EmailAuthProvider.credential(given.email, given.password);
  if (given.provider === 'google') return sdk.GoogleAuthProvider.credential(given.idToken);
  return new sdk.OAuthProvider('apple.com').credential({ idToken: given.idToken, rawNonce: given.nonce });
}

/** Such as by a new password that was set elsewhere. */
const hasEnded = (error: unknown) =>
  error instanceof Error && 'code' in error && /^auth\/(no-current-user|(invalid-)?user-)/.test(String(error.code));

/** Phones refuse it where nobody is signed in any more. */
const signOut = () =>
  sdk.signOut(session).catch((error: unknown) => {
    if (!hasEnded(error)) throw error;
  });

async function idToken(isRenewed?: boolean) {
  if (!session.currentUser) return null;
  try {
    return await sdk.getIdToken(session.currentUser, isRenewed);
  } catch (error) {
    if (!hasEnded(error)) throw error;
    // Android keeps a session that gives no token any more.
    await signOut();
    return null;
  }
}

export const auth: Auth = {
  ready: () => session.authStateReady(),
  get currentUser() {
    const user = session.currentUser;
    return (
      user && {
        uid: user.uid,
        email: user.email,
        emailVerified: user.emailVerified,
        providerIds: user.providerData.map((provider) => provider.providerId),
      }
    );
  },
  idToken,
  get languageCode() {
    return session.languageCode;
  },
  set languageCode(code) {
    session.languageCode = code;
  },

  signIn: async (credential) => void (await sdk.signInWithCredential(session, sdkCredential(credential))),
  signInWithToken: async (customToken) => void (await sdk.signInWithCustomToken(session, customToken)),
  signOut,
  reload: async () => sdk.reload(signedIn()),
  reauthenticate: async (credential) =>
    void (await sdk.reauthenticateWithCredential(signedIn(), sdkCredential(credential))),
  updateEmail: async (email) => sdk.updateEmail(signedIn(), email),
  updatePassword: async (password) => sdk.updatePassword(signedIn(), password),
  signInMethods: (email) => sdk.fetchSignInMethodsForEmail(session, email),
  sendPasswordReset: (email) => sdk.sendPasswordResetEmail(session, email),
};
