import * as Application from 'expo-application';
import Constants from 'expo-constants';
import { DeviceType, brand, deviceType, modelId, modelName } from 'expo-device';
import { Dimensions, Platform, Settings } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

import type { Device } from './types';

const isAndroid = Platform.OS === 'android';

const window = Dimensions.get('window');
/** Android counts the bar with the back button into the window; the app ends above it. */
const barHeight = isAndroid ? (initialWindowMetrics?.insets.bottom ?? 0) : 0;
/** Expo asks iOS in a way that apps built with Xcode 27 get no number from. */
const statusBarHeight = (!isAndroid && initialWindowMetrics?.insets.top) || Constants.statusBarHeight;

export const device: Device = {
  os: isAndroid ? 'android' : 'ios',
  brand: brand ?? '',
  model: modelId ?? modelName ?? '',
  isTablet: deviceType === DeviceType.TABLET,
  // Around a notch the status bar is higher than its usual 20 (iOS) or 24 (Android).
  hasNotch: statusBarHeight > 24,
  id: isAndroid ? Application.getAndroidId() : Settings.get('deviceUID'),
  appVersion: Application.nativeApplicationVersion ?? '',
  buildNumber: Application.nativeBuildVersion ?? '',
  // Beside another app, what the window leaves of the screen is no bar.
  screen: window,
  window: { width: window.width, height: window.height - barHeight },
  statusBarHeight,
};
