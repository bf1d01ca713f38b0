import { ApiModule } from '../../api';
import { amend, StateAtoms } from '../../state';
import type { Language } from '../../wire/accounts';
import { restartAfresh } from '../institutes/lastHome';
import { StorageManager } from '../StorageManager';
import { mayRestart } from '../writing/writing';

/**
 * Changes the language of the account and of this device, and starts anew in it. Refused, it leaves both as they are. Whoever
 * has something to finish first finds it at the next start.
 */
export async function changeLanguage(language: Language) {
  await ApiModule.User.PATCH_current_user({ language });
  await StorageManager.set('LANGUAGE_CODE', language);
  // The spaces have other names in it.
  if (await mayRestart()) return restartAfresh();
  // Meanwhile they may choose the old one again.
  amend(StateAtoms.UserAtom.state, (user) => ({ ...user, language }));
}
