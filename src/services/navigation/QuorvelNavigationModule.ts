import {
  CommonActions,
  createNavigationContainerRef,
  StackActions,
  type NavigationState,
} from '@react-navigation/native';

import { analytics } from '../analytics';
import type { ParamsOf, RouteName, RouteParams } from './routes';
import { isGlobalTab, tabRoute, type GlobalTab, type LocalTab } from './tabs';

export const QuorvelNavigationRef = createNavigationContainerRef<RouteParams>();

/** Tells analytics which screen comes next, with the organisation and space chosen by now. */
export function sendScreenEvent(screen_name: string | undefined) {
  analytics.sendCurrentUserProperties();
  analytics.sendEvent({ event: 'viewScreen' }, { screen_name });
}

/** Undefined while the app starts. */
export const navigation = () => (QuorvelNavigationRef.isReady() ? QuorvelNavigationRef : undefined);

const dispatch: typeof QuorvelNavigationRef.dispatch = (action) => navigation()?.dispatch(action);

/** The tabs of a space always lie directly above the home tabs: whatever is between them is closed. */
function showSpaceTabs(params?: object) {
  const stack = navigation()?.getRootState();
  const source = stack?.routes[1]?.key;
  const name = 'LocalNavigationBar';
  dispatch(
    source ? { ...StackActions.popTo(name, params), target: stack?.key, source } : StackActions.push(name, params),
  );
}

/** Shows a route: returns to it when it lies below, else puts it on top. */
export function navigate<N extends RouteName>(name: N, ...[params]: ParamsOf<N>) {
  sendScreenEvent(name);
  if (name === 'LocalNavigationBar') showSpaceTabs();
  else dispatch(CommonActions.navigate(name, params, { pop: true }));
}

/** Shows a route whose name comes from outside. */
export function show({ name, params }: { name: string; params: object }) {
  dispatch(CommonActions.navigate(name, params));
}

/** Shows a tab of the home screen or of the open space, closing what lies above it. */
export function navigateToTab(tab: GlobalTab | LocalTab, params?: object) {
  const screen = tabRoute(tab);
  sendScreenEvent(screen);
  const place = { screen, params, pop: true };
  if (isGlobalTab(tab)) dispatch(CommonActions.navigate('GlobalNavigationBar', place, { pop: true }));
  else showSpaceTabs(place);
}

export function push<N extends RouteName>(name: N, ...[params]: ParamsOf<N>) {
  dispatch(StackActions.push(name, params));
}

export function replace<N extends RouteName>(name: N, ...[params]: ParamsOf<N>) {
  dispatch(StackActions.replace(name, params));
}

/** Returns to a route that lies below, which keeps its parameters; where there is none, it takes this screen's place. */
export function popTo<N extends RouteName>(name: N, params?: Partial<RouteParams[N]>) {
  sendScreenEvent(name);
  dispatch(StackActions.popTo(name, params, { merge: true }));
}

/** The key of the top screen; two screens of the same route have different ones. */
export const shownScreen = () => navigation()?.getCurrentRoute()?.key;

export const canGoBack = () => navigation()?.canGoBack() ?? false;

export function goBack() {
  if (canGoBack()) QuorvelNavigationRef.goBack();
}

export const pop = goBack;

/** Returns to the first screen of the stack. */
export function popToTop() {
  const first = navigation()?.getRootState()?.routes[0];
  if (first) dispatch(CommonActions.navigate(first.name, undefined, { pop: true }));
}

export function reset(state: Pick<NavigationState, 'index'> & { routes: { name: RouteName; params?: object }[] }) {
  sendScreenEvent(state.routes[0]?.name);
  dispatch(CommonActions.reset(state));
}

export const QuorvelNavigationModule = {
  navigate,
  push,
  pop,
  goBack,
  popToTop,
  replace,
  popTo,
  reset,
  sendScreenEvent,
  navigateToTab,
};
