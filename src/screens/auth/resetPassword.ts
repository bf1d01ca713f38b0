import { ApiModule } from '../../api';
import { refusalOf } from '../../api/failures';
import { currentLanguage } from '../../i18n';
import { navigate } from '../../services/navigation/QuorvelNavigationModule';
import { tell } from '../../services/overlays/tell';

const sayUnknown = () => tell('resetPassword_error_unregisteredEmail');

/** Has the mail sent to an address that signs in with a password, and tells every other how it signs in. */
export async function resetPassword(email: string) {
  let provider: string;
  try {
    ({ data: provider } = await ApiModule.User.GET_userProviderByEmail(email));
  } catch (error) {
    const status = refusalOf(error)?.status;
    if (status === 400 || status === 404 || status === 500) sayUnknown();
    return;
  }
  if (provider === 'password') return sendMail(email);
  const known = provider === 'external_institute' ? 'sso' : provider;
  navigate('AuthResetPasswordThirdPartyScreen', { userEmail: email, provider: known });
}

async function sendMail(email: string) {
  // The new password goes to the sign-in server as it is typed, so the salt of the old one must not be used again.
  ApiModule.User.DELETE_userSalt(email).catch(() => {});
  try {
    await ApiModule.User.POST_sendResetPasswordEmail(email, currentLanguage());
  } catch {
    return sayUnknown();
  }
  navigate('AuthResetPasswordCompleteScreen', { userEmail: email });
}
