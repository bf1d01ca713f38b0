import { PlaceholderScreen } from '../PlaceholderScreen';
import { Stack } from './Stack';

/** Screens inside a space. */
export const spaceRoutes = (
  <>
    <Stack.Screen name="SpaceCourseworkContentEditorScreen" component={PlaceholderScreen} />
    <Stack.Screen name="SpaceCourseworkContentViewerScreen" component={PlaceholderScreen} />
    <Stack.Screen name="SpaceCourseworkQuizTakingScreen" component={PlaceholderScreen} />
    <Stack.Screen name="SpaceCourseworkQuizResultScreen" component={PlaceholderScreen} />
    <Stack.Screen name="SpaceCourseworkQuizAdminDashboardScreen" component={PlaceholderScreen} />
    <Stack.Screen name="SurveyViewerScreen" component={PlaceholderScreen} />
    <Stack.Screen name="SurveyAdminDashBoardScreen" component={PlaceholderScreen} />
    <Stack.Screen name="SpaceSettingsActiveScreen" component={PlaceholderScreen} />
    <Stack.Screen name="SpaceSettingsAdditionalFeaturesScreen" component={PlaceholderScreen} />
    <Stack.Screen name="SpaceSettingsInviteIntroScreen" component={PlaceholderScreen} />
    <Stack.Screen name="SpaceSettingsManageBlockMemberScreen" component={PlaceholderScreen} />
    <Stack.Screen name="SpaceSettingsMemberInviteScreen" component={PlaceholderScreen} />
    <Stack.Screen name="SpaceSettingsModifyRoleScreen" component={PlaceholderScreen} />
    <Stack.Screen name="SpaceSettingsParticipantsPermissionScreen" component={PlaceholderScreen} />
    <Stack.Screen name="SpaceSettingsShareEntryCodeScreen" component={PlaceholderScreen} />
    <Stack.Screen name="SpaceSettingsZoomExternalScreen" component={PlaceholderScreen} />
    <Stack.Screen name="SpaceSettingsMemberManageScreen" component={PlaceholderScreen} />
    <Stack.Screen name="SpaceSettingsNameAndLogoScreen" component={PlaceholderScreen} />
  </>
);
