import { links } from '../platform/links';
import { settings } from '../platform/settings';
import { deviceInfo } from './deviceInfo';

/** Opens an address outside the app. One that nothing can open leaves people where they are. */
export const openAddress = (address: string) => links.open(address).catch(() => {});

/** The page of this app in the store of this phone. */
export const openStore = () => openAddress(deviceInfo.isAndroid ? settings.PLAY_STORE_URL : settings.APP_STORE_URL);
