import { StackActions, useNavigation, useRoute } from '@react-navigation/native';

/** Closes the screen that uses it, for work that ends at its own time: never another one, and never a second time. */
export function useLeave() {
  const navigation = useNavigation();
  const { key: source } = useRoute();
  return () => {
    const state = navigation.getState();
    if (state?.routes.some(({ key }) => key === source))
      navigation.dispatch({ ...StackActions.pop(), target: state.key, source });
  };
}
