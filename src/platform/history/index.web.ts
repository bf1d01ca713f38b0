import { findFocusedRoute, type LinkingOptions } from '@react-navigation/native';

type State = Parameters<typeof findFocusedRoute>[0];

function addressOf(state: State) {
  const { name = '', params = {} } = findFocusedRoute(state) ?? {};
  const ids = Object.entries(params).filter(
    ([key, value]) => ['string', 'number'].includes(typeof value) && key !== 'password',
  );
  return `/${encodeURIComponent(name)}${ids.length > 0 ? `?${new URLSearchParams(ids)}` : ''}`;
}

/**
 * Gives every screen an entry in the browser's history, so that its back button goes back one screen. The address tells
 * developers and tests which screen shows what; a reload starts the app from its first screen, as on a phone.
 */
export const linking: LinkingOptions<object> = {
  prefixes: [],
  getInitialURL: () => null,
  getPathFromState: addressOf,
  getStateFromPath: () => undefined,
};
