import { auth } from '../platform/auth';
import { deriveKey } from '../platform/crypto';
import { links } from '../platform/links';
import { script } from '../platform/script';
import { StorageManager } from '../services/StorageManager';
import { StateAtoms, store } from '../state';
import { readPartnerLink, type PartnerLink } from './partnerLink';

const USED_LINK = 'USED_PARTNER_LINK';

/** Tells a link without giving away the token in it. */
const markOf = async (url: string) => (await deriveKey(url, USED_LINK)).slice(0, 8).join('.');

async function signInPartner({ token, nextLink }: PartnerLink, url: string) {
  const mark = await markOf(url);
  // The link that opened the app is there again after every restart, also after the one that it causes itself.
  if ((await StorageManager.get(USED_LINK)) === mark) return;
  if (nextLink) await StorageManager.set('NEXT_LINK', nextLink);
  await auth.signInWithToken(token);
  await StorageManager.set(USED_LINK, JSON.stringify(mark));
  await script.restart();
}

function take(url: string) {
  const partner = readPartnerLink(url);
  // An expired token or a missing network leaves everything as it was.
  if (partner) signInPartner(partner, url).catch(() => {});
  store.set(StateAtoms.NotificationAtom.deepLinkPath, url);
}

/** Takes the link that opened the app and those that arrive while it runs. A signed-out user finds his after signing in. */
export function listenToLinks(isSignedOut: boolean) {
  links.onLink((url) => {
    if (isSignedOut && !readPartnerLink(url)) void StorageManager.set('NEXT_LINK', url);
    take(url);
  });
  void links.launchLink().then((url) => url && take(url));
}
