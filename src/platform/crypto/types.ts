/** PBKDF2 with 10000 rounds and the hash of the settings: 64 bytes that take a moment, but never stop the app. */
export type DeriveKey = (password: string, salt: string) => Promise<Uint8Array>;
