import { AuthAddProfileScreen } from '../../screens/auth/AuthAddProfileScreen';
import { AuthEmailSignInScreen } from '../../screens/auth/AuthEmailSignInScreen';
import { AuthEmailSignUpScreen } from '../../screens/auth/AuthEmailSignUpScreen';
import { AuthEmailVerifyScreen } from '../../screens/auth/AuthEmailVerifyScreen';
import { AuthLoginMainScreen } from '../../screens/auth/AuthLoginMainScreen';
import { AuthResetPasswordCheckEmailScreen } from '../../screens/auth/AuthResetPasswordCheckEmailScreen';
import { AuthResetPasswordCompleteScreen } from '../../screens/auth/AuthResetPasswordCompleteScreen';
import { AuthResetPasswordThirdPartyScreen } from '../../screens/auth/AuthResetPasswordThirdPartyScreen';
import { AuthSSOSignInScreen } from '../../screens/auth/AuthSSOSignInScreen';
import { AuthTermsScreen } from '../../screens/auth/AuthTermsScreen';
import { cardLayout } from '../screenLayout';
import { cardOptions } from './options';
import { Navigator, Screen } from './Stack';

/** What a signed-out user can reach. */
export function AuthStack() {
  return (
    <Navigator initialRouteName="AuthLoginMainScreen" screenOptions={cardOptions} screenLayout={cardLayout}>
      <Screen name="AuthLoginMainScreen" component={AuthLoginMainScreen} />
      <Screen name="AuthEmailSignInScreen" getComponent={() => AuthEmailSignInScreen} />
      <Screen name="AuthEmailSignUpScreen" getComponent={() => AuthEmailSignUpScreen} />
      <Screen name="AuthSSOSignInScreen" getComponent={() => AuthSSOSignInScreen} />
      <Screen
        name="AuthEmailVerifyScreen"
        getComponent={() => AuthEmailVerifyScreen}
        options={{ gestureEnabled: false }}
      />
      <Screen name="AuthTermsScreen" getComponent={() => AuthTermsScreen} />
      <Screen name="ProfileInfoAddScreen" getComponent={() => AuthAddProfileScreen} />
      <Screen name="AuthResetPasswordCheckEmailScreen" getComponent={() => AuthResetPasswordCheckEmailScreen} />
      <Screen name="AuthResetPasswordCompleteScreen" getComponent={() => AuthResetPasswordCompleteScreen} />
      <Screen name="AuthResetPasswordThirdPartyScreen" getComponent={() => AuthResetPasswordThirdPartyScreen} />
    </Navigator>
  );
}
