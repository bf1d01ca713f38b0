import { createStackNavigator } from '@react-navigation/stack';

import { AuthEmailSignInScreen } from '../../screens/auth/AuthEmailSignInScreen';
import { AuthLoginMainScreen } from '../../screens/auth/AuthLoginMainScreen';
import type { RouteParams } from '../../services/navigation/routes';
import { PlaceholderScreen } from '../PlaceholderScreen';
import { cardOptions } from './options';

const Stack = createStackNavigator<RouteParams>();

/** What a signed-out user can reach. */
export function AuthStack() {
  return (
    <Stack.Navigator initialRouteName="AuthLoginMainScreen" screenOptions={cardOptions}>
      <Stack.Screen name="AuthLoginMainScreen" component={AuthLoginMainScreen} />
      <Stack.Screen name="AuthEmailSignInScreen" component={AuthEmailSignInScreen} />
      <Stack.Screen name="AuthEmailSignUpScreen" component={PlaceholderScreen} />
      <Stack.Screen name="AuthSSOSignInScreen" component={PlaceholderScreen} />
      <Stack.Screen name="AuthEmailVerifyScreen" component={PlaceholderScreen} options={{ gestureEnabled: false }} />
      <Stack.Screen name="AuthTermsScreen" component={PlaceholderScreen} />
      <Stack.Screen name="ProfileInfoAddScreen" component={PlaceholderScreen} />
      <Stack.Screen name="AuthResetPasswordCheckEmailScreen" component={PlaceholderScreen} />
      <Stack.Screen name="AuthResetPasswordCompleteScreen" component={PlaceholderScreen} />
      <Stack.Screen name="AuthResetPasswordThirdPartyScreen" component={PlaceholderScreen} />
    </Stack.Navigator>
  );
}
