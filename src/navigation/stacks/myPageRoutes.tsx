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
import { Group, Screen } from './Stack';

/** The account and its settings. */
export const myPageRoutes = (
  <>
    <Screen name="MyPageScreenForEmptyInstituteScreen" getComponent={() => MyPageScreenForEmptyInstituteScreen} />
    <Screen name="MyContactQuorvelScreen" getComponent={() => MyContactQuorvelScreen} />
    <Screen name="MySettingsNotificationItemsScreen" getComponent={() => MySettingsNotificationItemsScreen} />
    <Screen name="MySettingsMarketingInformationScreen" getComponent={() => MySettingsMarketingInformationScreen} />
    <Screen name="MySettingsPushItemsScreen" getComponent={() => MySettingsPushItemsScreen} />
    <Screen name="MySettingsPolicyItemsScreen" getComponent={() => MySettingsPolicyItemsScreen} />
    <Screen name="MySettingsLanguageScreen" getComponent={() => MySettingsLanguageScreen} />
    <Screen name="MySettingsAccountInfoScreen" getComponent={() => MySettingsAccountInfoScreen} />
    <Screen name="MySettingsCheckPasswordScreen" getComponent={() => MySettingsCheckPasswordScreen} />
    <Screen name="MySettingsChangePasswordScreen" getComponent={() => MySettingsChangePasswordScreen} />
    <Screen name="MySettingsDeleteAccountSpaceScreen" getComponent={() => MySettingsDeleteAccountSpaceScreen} />
    <Screen name="MySettingsDeleteAccountScreen" getComponent={() => MySettingsDeleteAccountScreen} />
    <Screen
      name="MySettingsDeleteAccountCheckPasswordScreen"
      getComponent={() => MySettingsDeleteAccountCheckPasswordScreen}
    />
    <Screen name="MySettingsDeleteAccountReasonScreen" getComponent={() => MySettingsDeleteAccountReasonScreen} />
    <Group screenOptions={transparentModalOption}>
      <Screen name="MyEditInstituteProfileScreen" getComponent={() => MyEditInstituteProfileScreen} />
      <Screen name="MySettingsScreen" getComponent={() => MySettingsScreen} />
      <Screen name="MySettingsEditMasterProfileScreen" getComponent={() => MySettingsEditMasterProfileScreen} />
    </Group>
  </>
);
