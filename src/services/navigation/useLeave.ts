import {
  NavigationContext,
  NavigationRouteContext,
  StackActions,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { use } from 'react';

import { goBack, sendScreenEvent } from './QuorvelNavigationModule';
import type { ParamsOf, RouteName } from './routes';

type Action = ReturnType<(typeof StackActions)['pop' | 'replace']>;

/** For work that ends at its own time: acts on the screen that uses it or, once that has gone, on none. */
function useOwnPlace() {
  const navigation = useNavigation();
  const { key: source } = useRoute();
  return (action: Action) => {
    const state = navigation.getState();
    if (!state?.routes.some(({ key }) => key === source)) return false;
    navigation.dispatch({ ...action, target: state.key, source });
    return true;
  };
}

/** Closes the screen that uses it: never another one, and never a second time. Tells whether it was still there. */
export function useLeave() {
  const act = useOwnPlace();
  return () => act(StackActions.pop());
}

/** For the arrow or the cross of a bar: a second tap, which meets the bar on its way out, does not close the next screen too. */
export function useGoBack() {
  const navigation = use(NavigationContext);
  const route = use(NavigationRouteContext);
  return () => {
    const isGone = route && navigation?.getState().routes.every(({ key }) => key !== route.key);
    if (!isGone) goBack();
  };
}

/** Puts another screen in the place of the one that uses it. */
export function useReplace() {
  const act = useOwnPlace();
  return <N extends RouteName>(name: N, ...[params]: ParamsOf<N>) => {
    if (act(StackActions.replace(name, params))) sendScreenEvent(name);
  };
}
