import { apiBase } from '../../api/bases';
import { openAddress } from '../openAddress';
import { StorageManager } from '../StorageManager';

const BEGUN = 'PARTNER_SIGN_IN';
/** Longer than anybody takes to sign in. */
const LONGEST_MS = 30 * 60_000;

/** Opens the sign-in page of an organisation, which comes back with a partner link. */
export async function openPartnerPage(partner: string) {
  await StorageManager.set(BEGUN, String(Date.now()));
  await openAddress(`${apiBase()}/partners/${partner}`);
}

/** Whether that page was opened on this device a short time ago. True only once. */
export async function takeBegun() {
  const begun = await StorageManager.get(BEGUN);
  await StorageManager.remove(BEGUN);
  return typeof begun === 'number' && Date.now() - begun < LONGEST_MS;
}
