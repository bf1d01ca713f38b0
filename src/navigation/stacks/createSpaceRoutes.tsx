import { PlaceholderScreen } from '../PlaceholderScreen';
import { transparentModalOption } from './options';
import { Stack } from './Stack';

/** Creating and joining spaces. */
export const createSpaceRoutes = (
  <>
    <Stack.Screen name="CreateSpaceGateScreen" component={PlaceholderScreen} />
    <Stack.Screen name="CreateSpaceSelectRoleScreen" component={PlaceholderScreen} />
    <Stack.Screen name="CreateSpaceSelectPlanScreen" component={PlaceholderScreen} />
    <Stack.Screen
      name="CreateSpaceSelectPlanFullScreenModal"
      component={PlaceholderScreen}
      options={transparentModalOption}
    />
    <Stack.Screen name="CreateSpaceTypeSpaceCodeScreen" component={PlaceholderScreen} />
    <Stack.Screen name="CreateSpaceEditorScreen" component={PlaceholderScreen} />
    <Stack.Screen name="CreateSpaceCompleteScreen" component={PlaceholderScreen} />
    <Stack.Screen name="CreateSpaceTypeNewPremiumCodeScreen" component={PlaceholderScreen} />
    <Stack.Screen name="CreateSpaceSelectTypeScreen" component={PlaceholderScreen} />
    <Stack.Screen name="CreateSpaceTypeCodeScreen" component={PlaceholderScreen} />
  </>
);
