interface Size {
  width: number;
  height: number;
}

/** Facts that stay the same while the script runs; sizes in points, as at its start. */
export interface Device {
  os: 'android' | 'ios';
  brand: string;
  model: string;
  isTablet: boolean;
  hasNotch: boolean;
  /** The Android ID; on iOS the id kept in the app's settings, if there is one. */
  id: string | undefined;
  appVersion: string;
  buildNumber: string;
  screen: Size;
  window: Size;
  statusBarHeight: number;
}
