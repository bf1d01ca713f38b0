import { sha1 } from '@noble/hashes/legacy.js';
import { pbkdf2Async } from '@noble/hashes/pbkdf2.js';
import { sha256, sha512 } from '@noble/hashes/sha2.js';

import { settings } from '../settings';

const hashes: Record<string, typeof sha1> = { 'SHA-1': sha1, 'SHA-256': sha256, 'SHA-512': sha512 };

/** Browsers keep their own cryptography from plain http pages, localhost aside: a phone in the same network, say. */
export async function deriveKey(password: string, salt: string) {
  const hash = hashes[settings.PASSWORD_HASH];
  if (!hash) throw new Error(`Unknown hash ${settings.PASSWORD_HASH}`);
  return pbkdf2Async(hash, password, salt, { c: 10_000, dkLen: 64 });
}
