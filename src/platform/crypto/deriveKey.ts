import { pbkdf2 } from 'react-native-quick-crypto';

import { settings } from '../settings';
import type { DeriveKey } from './types';

export const deriveKey: DeriveKey = (password, salt) =>
  new Promise((resolve, reject) => {
    pbkdf2(password, salt, 10_000, 64, settings.PASSWORD_HASH, (error, key) =>
      error || !key ? reject(error ?? new Error('no key')) : resolve(new Uint8Array(key)),
    );
  });
