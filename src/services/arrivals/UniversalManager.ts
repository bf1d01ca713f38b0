import { currentLanguage } from '../../i18n';
import { links } from '../../platform/links';
import { askForReview } from '../../platform/review';
import { openAddress } from '../openAddress';
import { getOpening } from './getOpening';

/** Opens an address that stands in a text or a menu. One that nothing can open leaves people where they are. */
async function showInnAppBrowser(address: string | null | undefined, forceBrowser = false) {
  if (!address?.trim()) return;
  const { way, url } = getOpening(address, forceBrowser);
  await links[way](url).catch(() => openAddress(url));
}

/** Opens one of the service's own pages, in the language of the app where its address leaves room for it. */
export const openPage = (address: string) =>
  void showInnAppBrowser(address.replace('{language}', currentLanguage()), true);

/** Asks how people like the app once the screen has come to rest; that it can't ask is no loss. */
function requestInAppReview() {
  setTimeout(() => void askForReview().catch(() => undefined), 5000);
}

export const UniversalManager = { showInnAppBrowser, requestInAppReview };
