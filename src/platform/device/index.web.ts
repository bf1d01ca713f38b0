import { settings } from '../settings';
import { appVersion } from './appVersion';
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
  get appVersion() {
    return appVersion();
  },
  buildNumber: '1',
  screen: size,
  window: size,
  statusBarHeight: 0,
};
