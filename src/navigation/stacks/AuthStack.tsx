import { createStackNavigator } from '@react-navigation/stack';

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
import type { RouteParams } from '../../services/navigation/routes';
import { cardLayout } from '../screenLayout';
import { cardOptions } from './options';

const Stack = createStackNavigator<RouteParams>();

/** What a signed-out user can reach. */
export function AuthStack() {
  return (
    <Stack.Navigator initialRouteName="AuthLoginMainScreen" screenOptions={cardOptions} screenLayout={cardLayout}>
      <Stack.Screen name="AuthLoginMainScreen" component={AuthLoginMainScreen} />
      <Stack.Screen name="AuthEmailSignInScreen" getComponent={() => AuthEmailSignInScreen} />
      <Stack.Screen name="AuthEmailSignUpScreen" getComponent={() => AuthEmailSignUpScreen} />
      <Stack.Screen name="AuthSSOSignInScreen" getComponent={() => AuthSSOSignInScreen} />
      <Stack.Screen
        name="AuthEmailVerifyScreen"
        getComponent={() => AuthEmailVerifyScreen}
        options={{ gestureEnabled: false }}
      />
      <Stack.Screen name="AuthTermsScreen" getComponent={() => AuthTermsScreen} />
      <Stack.Screen name="ProfileInfoAddScreen" getComponent={() => AuthAddProfileScreen} />
      <Stack.Screen name="AuthResetPasswordCheckEmailScreen" getComponent={() => AuthResetPasswordCheckEmailScreen} />
      <Stack.Screen name="AuthResetPasswordCompleteScreen" getComponent={() => AuthResetPasswordCompleteScreen} />
      <Stack.Screen name="AuthResetPasswordThirdPartyScreen" getComponent={() => AuthResetPasswordThirdPartyScreen} />
    </Stack.Navigator>
  );
}
