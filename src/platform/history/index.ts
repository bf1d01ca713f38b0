/** Phones have no address bar. */
export const linking = undefined;
export const askedScreen = null;
