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
import { Screen } from './Stack';

/** Creating and joining spaces. */
export const createSpaceRoutes = (
  <>
    <Screen name="CreateSpaceGateScreen" getComponent={() => CreateSpaceGateScreen} />
    <Screen name="CreateSpaceSelectRoleScreen" getComponent={() => CreateSpaceSelectRoleScreen} />
    <Screen name="CreateSpaceSelectPlanScreen" getComponent={() => CreateSpaceSelectPlanScreen} />
    <Screen
      name="CreateSpaceSelectPlanFullScreenModal"
      getComponent={() => CreateSpaceSelectPlanFullScreenModal}
      options={transparentModalOption}
    />
    <Screen name="CreateSpaceTypeSpaceCodeScreen" getComponent={() => CreateSpaceTypeSpaceCodeScreen} />
    <Screen name="CreateSpaceEditorScreen" getComponent={() => CreateSpaceEditorScreen} />
    <Screen name="CreateSpaceCompleteScreen" getComponent={() => CreateSpaceCompleteScreen} />
    <Screen name="CreateSpaceTypeNewPremiumCodeScreen" getComponent={() => CreateSpaceTypeNewPremiumCodeScreen} />
    <Screen name="CreateSpaceSelectTypeScreen" getComponent={() => CreateSpaceSelectTypeScreen} />
    <Screen name="CreateSpaceTypeCodeScreen" getComponent={() => CreateSpaceTypeCodeScreen} />
  </>
);
