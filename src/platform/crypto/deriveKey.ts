import { pbkdf2 } from 'react-native-quick-crypto';

import { settings } from '../settings';

/** PBKDF2 with 10000 rounds and the hash of the settings: 64 bytes that take a moment, but never stop the app. */
export const deriveKey = (password: string, salt: string) =>
  new Promise<Uint8Array>((resolve, reject) => {
    pbkdf2(password, salt, 10_000, 64, settings.PASSWORD_HASH, (error, key) =>
      error || !key ? reject(error ?? new Error('no key')) : resolve(new Uint8Array(key)),
    );
  });
