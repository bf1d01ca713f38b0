import { PlaceholderScreen } from '../PlaceholderScreen';
import { transparentModalOption } from './options';
import { Stack } from './Stack';

/** The account and its settings. */
export const myPageRoutes = (
  <>
    <Stack.Screen name="MyPageScreenForEmptyInstituteScreen" component={PlaceholderScreen} />
    <Stack.Screen name="MyEditInstituteProfileScreen" component={PlaceholderScreen} options={transparentModalOption} />
    <Stack.Screen name="MySettingsScreen" component={PlaceholderScreen} options={transparentModalOption} />
    <Stack.Screen name="MyContactQuorvelScreen" component={PlaceholderScreen} />
    <Stack.Screen name="MySettingsNotificationItemsScreen" component={PlaceholderScreen} />
    <Stack.Screen name="MySettingsMarketingInformationScreen" component={PlaceholderScreen} />
    <Stack.Screen name="MySettingsPushItemsScreen" component={PlaceholderScreen} />
    <Stack.Screen name="MySettingsPolicyItemsScreen" component={PlaceholderScreen} />
    <Stack.Screen name="MySettingsLanguageScreen" component={PlaceholderScreen} />
    <Stack.Screen name="MySettingsAccountInfoScreen" component={PlaceholderScreen} />
    <Stack.Screen
      name="MySettingsEditMasterProfileScreen"
      component={PlaceholderScreen}
      options={transparentModalOption}
    />
    <Stack.Screen name="MySettingsCheckPasswordScreen" component={PlaceholderScreen} />
    <Stack.Screen name="MySettingsChangePasswordScreen" component={PlaceholderScreen} />
    <Stack.Screen name="MySettingsDeleteAccountSpaceScreen" component={PlaceholderScreen} />
    <Stack.Screen name="MySettingsDeleteAccountScreen" component={PlaceholderScreen} />
    <Stack.Screen name="MySettingsDeleteAccountCheckPasswordScreen" component={PlaceholderScreen} />
    <Stack.Screen name="MySettingsDeleteAccountReasonScreen" component={PlaceholderScreen} />
  </>
);
