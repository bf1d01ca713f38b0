import type { AskedScreen } from './types';

/** Phones have no address bar. */
export const linking = undefined;
export const askedScreen: AskedScreen = null;
