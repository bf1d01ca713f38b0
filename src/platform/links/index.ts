import { dismissBrowser, openBrowserAsync, WebBrowserPresentationStyle } from 'expo-web-browser';
import { Linking } from 'react-native';

import { mayFail } from '../mayFail';
import type { Links } from './types';

export const links: Links = {
  launchLink: () => Linking.getInitialURL(),
  onLink(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
  open: async (url) => void (await Linking.openURL(url)),
  openInApp: async (url) =>
    void (await openBrowserAsync(url, {
      dismissButtonStyle: 'cancel',
      presentationStyle: WebBrowserPresentationStyle.FULL_SCREEN,
      enableBarCollapsing: true,
      showTitle: true,
      secondaryToolbarColor: 'black',
      enableDefaultShareMenuItem: false,
    })),
  // Only iPhones can, and they refuse where no page is open. Android brings the app to the front by itself.
  closePage: () => void Promise.resolve(dismissBrowser()).catch(() => undefined),
  openSettings: () => mayFail(Linking.openSettings()),
};
