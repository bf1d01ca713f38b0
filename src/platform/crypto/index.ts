import { cbc } from '@noble/ciphers/aes.js';
import { getRandomBytes, randomUUID } from 'expo-crypto';

export { deriveKey } from './deriveKey';

export const randomBytes = (count: number): Uint8Array => getRandomBytes(count);

/** A random version-4 UUID. */
export const randomId = (): string => randomUUID();

/** AES in CBC mode with PKCS#7 padding; a key of 32 bytes makes it AES-256. */
export const encryptAes = (plain: Uint8Array, key: Uint8Array, iv: Uint8Array): Uint8Array =>
  cbc(key, iv).encrypt(plain);
