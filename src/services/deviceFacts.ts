import type { Device } from '../platform/device/types';
import { Language } from '../wire/accounts';

export const isKorean = (languageCode: string | null | undefined) => languageCode === Language.Korean;

/** What layouts want to know of the device. Heights and widths are in points. */
export function describeDevice(device: Device, locale: string, apiBase: string) {
  const { os, screen, window, statusBarHeight } = device;
  const isAndroid = os === 'android';
  const isIphoneX = !isAndroid && device.hasNotch;
  const speaksKorean = isKorean(locale.slice(0, 2));
  const navigationBarHeight = screen.height - window.height + statusBarHeight;
  return {
    OS: os,
    size: window,
    /** Texts need the room that drawings have elsewhere. */
    isShort: window.height < 640,
    /** The device's language, not the one chosen in the app. */
    isKorean: speaksKorean,
    isIphoneX,
    isAndroid,
    languageCode: speaksKorean ? Language.Korean : Language.English,
    safeAreaTopSpace: isAndroid ? 0 : isIphoneX ? 44 : 20,
    safeAreaBottomSpace: isIphoneX ? 34 : 0,
    navigationBarHeight: isAndroid ? navigationBarHeight : 0,
    androidExtraDimension: { statusBarHeight, navigationBarHeight },
    buttonBottomSpace: isIphoneX ? 0 : 24,
    isDevEnv: apiBase.includes('dev'),
  };
}
