import type { TextKey } from '../i18n';
import { links } from '../platform/links';
import { settings } from '../platform/settings';
import { deviceInfo } from './deviceInfo';
import { ask } from './overlays/ask';
import { orTell } from './overlays/tell';

/** Opens an address outside the app, and says so when nothing can. */
export const openAddress = (address: string) => orTell(links.open(address));

/** The page of this app in the store of this phone. */
export const openStore = () => openAddress(deviceInfo.isAndroid ? settings.PLAY_STORE_URL : settings.APP_STORE_URL);

/** Leads whoever has refused the app something, and misses it now, to where they can allow it. */
export async function offerSettings(text: TextKey) {
  if (await ask({ text, action: 'Word_Settings' })) await links.openSettings();
}
