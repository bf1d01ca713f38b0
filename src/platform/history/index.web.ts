import { findFocusedRoute, type LinkingOptions } from '@react-navigation/native';

/**
 * Gives every screen an entry in the browser's history, so that its back button goes back one screen. The address names
 * the screen for the developer; a reload starts the app from its first screen, as on a phone.
 */
export const linking: LinkingOptions<object> = {
  prefixes: [],
  getInitialURL: () => null,
  getPathFromState: (state) => `/${encodeURIComponent(findFocusedRoute(state)?.name ?? '')}`,
  getStateFromPath: () => undefined,
};
