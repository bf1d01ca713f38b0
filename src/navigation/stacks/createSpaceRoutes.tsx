import { CreateSpaceCompleteScreen } from '../../screens/space/creation/CreateSpaceCompleteScreen';
import { CreateSpaceEditorScreen } from '../../screens/space/creation/CreateSpaceEditorScreen';
import { CreateSpaceGateScreen } from '../../screens/space/creation/CreateSpaceGateScreen';
import {
  CreateSpaceSelectPlanFullScreenModal,
  CreateSpaceSelectPlanScreen,
} from '../../screens/space/creation/CreateSpaceSelectPlanScreen';
import { CreateSpaceSelectRoleScreen } from '../../screens/space/creation/CreateSpaceSelectRoleScreen';
import { CreateSpaceSelectTypeScreen } from '../../screens/space/creation/CreateSpaceSelectTypeScreen';
import { CreateSpaceTypeCodeScreen } from '../../screens/space/creation/CreateSpaceTypeCodeScreen';
import {
  CreateSpaceTypeNewPremiumCodeScreen,
  CreateSpaceTypeSpaceCodeScreen,
} from '../../screens/space/creation/CreateSpaceTypeSpaceCodeScreen';
import { transparentModalOption } from './options';
import { Stack } from './Stack';

/** Creating and joining spaces. */
export const createSpaceRoutes = (
  <>
    <Stack.Screen name="CreateSpaceGateScreen" getComponent={() => CreateSpaceGateScreen} />
    <Stack.Screen name="CreateSpaceSelectRoleScreen" getComponent={() => CreateSpaceSelectRoleScreen} />
    <Stack.Screen name="CreateSpaceSelectPlanScreen" getComponent={() => CreateSpaceSelectPlanScreen} />
    <Stack.Screen
      name="CreateSpaceSelectPlanFullScreenModal"
      getComponent={() => CreateSpaceSelectPlanFullScreenModal}
      options={transparentModalOption}
    />
    <Stack.Screen name="CreateSpaceTypeSpaceCodeScreen" getComponent={() => CreateSpaceTypeSpaceCodeScreen} />
    <Stack.Screen name="CreateSpaceEditorScreen" getComponent={() => CreateSpaceEditorScreen} />
    <Stack.Screen name="CreateSpaceCompleteScreen" getComponent={() => CreateSpaceCompleteScreen} />
    <Stack.Screen name="CreateSpaceTypeNewPremiumCodeScreen" getComponent={() => CreateSpaceTypeNewPremiumCodeScreen} />
    <Stack.Screen name="CreateSpaceSelectTypeScreen" getComponent={() => CreateSpaceSelectTypeScreen} />
    <Stack.Screen name="CreateSpaceTypeCodeScreen" getComponent={() => CreateSpaceTypeCodeScreen} />
  </>
);
