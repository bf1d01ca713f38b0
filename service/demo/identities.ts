import { pbkdf2Sync } from 'node:crypto';

export interface Identity {
  uid: string;
  email: string;
  /** For the hash that the sign-in server has in place of the password. */
  salt?: string;
  /** Signs in there, and has no password. */
  provider?: 'google.com' | 'external_institute';
}

/** Those who can sign in. Their uids are firm, so that every world knows them although they share one sign-in server. */
export const identities = [
  { uid: 'admin', email: 'admin@example.com' },
  { uid: 'member', email: 'member@example.com', salt: 'c2FsdC1vZi1tZW1iZXI=' },
  { uid: 'new', email: 'new@example.com' },
  { uid: 'google', email: 'google@example.com', provider: 'google.com' },
  { uid: 'partner', email: 'partner@example.com', provider: 'external_institute' },
] as const satisfies Identity[];

export const demoPassword = 'Passw0rd-12';

/** An address with a salt has the hash for its password at the sign-in server. */
export function passwordAtSignIn(salt?: string): string {
  return salt ? pbkdf2Sync(demoPassword, salt, 10_000, 64, 'sha1').toString('base64') : demoPassword;
}
