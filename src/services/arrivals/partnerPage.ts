import { apiBase } from '../../api/bases';
import { openAddress } from '../openAddress';
import { StorageManager } from '../StorageManager';

const BEGUN = 'PARTNER_SIGN_IN';
/** Longer than anybody takes to sign in. */
const LONGEST_MS = 30 * 60_000;

/** The organisation's own page signs its member in and comes back with a link that the app knows. */
export async function openPartnerPage(partner: string) {
  await StorageManager.set(BEGUN, String(Date.now()));
  await openAddress(`${apiBase()}/partners/${partner}`);
}

/** Whether somebody here is waiting for that link. Whoever asks has got it. */
export async function takeBegun() {
  const begun = await StorageManager.get(BEGUN);
  await StorageManager.remove(BEGUN);
  return typeof begun === 'number' && Date.now() - begun < LONGEST_MS;
}
