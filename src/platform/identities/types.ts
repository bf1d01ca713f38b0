export interface GoogleIdentities {
  /** Always asks the user which account; null when the answer holds no ID token. */
  signIn(): Promise<string | null>;
  signOut(): Promise<void>;
}

export interface AppleIdentity {
  idToken: string;
  nonce: string | undefined;
  /** Apple tells the name only at the very first sign-in. */
  firstName: string | undefined;
  lastName: string | undefined;
}

export interface AppleIdentities {
  readonly isSupported: boolean;
  /** Null when Apple vouches for nobody. */
  signIn(): Promise<AppleIdentity | null>;
}
