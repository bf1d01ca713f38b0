import { secureStorage, storage } from '../platform/storage';

/** These hold plain text; every other key holds JSON. */
const plainTextKeys = ['LANGUAGE_CODE', 'ON_BOARDING_4.0_MAIN_220812', 'NEXT_LINK'] as const;
type PlainTextKey = (typeof plainTextKeys)[number];

const isPlainText = (key: string): key is PlainTextKey => plainTextKeys.some((plain) => plain === key);

/** What the app keeps on the device. No operation fails towards its caller: what can't be read isn't there. */
function get(key: PlainTextKey): Promise<string | undefined>;
function get(key: string): Promise<unknown>;
async function get(key: string): Promise<unknown> {
  const text = await storage.get(key);
  if (text === null) return undefined;
  if (isPlainText(key)) return text;
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

export const StorageManager = {
  get,
  set: (key: string, text: string) => storage.set(key, text),
  remove: (key: string) => storage.remove(key),

  getSecure: async (key: string) => (await secureStorage.get(key)) ?? undefined,
  setSecure: (key: string, text: string) => secureStorage.set(key, text),
  removeSecure: (key: string) => secureStorage.remove(key),
};
