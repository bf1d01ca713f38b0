import { secureStorage, storage } from '../platform/storage';

/** These hold plain text; every other key holds JSON. */
const plainTextKeys = ['LANGUAGE_CODE', 'ON_BOARDING_4.0_MAIN_220812', 'NEXT_LINK'] as const;
type PlainTextKey = (typeof plainTextKeys)[number];

const isPlainText = (key: string): key is PlainTextKey => plainTextKeys.some((plain) => plain === key);
const quietly = (work: Promise<void>) => work.catch(() => {});

/** What the app keeps on the device. No operation fails towards its caller: what can't be read isn't there. */
function get(key: PlainTextKey): Promise<string | undefined>;
function get(key: string): Promise<unknown>;
async function get(key: string): Promise<unknown> {
  try {
    const text = await storage.get(key);
    if (text === null) return undefined;
    return isPlainText(key) ? text : JSON.parse(text);
  } catch {
    return undefined;
  }
}

export const StorageManager = {
  get,
  set: (key: string, text: string) => quietly(storage.set(key, text)),
  remove: (key: string) => quietly(storage.remove(key)),

  getSecure: async (key: string) => (await secureStorage.get(key).catch(() => null)) ?? undefined,
  setSecure: (key: string, text: string) => quietly(secureStorage.set(key, text)),
  removeSecure: (key: string) => quietly(secureStorage.remove(key)),
};
