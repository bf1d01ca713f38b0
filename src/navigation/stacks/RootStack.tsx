import { EmptyInstituteFullScreenModal } from '../../screens/home/EmptyInstituteFullScreenModal';
import { HomeSpaceInvitationScreen } from '../../screens/home/HomeSpaceInvitationScreen';
import { MyInstituteListFullScreenModal } from '../../screens/home/MyInstituteListFullScreenModal';
import { MySpaceListFullScreenModal } from '../../screens/home/MySpaceListFullScreenModal';
import { ActionSheetModal } from '../../screens/overlays/ActionSheetModal';
import { DialogModal } from '../../screens/overlays/DialogModal';
import { ToastModal } from '../../screens/overlays/ToastModal';
import { SpaceChangeTagScreen } from '../../screens/space/community/tags/SpaceChangeTagScreen';
import { SpaceTagFilterScreen } from '../../screens/space/community/tags/SpaceTagFilterScreen';
import { ExplainCourseworkFullScreenModal } from '../../screens/space/coursework/ExplainCourseworkFullScreenModal';
import { SectionOverallFullScreenModal } from '../../screens/space/coursework/SectionOverallFullScreenModal';
import { SelectContentFullScreenModal } from '../../screens/space/coursework/SelectContentFullScreenModal';
import { TypeDescriptionFullScreenModal } from '../../screens/space/coursework/TypeDescriptionFullScreenModal';
import { CreateSpaceSelectTypeFullScreenModal } from '../../screens/space/creation/CreateSpaceSelectTypeScreen';
import { CreateSpaceTypeCodeFullScreenModal } from '../../screens/space/creation/CreateSpaceTypeCodeScreen';
import { SpaceCommunityDetailScreen } from '../../screens/space/discussion/SpaceCommunityDetailScreen';
import { SpaceCommunityFeedbackChatScreen } from '../../screens/space/discussion/SpaceCommunityFeedbackChatScreen';
import { SpaceCommunityFeedbackMakeRoomScreen } from '../../screens/space/discussion/SpaceCommunityFeedbackMakeRoomScreen';
import { SpaceCommunityFeedBackRoomScreen } from '../../screens/space/discussion/SpaceCommunityFeedBackRoomScreen';
import { ShortcutOverallFullScreenModal } from '../../screens/space/shortcuts/ShortcutOverallFullScreenModal';
import { SpaceSurveyStatusFullScreenModal } from '../../screens/space/survey/SpaceSurveyStatusFullScreenModal';
import { StateAtoms, useAtomValue } from '../../state';
import { cardLayout } from '../screenLayout';
import { GlobalNavigationBar } from '../tabs/GlobalNavigationBar';
import { LocalNavigationBar } from '../tabs/LocalNavigationBar';
import { createSpaceRoutes } from './createSpaceRoutes';
import { myPageRoutes } from './myPageRoutes';
import { bottomSheetOption, cardOptions, modalOption, transparentModalOption } from './options';
import { spaceRoutes } from './spaceRoutes';
import { Group, Navigator, Screen } from './Stack';

/** What a signed-in user can reach. After a move to the previous content, screens come from the left. */
export function RootStack() {
  const isTurned = useAtomValue(StateAtoms.ScreenAtom.navigationGestureDirectionAtom) === 'prev';
  return (
    <Navigator
      initialRouteName="GlobalNavigationBar"
      screenLayout={cardLayout}
      screenOptions={{ ...cardOptions, gestureDirection: isTurned ? 'horizontal-inverted' : 'horizontal' }}
    >
      <Screen name="GlobalNavigationBar" component={GlobalNavigationBar} />
      <Screen name="LocalNavigationBar" getComponent={() => LocalNavigationBar} />
      <Screen name="SpaceCommunityDetailScreen" getComponent={() => SpaceCommunityDetailScreen} />
      <Screen name="SpaceCommunityFeedBackRoomScreen" getComponent={() => SpaceCommunityFeedBackRoomScreen} />
      <Screen name="SpaceCommunityFeedbackChatScreen" getComponent={() => SpaceCommunityFeedbackChatScreen} />
      <Screen name="SpaceCommunityFeedbackMakeRoomScreen" getComponent={() => SpaceCommunityFeedbackMakeRoomScreen} />
      <Screen name="SpaceChangeTagScreen" getComponent={() => SpaceChangeTagScreen} />
      {myPageRoutes}
      {spaceRoutes}
      {createSpaceRoutes}
      <Group screenOptions={transparentModalOption}>
        <Screen name="SpaceTagFilterScreen" getComponent={() => SpaceTagFilterScreen} />
        <Screen name="MyInstituteListModal" getComponent={() => MyInstituteListFullScreenModal} />
        <Screen name="MySpaceListFullScreenModal" getComponent={() => MySpaceListFullScreenModal} />
        <Screen name="SelectContentFullScreenModal" getComponent={() => SelectContentFullScreenModal} />
        <Screen name="SectionOverallFullScreenModal" getComponent={() => SectionOverallFullScreenModal} />
        <Screen name="TypeDescriptionFullScreenModal" getComponent={() => TypeDescriptionFullScreenModal} />
        <Screen name="SpaceSurveyStatusFullScreenModal" getComponent={() => SpaceSurveyStatusFullScreenModal} />
        <Screen name="CreateSpaceTypeCodeFullScreenModal" getComponent={() => CreateSpaceTypeCodeFullScreenModal} />
        <Screen name="CreateSpaceSelectTypeFullScreenModal" getComponent={() => CreateSpaceSelectTypeFullScreenModal} />
        <Screen name="ShortcutOverallFullScreenModal" getComponent={() => ShortcutOverallFullScreenModal} />
        <Screen name="HomeSpaceInvitationScreen" getComponent={() => HomeSpaceInvitationScreen} />
        <Screen name="ExplainCourseworkFullScreenModal" getComponent={() => ExplainCourseworkFullScreenModal} />
      </Group>
      <Screen
        name="EmptyInstituteFullScreenModal"
        getComponent={() => EmptyInstituteFullScreenModal}
        options={{ ...modalOption, gestureEnabled: false }}
      />
      <Group screenOptions={bottomSheetOption}>
        <Screen name="ToastModal" getComponent={() => ToastModal} />
        <Screen name="DialogModal" getComponent={() => DialogModal} />
        <Screen name="ActionSheetModal" getComponent={() => ActionSheetModal} />
      </Group>
    </Navigator>
  );
}
