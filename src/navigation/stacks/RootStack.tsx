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
import { awake, bottomSheetOption, cardOptions, modalOption, transparentModalOption } from './options';
import { spaceRoutes } from './spaceRoutes';
import { Stack } from './Stack';

/** What a signed-in user can reach. After a move to the previous content, screens come from the left. */
export function RootStack() {
  const isTurned = useAtomValue(StateAtoms.ScreenAtom.navigationGestureDirectionAtom) === 'prev';
  return (
    <Stack.Navigator
      initialRouteName="GlobalNavigationBar"
      screenLayout={cardLayout}
      screenOptions={{ ...cardOptions, gestureDirection: isTurned ? 'horizontal-inverted' : 'horizontal' }}
    >
      <Stack.Screen name="GlobalNavigationBar" component={GlobalNavigationBar} options={awake} />
      <Stack.Screen name="LocalNavigationBar" getComponent={() => LocalNavigationBar} />
      <Stack.Screen name="SpaceCommunityDetailScreen" getComponent={() => SpaceCommunityDetailScreen} />
      <Stack.Screen name="SpaceCommunityFeedBackRoomScreen" getComponent={() => SpaceCommunityFeedBackRoomScreen} />
      <Stack.Screen name="SpaceCommunityFeedbackChatScreen" getComponent={() => SpaceCommunityFeedbackChatScreen} />
      <Stack.Screen
        name="SpaceCommunityFeedbackMakeRoomScreen"
        getComponent={() => SpaceCommunityFeedbackMakeRoomScreen}
      />
      <Stack.Screen name="SpaceChangeTagScreen" getComponent={() => SpaceChangeTagScreen} />
      <Stack.Screen
        name="SpaceTagFilterScreen"
        getComponent={() => SpaceTagFilterScreen}
        options={transparentModalOption}
      />
      {myPageRoutes}
      {spaceRoutes}
      {createSpaceRoutes}
      <Stack.Group screenOptions={transparentModalOption}>
        <Stack.Screen name="MyInstituteListModal" getComponent={() => MyInstituteListFullScreenModal} />
        <Stack.Screen name="MySpaceListFullScreenModal" getComponent={() => MySpaceListFullScreenModal} />
        <Stack.Screen name="SelectContentFullScreenModal" getComponent={() => SelectContentFullScreenModal} />
        <Stack.Screen name="SectionOverallFullScreenModal" getComponent={() => SectionOverallFullScreenModal} />
        <Stack.Screen name="TypeDescriptionFullScreenModal" getComponent={() => TypeDescriptionFullScreenModal} />
        <Stack.Screen name="SpaceSurveyStatusFullScreenModal" getComponent={() => SpaceSurveyStatusFullScreenModal} />
        <Stack.Screen
          name="CreateSpaceTypeCodeFullScreenModal"
          getComponent={() => CreateSpaceTypeCodeFullScreenModal}
        />
        <Stack.Screen
          name="CreateSpaceSelectTypeFullScreenModal"
          getComponent={() => CreateSpaceSelectTypeFullScreenModal}
        />
        <Stack.Screen name="ShortcutOverallFullScreenModal" getComponent={() => ShortcutOverallFullScreenModal} />
        <Stack.Screen name="HomeSpaceInvitationScreen" getComponent={() => HomeSpaceInvitationScreen} />
        <Stack.Screen name="ExplainCourseworkFullScreenModal" getComponent={() => ExplainCourseworkFullScreenModal} />
      </Stack.Group>
      <Stack.Screen
        name="EmptyInstituteFullScreenModal"
        getComponent={() => EmptyInstituteFullScreenModal}
        options={{ ...modalOption, gestureEnabled: false }}
      />
      <Stack.Group screenOptions={bottomSheetOption}>
        <Stack.Screen name="ToastModal" getComponent={() => ToastModal} />
        <Stack.Screen name="DialogModal" getComponent={() => DialogModal} />
        <Stack.Screen name="ActionSheetModal" getComponent={() => ActionSheetModal} />
      </Stack.Group>
    </Stack.Navigator>
  );
}
