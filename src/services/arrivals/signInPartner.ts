import { inBackground } from '../../api/failures';
import { auth } from '../../platform/auth';
import { deriveKey } from '../../platform/crypto';
import { script } from '../../platform/script';
import { FcmManager } from '../FcmManager';
import { ask } from '../overlays/ask';
import { orTell, tell } from '../overlays/tell';
import { StorageManager } from '../StorageManager';
import { mayRestart } from '../writing/writing';
import { keep } from './kept';
import { readPartnerLink, type PartnerLink } from './partnerLink';
import { takeBegun } from './partnerPage';

const USED_LINK = 'USED_PARTNER_LINK';

/** A hash of a link, since its token must not be stored. */
const markOf = async (link: string) => (await deriveKey(link, USED_LINK)).slice(0, 8).join('.');

/** Whether this link was the last one that was used, or declined. */
export const isUsed = async (link: string) => (await StorageManager.get(USED_LINK)) === (await markOf(link));

/** Signs in another account, without the push notifications and the language of the one before. */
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
  // A link or notification for one account is of no use to the next.
  if (nextLink || isSignedIn) await keep({ link: nextLink });
}

/** Anybody can send such a link, and people would then write into a stranger's account. So they are asked first. */
async function isWanted() {
  if (auth.currentUser)
    return ask({ title: 'partner_question_title', text: 'partner_question_text', action: 'Word_SignIn' });
  return (
    (await takeBegun()) ||
    ask({ title: 'Word_SignIn_With_SSO', text: 'partner_question_unasked', action: 'Word_SignIn' })
  );
}

/** Signs in by a link from the sign-in page of an organisation. */
export async function signInPartner(link: string) {
  const partner = readPartnerLink(link);
  if (!partner) return tell('total_alert_serverError', 'error');
  const maySignIn = (await isWanted()) && (await mayRestart());
  if (maySignIn && !(await orTell(changeAccount(partner)))) return;
  await StorageManager.set(USED_LINK, JSON.stringify(await markOf(link)));
  if (maySignIn) await script.restart();
}
