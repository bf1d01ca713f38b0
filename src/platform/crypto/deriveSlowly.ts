import { sha1 } from '@noble/hashes/legacy.js';
import { pbkdf2Async } from '@noble/hashes/pbkdf2.js';
import { sha256, sha512 } from '@noble/hashes/sha2.js';

export function deriveSlowly(hash: string, password: Uint8Array, salt: Uint8Array, rounds: number) {
  const algorithm = { 'SHA-1': sha1, 'SHA-256': sha256, 'SHA-512': sha512 }[hash];
  if (!algorithm) throw new Error(`Unknown hash ${hash}`);
  return pbkdf2Async(algorithm, password, salt, { c: rounds, dkLen: 64 });
}
