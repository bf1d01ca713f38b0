import { ApiModule } from '../../api';
import { auth } from '../../platform/auth';
import { script } from '../../platform/script';
import { deviceInfo } from '../../services/deviceInfo';
import { termsOf, type Agreement } from './agreement';

/** Creates the account of whoever is signed in. */
export async function createAccount(agreed: Agreement) {
  const { email, uid: uuid } = auth.currentUser ?? {};
  if (!email || !uuid) throw new Error('Nobody with an address is signed in');
  const { languageCode: language } = deviceInfo;
  try {
    await ApiModule.User.POST_user({ email, uuid, platform: 'app', language, terms: termsOf(agreed) });
  } catch (refusal) {
    // A second account is refused to whoever comes back from the next screen or missed the first answer.
    const { data } = await ApiModule.User.GET_current_user();
    if (!data.email) throw refusal;
    // The next page would write over name and picture.
    if (data.profile) await script.restart();
  }
}
