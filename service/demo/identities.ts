import { pbkdf2Sync } from 'node:crypto';

/** Those who can sign in. Their uids are firm, so that every world knows them although they share one sign-in server. */
export const identities = [
  { uid: 'admin', email: 'admin@example.com' },
  { uid: 'member', email: 'member@example.com', salt: 'c2FsdC1vZi1tZW1iZXI=' },
  { uid: 'new', email: 'new@example.com' },
] as const;

export const demoPassword = 'Passw0rd-12';

/** An address with a salt has the hash for its password at the sign-in server. */
export function passwordAtSignIn(salt?: string): string {
  return salt ? pbkdf2Sync(demoPassword, salt, 10_000, 64, 'sha1').toString('base64') : demoPassword;
}
