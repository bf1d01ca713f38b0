/** Waits until the app's fonts can be drawn with. Phones have them built in. */
export const fontsReady = async () => {};
