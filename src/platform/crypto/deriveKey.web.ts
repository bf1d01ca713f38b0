import { settings } from '../settings';
import type { DeriveKey } from './types';

const rounds = 10_000;
const bytes = (text: string) => new TextEncoder().encode(text);

export const deriveKey: DeriveKey = async (password, salt) => {
  const hash = settings.PASSWORD_HASH;
  // Browsers keep their own cryptography from plain http pages, localhost aside: a phone in the same network, say.
  if (!globalThis.crypto.subtle) {
    const { deriveSlowly } = await import('./deriveSlowly');
    return deriveSlowly(hash, bytes(password), bytes(salt), rounds);
  }
  const key = await crypto.subtle.importKey('raw', bytes(password), 'PBKDF2', false, ['deriveBits']);
  return new Uint8Array(
    await crypto.subtle.deriveBits({ name: 'PBKDF2', hash, salt: bytes(salt), iterations: rounds }, key, 512),
  );
};
