import { ApiModule } from '../../api';
import { inBackground, isUnknownAddress } from '../../api/failures';
import { currentLanguage } from '../../i18n';
import { keepSalt } from '../../services/account/passwords';
import { beginNavigation } from '../../services/navigation/beginNavigation';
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
  const isStillWanted = beginNavigation();
  const provider = await providerOf(email);
  if (!provider) return tell('resetPassword_error_unregisteredEmail');
  if (provider === 'password') await sendMail(email);
  // Whoever has gone back meanwhile, to try a password, stays there.
  if (!isStillWanted()) return;
  if (provider === 'password') return navigate('AuthResetPasswordCompleteScreen', { userEmail: email });
  const known = provider === 'external_institute' ? 'sso' : provider;
  navigate('AuthResetPasswordThirdPartyScreen', { userEmail: email, provider: known });
}

export const resetPassword = (email: string) => orTell(reset(email));

async function sendMail(email: string) {
  await ApiModule.User.POST_sendResetPasswordEmail(email, currentLanguage());
  // The new password goes to the sign-in server as it is typed. The old one needs its salt until then.
  inBackground(keepSalt(email).finally(() => ApiModule.User.DELETE_userSalt(email)));
}
