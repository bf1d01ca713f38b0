import { ApiModule } from '../../api';
import { inBackground, isUnknownAddress } from '../../api/failures';
import { currentLanguage } from '../../i18n';
import { navigate } from '../../services/navigation/QuorvelNavigationModule';
import { orTell, tell } from '../../services/overlays/tell';

/** Nothing where the service knows no such address. */
async function providerOf(email: string) {
  try {
    return (await ApiModule.User.GET_userProviderByEmail(email)).data;
  } catch (error) {
    if (isUnknownAddress(error)) return undefined;
    throw error;
  }
}

/** Has the mail sent to an address that signs in with a password, and tells every other how it signs in. */
async function reset(email: string) {
  const provider = await providerOf(email);
  if (!provider) return tell('resetPassword_error_unregisteredEmail');
  if (provider === 'password') return sendMail(email);
  const known = provider === 'external_institute' ? 'sso' : provider;
  navigate('AuthResetPasswordThirdPartyScreen', { userEmail: email, provider: known });
}

export const resetPassword = (email: string) => orTell(reset(email));

async function sendMail(email: string) {
  await ApiModule.User.POST_sendResetPasswordEmail(email, currentLanguage());
  // The new password goes to the sign-in server as it is typed. The old one needs its salt until the mail is on its way.
  inBackground(ApiModule.User.DELETE_userSalt(email));
  navigate('AuthResetPasswordCompleteScreen', { userEmail: email });
}
