import { deriveKey, encryptAes, randomBytes } from '../platform/crypto';
import { settings } from '../platform/settings';

const alphabet = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';
const bytesOf = (text: string) => new TextEncoder().encode(text);
const toHex = (bytes: Uint8Array) => Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');

export const Crypto = {
  /** Shared with the server that keeps the watch log. */
  ENCRYPTION_KEY: settings.ENCRYPTION_KEY,
  IV_LENGTH: 16,

  /** What the sign-in server knows as the password where the service holds a salt for the address. */
  async pbkdf2(password: string, salt: string) {
    return btoa(String.fromCharCode(...(await deriveKey(password, salt))));
  },

  /** The hex of a new initialisation vector, a colon, and the hex of the enciphered text. */
  aes256cbc(text: string) {
    const iv = Crypto.makeRandomBuffer(Crypto.IV_LENGTH);
    return `${toHex(iv)}:${toHex(encryptAes(bytesOf(text), bytesOf(Crypto.ENCRYPTION_KEY), iv))}`;
  },

  /** Codes of letters and digits, each as likely as any other. */
  makeRandomBuffer(length: number) {
    // The last few of the 256 bytes would favour the first letters.
    const fair = 256 - (256 % alphabet.length);
    const codes: number[] = [];
    while (codes.length < length) {
      for (const byte of randomBytes(length - codes.length))
        if (byte < fair) codes.push(alphabet.charCodeAt(byte % alphabet.length));
    }
    return Uint8Array.from(codes);
  },
};
