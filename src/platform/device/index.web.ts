import Constants from 'expo-constants';

import { settings } from '../settings';
import type { Device } from './types';

const size = { width: window.innerWidth, height: window.innerHeight };

/** The browser plays the phone that the settings name. */
export const device: Device = {
  os: settings.BROWSER_PLAYS === 'ios' ? 'ios' : 'android',
  brand: 'Browser',
  model: 'Browser',
  isTablet: false,
  hasNotch: false,
  id: 'b0b0b0b0',
  appVersion: Constants.expoConfig?.version ?? '',
  buildNumber: '1',
  screen: size,
  window: size,
  statusBarHeight: 0,
};
