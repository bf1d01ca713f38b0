export interface AuthUser {
  uid: string;
  email: string | null;
  emailVerified: boolean;
  /** Such as "password", "google.com" and "apple.com", the first sign-in first; empty after a custom token. */
  providerIds: string[];
}

export type AuthCredential =
  | { provider: 'password'; email: string; password: string }
  | { provider: 'google'; idToken: string }
  | { provider: 'apple'; idToken: string; nonce: string | undefined };

/** The session with the sign-in server. It outlives restarts; failures carry a `code` such as "auth/wrong-password". */
export interface Auth {
  /** Before this the current user of the last run is not known yet. */
  ready(): Promise<void>;
  readonly currentUser: AuthUser | null;
  /** Proves to the service who asks; refreshed when it is about to expire, or at once. */
  idToken(isRenewed?: boolean): Promise<string | null>;
  /** The language of the mails that the sign-in server sends. */
  languageCode: string | null;

  signIn(credential: AuthCredential): Promise<void>;
  signInWithToken(customToken: string): Promise<void>;
  signOut(): Promise<void>;
  /** Reads the current user's record anew, for example after the address was verified. */
  reload(): Promise<void>;
  reauthenticate(credential: AuthCredential): Promise<void>;
  updateEmail(email: string): Promise<void>;
  updatePassword(password: string): Promise<void>;
  signInMethods(email: string): Promise<string[]>;
  sendPasswordReset(email: string): Promise<void>;
}
