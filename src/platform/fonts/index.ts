import type { FontsReady } from './types';

/** Phones have the fonts built in. */
export const fontsReady: FontsReady = async () => {};
