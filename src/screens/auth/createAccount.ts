import { ApiModule } from '../../api';
import { auth } from '../../platform/auth';
import { deviceInfo } from '../../services/deviceInfo';
import { termsOf, type Agreement } from './agreement';

/** Creates the account of whoever is signed in; returns whether he has one. */
export async function createAccount(agreed: Agreement): Promise<boolean> {
  const { email, uid: uuid } = auth.currentUser ?? {};
  if (!email || !uuid) return false;
  const { languageCode: language } = deviceInfo;
  try {
    await ApiModule.User.POST_user({ email, uuid, platform: 'app', language, terms: termsOf(agreed) });
    return true;
  } catch {
    // A second account is refused to whoever comes back from the next screen or missed the first answer.
    return ApiModule.User.GET_current_user().then(
      ({ data }) => Boolean(data.email),
      () => false,
    );
  }
}
