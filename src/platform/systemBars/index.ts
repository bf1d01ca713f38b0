import { NavigationBar } from 'expo-navigation-bar';
import { Platform, StatusBar } from 'react-native';

import type { SystemBars } from './types';

const isAndroid = Platform.OS === 'android';

export const systemBars: SystemBars = {
  setStatusBarHidden: (hidden) => StatusBar.setHidden(hidden),
  setNavigationBarHidden(hidden) {
    if (isAndroid) NavigationBar.setHidden(hidden);
  },
  paintNavigationBar(colour) {
    if (isAndroid) NavigationBar.setStyle(colour === 'white' ? 'dark' : 'light');
  },
};
