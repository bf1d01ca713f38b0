/** Waits until the app's fonts can be drawn with; a font that can't be had does not hold the app up. */
export type FontsReady = () => Promise<void>;
