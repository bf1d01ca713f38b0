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

/** Navigates from the screen that uses it, even if another one is on top by then. Once that screen has gone it does nothing. */
function useOwnNavigation() {
  const navigation = useNavigation();
  const { key: source } = useRoute();
  return (action: Action) => {
    const state = navigation.getState();
    if (!state?.routes.some(({ key }) => key === source)) return false;
    navigation.dispatch({ ...action, target: state.key, source });
    return true;
  };
}

/** Closes the screen that uses it, and no other one. Tells whether it was still there. */
export function useLeave() {
  const act = useOwnNavigation();
  return () => act(StackActions.pop());
}

/** For the arrow or the cross of a bar: a double tap, which still meets the bar as it slides out, closes one screen only. */
export function useGoBack() {
  const navigation = use(NavigationContext);
  const route = use(NavigationRouteContext);
  return () => {
    const isGone = route && navigation?.getState().routes.every(({ key }) => key !== route.key);
    if (!isGone) goBack();
  };
}

/** Replaces the screen that uses it. */
export function useReplace() {
  const act = useOwnNavigation();
  return <N extends RouteName>(name: N, ...[params]: ParamsOf<N>) => {
    if (act(StackActions.replace(name, params))) sendScreenEvent(name);
  };
}
