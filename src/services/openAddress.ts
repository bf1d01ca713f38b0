import { links } from '../platform/links';

/** Opens an address outside the app. One that nothing can open leaves people where they are. */
export const openAddress = (address: string) => links.open(address).catch(() => {});
