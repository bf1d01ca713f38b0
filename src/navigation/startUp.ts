import { inBackground, reportMistake } from '../api/failures';
import { setDeviceLocaleCodeToLangModule, setI18nLocale } from '../i18n';
import { auth, type AuthUser } from '../platform/auth';
import { script } from '../platform/script';
import { systemBars } from '../platform/systemBars';
import { isNewcomer } from '../services/account/knownAccount';
import { analytics } from '../services/analytics';
import { FcmManager } from '../services/FcmManager';
import { forgetHome } from '../services/institutes/lastHome';
import { ask } from '../services/overlays/ask';
import { StorageManager } from '../services/StorageManager';
import { StateAtoms, store } from '../state';
import { letIn, tellOfMaintenance } from './letIn';

/** Stays until it is answered: the signed-out screens alone would look as if somebody had signed them out. */
async function offerAnotherTry() {
  if (await ask({ title: 'unreachable_title', text: 'unreachable_text', action: 'Word_Retry' })) await script.restart();
}

function sendVisit() {
  analytics.sendDefaultUserProperties();
  analytics.sendEvent({ event: 'B010.visit', word: 'QUORVEL' });
}

/**
 * Prepares the run for whoever is signed in; true when that is a complete account. An incomplete one is led on by the
 * signed-out screens.
 */
export async function startUp(session: AuthUser | null): Promise<boolean> {
  systemBars.paintNavigationBar('white');
  const language = await StorageManager.get('LANGUAGE_CODE');
  if (language && session) setI18nLocale(language);
  else setDeviceLocaleCodeToLangModule();
  // A session may have ended by itself. The next person may speak another language, and gets no messages of the last one.
  if (!session) {
    inBackground(language ? FcmManager.deleteToken() : FcmManager.endLeftBehind());
    void StorageManager.remove('LANGUAGE_CODE');
    void forgetHome();
  }

  let isIn = false;
  try {
    if (session) isIn = await letIn(session, Boolean(language));
  } catch (error) {
    reportMistake(error);
    // Their session has ended, which shows only when it is used.
    if (!auth.currentUser) return startUp(null);
    setDeviceLocaleCodeToLangModule();
    if (session && (await isNewcomer(session, error))) return false;
    store.set(StateAtoms.UserAtom.isOutOfReach, true);
    if (!tellOfMaintenance(error)) void offerAnotherTry();
    return false;
  }
  sendVisit();
  return isIn;
}
