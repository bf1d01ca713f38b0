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
import { contentIdOf, type ContentTarget } from '../../services/navigation/routes';
import { Screen } from './Stack';

/** Another content is another screen, also where one of its kind lies below. */
const idOfContent = ({ params = {} }: { params?: ContentTarget }) => String(contentIdOf(params));

/** Screens inside a space. */
export const spaceRoutes = (
  <>
    <Screen name="SpaceCourseworkContentEditorScreen" getComponent={() => SpaceCourseworkContentEditorScreen} />
    <Screen
      name="SpaceCourseworkContentViewerScreen"
      getId={idOfContent}
      getComponent={() => SpaceCourseworkContentViewerScreen}
    />
    <Screen
      name="SpaceCourseworkQuizTakingScreen"
      getId={idOfContent}
      getComponent={() => SpaceCourseworkQuizTakingScreen}
    />
    <Screen name="SpaceCourseworkQuizResultScreen" getComponent={() => SpaceCourseworkQuizResultScreen} />
    <Screen
      name="SpaceCourseworkQuizAdminDashboardScreen"
      getId={idOfContent}
      getComponent={() => SpaceCourseworkQuizAdminDashboardScreen}
    />
    <Screen name="SurveyViewerScreen" getComponent={() => SurveyViewerScreen} />
    <Screen name="SurveyAdminDashBoardScreen" getComponent={() => SurveyAdminDashBoardScreen} />
    <Screen name="SpaceSettingsActiveScreen" getComponent={() => SpaceSettingsActiveScreen} />
    <Screen name="SpaceSettingsAdditionalFeaturesScreen" getComponent={() => SpaceSettingsAdditionalFeaturesScreen} />
    <Screen name="SpaceSettingsInviteIntroScreen" getComponent={() => SpaceSettingsInviteIntroScreen} />
    <Screen name="SpaceSettingsManageBlockMemberScreen" getComponent={() => SpaceSettingsManageBlockMemberScreen} />
    <Screen name="SpaceSettingsMemberInviteScreen" getComponent={() => SpaceSettingsMemberInviteScreen} />
    <Screen name="SpaceSettingsModifyRoleScreen" getComponent={() => SpaceSettingsModifyRoleScreen} />
    <Screen
      name="SpaceSettingsParticipantsPermissionScreen"
      getComponent={() => SpaceSettingsParticipantsPermissionScreen}
    />
    <Screen name="SpaceSettingsShareEntryCodeScreen" getComponent={() => SpaceSettingsShareEntryCodeScreen} />
    <Screen name="SpaceSettingsZoomExternalScreen" getComponent={() => SpaceSettingsZoomExternalScreen} />
    <Screen name="SpaceSettingsMemberManageScreen" getComponent={() => SpaceSettingsMemberManageScreen} />
    <Screen name="SpaceSettingsNameAndLogoScreen" getComponent={() => SpaceSettingsNameAndLogoScreen} />
  </>
);
