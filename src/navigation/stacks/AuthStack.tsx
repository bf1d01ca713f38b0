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
import { cardOptions } from './options';

const Stack = createStackNavigator<RouteParams>();

/** What a signed-out user can reach. */
export function AuthStack() {
  return (
    <Stack.Navigator initialRouteName="AuthLoginMainScreen" screenOptions={cardOptions}>
      <Stack.Screen name="AuthLoginMainScreen" component={AuthLoginMainScreen} />
      <Stack.Screen name="AuthEmailSignInScreen" component={AuthEmailSignInScreen} />
      <Stack.Screen name="AuthEmailSignUpScreen" component={AuthEmailSignUpScreen} />
      <Stack.Screen name="AuthSSOSignInScreen" component={AuthSSOSignInScreen} />
      <Stack.Screen
        name="AuthEmailVerifyScreen"
        component={AuthEmailVerifyScreen}
        options={{ gestureEnabled: false }}
      />
      <Stack.Screen name="AuthTermsScreen" component={AuthTermsScreen} />
      <Stack.Screen name="ProfileInfoAddScreen" component={AuthAddProfileScreen} />
      <Stack.Screen name="AuthResetPasswordCheckEmailScreen" component={AuthResetPasswordCheckEmailScreen} />
      <Stack.Screen name="AuthResetPasswordCompleteScreen" component={AuthResetPasswordCompleteScreen} />
      <Stack.Screen name="AuthResetPasswordThirdPartyScreen" component={AuthResetPasswordThirdPartyScreen} />
    </Stack.Navigator>
  );
}
