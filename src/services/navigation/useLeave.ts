import { StackActions, useNavigation, useRoute } from '@react-navigation/native';

/**
 * Closes the screen that uses it, for work that ends at its own time: never another one, and never a second time. Tells
 * whether it was still there.
 */
export function useLeave() {
  const navigation = useNavigation();
  const { key: source } = useRoute();
  return () => {
    const state = navigation.getState();
    if (!state?.routes.some(({ key }) => key === source)) return false;
    navigation.dispatch({ ...StackActions.pop(), target: state.key, source });
    return true;
  };
}
