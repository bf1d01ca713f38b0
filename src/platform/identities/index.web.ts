import { device } from '../device';
import type { AppleIdentities, GoogleIdentities } from './types';

export type { AppleIdentity } from './types';

/**
 * Asks for an address in place of the provider's sheet, optionally with a name: "Ada Lovelace <ada@example.com>".
 * The sign-in emulator takes the token unsigned.
 */
function askForIdentity(provider: string) {
  const typed = prompt(`Sign in with ${provider} as`)?.trim();
  if (!typed) return null;
  const [, name = '', email = typed] = /^(.*?)\s*<(.+)>$/.exec(typed) ?? [];
  const [firstName, lastName] = name.split(' ');
  const idToken = JSON.stringify({ sub: `${provider}-${email}`, email, email_verified: true });
  return { idToken, nonce: undefined, firstName: firstName || undefined, lastName };
}

export const google: GoogleIdentities = {
  signIn: async () => askForIdentity('Google')?.idToken ?? null,
  signOut: async () => {},
};

export const apple: AppleIdentities = {
  isSupported: device.os === 'ios',
  signIn: async () => askForIdentity('Apple'),
};

export const appleOnAndroid: AppleIdentities = {
  isSupported: device.os === 'android',
  signIn: async () => askForIdentity('Apple'),
};
