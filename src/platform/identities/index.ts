import { appleAuth, appleAuthAndroid } from '@invertase/react-native-apple-authentication';
import { GoogleSignin } from '@react-native-google-signin/google-signin';

import { randomId } from '../crypto';
import { mayFail } from '../mayFail';
import { settings } from '../settings';
import type { AppleIdentities, GoogleIdentities } from './types';

export type { AppleIdentity } from './types';

/** Where a closed page counts as a failure: iOS names it by the error's code, Android by its message. */
async function orNone<Answer>(asked: Promise<Answer>, closed: string): Promise<Answer | null> {
  try {
    return await asked;
  } catch (error) {
    if (error instanceof Error && (error.message === closed || ('code' in error && error.code === closed))) return null;
    throw error;
  }
}

export const google: GoogleIdentities = {
  async signIn() {
    GoogleSignin.configure({ webClientId: settings.GOOGLE_WEB_CLIENT_ID, forceCodeForRefreshToken: true });
    await GoogleSignin.signOut();
    const answer = await GoogleSignin.signIn();
    return answer.data?.idToken ?? null;
  },
  signOut: () => mayFail(GoogleSignin.signOut()),
};

/** The device's own sign-in, from iOS 13 on. */
export const apple: AppleIdentities = {
  get isSupported() {
    return appleAuth.isSupported;
  },
  async signIn() {
    const request = appleAuth.performRequest({
      requestedOperation: appleAuth.Operation.LOGIN,
      requestedScopes: [appleAuth.Scope.EMAIL, appleAuth.Scope.FULL_NAME],
    });
    const answer = await orNone(request, appleAuth.Error.CANCELED);
    if (!answer) return null;
    const state = await appleAuth.getCredentialStateForUser(answer.user);
    if (state !== appleAuth.State.AUTHORIZED || !answer.identityToken) return null;
    return {
      idToken: answer.identityToken,
      nonce: answer.nonce,
      firstName: answer.fullName?.givenName ?? undefined,
      lastName: answer.fullName?.familyName ?? undefined,
    };
  },
};

/** Apple's web page inside the app, for Android. */
export const appleOnAndroid: AppleIdentities = {
  get isSupported() {
    return appleAuthAndroid.isSupported;
  },
  async signIn() {
    appleAuthAndroid.configure({
      clientId: settings.APPLE_LOGIN_SERVICE_ID,
      redirectUri: settings.APPLE_LOGIN_REDIRECT_URL,
      responseType: appleAuthAndroid.ResponseType.ALL,
      scope: appleAuthAndroid.Scope.ALL,
      nonce: randomId(),
      state: randomId(),
    });
    const answer = await orNone(appleAuthAndroid.signIn(), appleAuthAndroid.Error.SIGNIN_CANCELLED);
    if (!answer?.id_token) return null;
    return {
      idToken: answer.id_token,
      nonce: answer.nonce,
      firstName: answer.user?.name?.firstName,
      lastName: answer.user?.name?.lastName,
    };
  },
};
