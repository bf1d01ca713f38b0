import { SpaceCourseworkContentEditorScreen } from '../../screens/space/coursework/SpaceCourseworkContentEditorScreen';
import { SpaceCourseworkQuizAdminDashboardScreen } from '../../screens/space/quiz/SpaceCourseworkQuizAdminDashboardScreen';
import { SpaceCourseworkQuizResultScreen } from '../../screens/space/quiz/SpaceCourseworkQuizResultScreen';
import { SpaceCourseworkQuizTakingScreen } from '../../screens/space/quiz/SpaceCourseworkQuizTakingScreen';
import { SpaceSettingsActiveScreen } from '../../screens/space/settings/SpaceSettingsActiveScreen';
import { SpaceSettingsAdditionalFeaturesScreen } from '../../screens/space/settings/SpaceSettingsAdditionalFeaturesScreen';
import { SpaceSettingsInviteIntroScreen } from '../../screens/space/settings/SpaceSettingsInviteIntroScreen';
import { SpaceSettingsManageBlockMemberScreen } from '../../screens/space/settings/SpaceSettingsManageBlockMemberScreen';
import { SpaceSettingsMemberInviteScreen } from '../../screens/space/settings/SpaceSettingsMemberInviteScreen';
import { SpaceSettingsMemberManageScreen } from '../../screens/space/settings/SpaceSettingsMemberManageScreen';
import { SpaceSettingsModifyRoleScreen } from '../../screens/space/settings/SpaceSettingsModifyRoleScreen';
import { SpaceSettingsNameAndLogoScreen } from '../../screens/space/settings/SpaceSettingsNameAndLogoScreen';
import { SpaceSettingsParticipantsPermissionScreen } from '../../screens/space/settings/SpaceSettingsParticipantsPermissionScreen';
import { SpaceSettingsShareEntryCodeScreen } from '../../screens/space/settings/SpaceSettingsShareEntryCodeScreen';
import { SpaceSettingsZoomExternalScreen } from '../../screens/space/settings/SpaceSettingsZoomExternalScreen';
import { SurveyAdminDashBoardScreen } from '../../screens/space/survey/SurveyAdminDashBoardScreen';
import { SurveyViewerScreen } from '../../screens/space/survey/SurveyViewerScreen';
import { SpaceCourseworkContentViewerScreen } from '../../screens/space/viewer/SpaceCourseworkContentViewerScreen';
import { Stack } from './Stack';

/** Screens inside a space. */
export const spaceRoutes = (
  <>
    <Stack.Screen name="SpaceCourseworkContentEditorScreen" getComponent={() => SpaceCourseworkContentEditorScreen} />
    <Stack.Screen name="SpaceCourseworkContentViewerScreen" getComponent={() => SpaceCourseworkContentViewerScreen} />
    <Stack.Screen name="SpaceCourseworkQuizTakingScreen" getComponent={() => SpaceCourseworkQuizTakingScreen} />
    <Stack.Screen name="SpaceCourseworkQuizResultScreen" getComponent={() => SpaceCourseworkQuizResultScreen} />
    <Stack.Screen
      name="SpaceCourseworkQuizAdminDashboardScreen"
      getComponent={() => SpaceCourseworkQuizAdminDashboardScreen}
    />
    <Stack.Screen name="SurveyViewerScreen" getComponent={() => SurveyViewerScreen} />
    <Stack.Screen name="SurveyAdminDashBoardScreen" getComponent={() => SurveyAdminDashBoardScreen} />
    <Stack.Screen name="SpaceSettingsActiveScreen" getComponent={() => SpaceSettingsActiveScreen} />
    <Stack.Screen
      name="SpaceSettingsAdditionalFeaturesScreen"
      getComponent={() => SpaceSettingsAdditionalFeaturesScreen}
    />
    <Stack.Screen name="SpaceSettingsInviteIntroScreen" getComponent={() => SpaceSettingsInviteIntroScreen} />
    <Stack.Screen
      name="SpaceSettingsManageBlockMemberScreen"
      getComponent={() => SpaceSettingsManageBlockMemberScreen}
    />
    <Stack.Screen name="SpaceSettingsMemberInviteScreen" getComponent={() => SpaceSettingsMemberInviteScreen} />
    <Stack.Screen name="SpaceSettingsModifyRoleScreen" getComponent={() => SpaceSettingsModifyRoleScreen} />
    <Stack.Screen
      name="SpaceSettingsParticipantsPermissionScreen"
      getComponent={() => SpaceSettingsParticipantsPermissionScreen}
    />
    <Stack.Screen name="SpaceSettingsShareEntryCodeScreen" getComponent={() => SpaceSettingsShareEntryCodeScreen} />
    <Stack.Screen name="SpaceSettingsZoomExternalScreen" getComponent={() => SpaceSettingsZoomExternalScreen} />
    <Stack.Screen name="SpaceSettingsMemberManageScreen" getComponent={() => SpaceSettingsMemberManageScreen} />
    <Stack.Screen name="SpaceSettingsNameAndLogoScreen" getComponent={() => SpaceSettingsNameAndLogoScreen} />
  </>
);
