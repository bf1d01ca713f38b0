import { inBackground } from '../../api/failures';
import { auth } from '../../platform/auth';
import { deriveKey } from '../../platform/crypto';
import { script } from '../../platform/script';
import { FcmManager } from '../FcmManager';
import { ask } from '../overlays/ask';
import { orTell, tell } from '../overlays/tell';
import { StorageManager } from '../StorageManager';
import { mayStartAnew } from '../writing/writing';
import { keep } from './kept';
import { readPartnerLink, type PartnerLink } from './partnerLink';
import { takeBegun } from './partnerPage';

const USED_LINK = 'USED_PARTNER_LINK';

/** Tells a link without giving away the token in it. */
const markOf = async (link: string) => (await deriveKey(link, USED_LINK)).slice(0, 8).join('.');

/** Whether this was the last link that signed somebody in, or was refused by them. */
export const isUsed = async (link: string) => (await StorageManager.get(USED_LINK)) === (await markOf(link));

/** Whoever is signed in takes their push messages and their language with them. */
async function changeAccount({ token, nextLink }: PartnerLink) {
  const isSignedIn = auth.currentUser !== null;
  if (isSignedIn) await FcmManager.deleteToken();
  try {
    await auth.signInWithToken(token);
  } catch (error) {
    if (isSignedIn) inBackground(FcmManager.registerToken());
    throw error;
  }
  await StorageManager.remove('LANGUAGE_CODE');
  // What one person came for is of no use to the next.
  if (nextLink || isSignedIn) await keep({ link: nextLink });
}

/** Anybody can make such a link, and what is written then would be theirs. */
async function isWanted() {
  if (auth.currentUser)
    return ask({ title: 'partner_question_title', text: 'partner_question_text', action: 'Word_SignIn' });
  return (
    (await takeBegun()) ||
    ask({ title: 'Word_SignIn_With_SSO', text: 'partner_question_unasked', action: 'Word_SignIn' })
  );
}

/** Signs in whoever comes back from the sign-in page of their organisation. */
export async function signInPartner(link: string) {
  const partner = readPartnerLink(link);
  if (!partner) return tell('total_alert_serverError', 'error');
  const maySignIn = (await isWanted()) && (await mayStartAnew());
  if (maySignIn && !(await orTell(changeAccount(partner)))) return;
  await StorageManager.set(USED_LINK, JSON.stringify(await markOf(link)));
  if (maySignIn) await script.restart();
}
