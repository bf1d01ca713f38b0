import { MyContactQuorvelScreen } from '../../screens/contact/MyContactQuorvelScreen';
import { MyEditInstituteProfileScreen } from '../../screens/myPage/MyEditInstituteProfileScreen';
import { MyPageScreenForEmptyInstituteScreen } from '../../screens/myPage/MyPageScreenForEmptyInstituteScreen';
import { MySettingsAccountInfoScreen } from '../../screens/myPage/MySettingsAccountInfoScreen';
import { MySettingsChangePasswordScreen } from '../../screens/myPage/MySettingsChangePasswordScreen';
import { MySettingsCheckPasswordScreen } from '../../screens/myPage/MySettingsCheckPasswordScreen';
import { MySettingsDeleteAccountCheckPasswordScreen } from '../../screens/myPage/MySettingsDeleteAccountCheckPasswordScreen';
import { MySettingsDeleteAccountReasonScreen } from '../../screens/myPage/MySettingsDeleteAccountReasonScreen';
import { MySettingsDeleteAccountScreen } from '../../screens/myPage/MySettingsDeleteAccountScreen';
import { MySettingsDeleteAccountSpaceScreen } from '../../screens/myPage/MySettingsDeleteAccountSpaceScreen';
import { MySettingsEditMasterProfileScreen } from '../../screens/myPage/MySettingsEditMasterProfileScreen';
import { MySettingsLanguageScreen } from '../../screens/myPage/MySettingsLanguageScreen';
import { MySettingsMarketingInformationScreen } from '../../screens/myPage/MySettingsMarketingInformationScreen';
import { MySettingsNotificationItemsScreen } from '../../screens/myPage/MySettingsNotificationItemsScreen';
import { MySettingsPolicyItemsScreen } from '../../screens/myPage/MySettingsPolicyItemsScreen';
import { MySettingsPushItemsScreen } from '../../screens/myPage/MySettingsPushItemsScreen';
import { MySettingsScreen } from '../../screens/myPage/MySettingsScreen';
import { transparentModalOption } from './options';
import { Stack } from './Stack';

/** The account and its settings. */
export const myPageRoutes = (
  <>
    <Stack.Screen name="MyPageScreenForEmptyInstituteScreen" getComponent={() => MyPageScreenForEmptyInstituteScreen} />
    <Stack.Screen
      name="MyEditInstituteProfileScreen"
      getComponent={() => MyEditInstituteProfileScreen}
      options={transparentModalOption}
    />
    <Stack.Screen name="MySettingsScreen" getComponent={() => MySettingsScreen} options={transparentModalOption} />
    <Stack.Screen name="MyContactQuorvelScreen" getComponent={() => MyContactQuorvelScreen} />
    <Stack.Screen name="MySettingsNotificationItemsScreen" getComponent={() => MySettingsNotificationItemsScreen} />
    <Stack.Screen
      name="MySettingsMarketingInformationScreen"
      getComponent={() => MySettingsMarketingInformationScreen}
    />
    <Stack.Screen name="MySettingsPushItemsScreen" getComponent={() => MySettingsPushItemsScreen} />
    <Stack.Screen name="MySettingsPolicyItemsScreen" getComponent={() => MySettingsPolicyItemsScreen} />
    <Stack.Screen name="MySettingsLanguageScreen" getComponent={() => MySettingsLanguageScreen} />
    <Stack.Screen name="MySettingsAccountInfoScreen" getComponent={() => MySettingsAccountInfoScreen} />
    <Stack.Screen
      name="MySettingsEditMasterProfileScreen"
      getComponent={() => MySettingsEditMasterProfileScreen}
      options={transparentModalOption}
    />
    <Stack.Screen name="MySettingsCheckPasswordScreen" getComponent={() => MySettingsCheckPasswordScreen} />
    <Stack.Screen name="MySettingsChangePasswordScreen" getComponent={() => MySettingsChangePasswordScreen} />
    <Stack.Screen name="MySettingsDeleteAccountSpaceScreen" getComponent={() => MySettingsDeleteAccountSpaceScreen} />
    <Stack.Screen name="MySettingsDeleteAccountScreen" getComponent={() => MySettingsDeleteAccountScreen} />
    <Stack.Screen
      name="MySettingsDeleteAccountCheckPasswordScreen"
      getComponent={() => MySettingsDeleteAccountCheckPasswordScreen}
    />
    <Stack.Screen name="MySettingsDeleteAccountReasonScreen" getComponent={() => MySettingsDeleteAccountReasonScreen} />
  </>
);
