import type { UseFontsReady } from './types';

/** Phones have the fonts built in. */
export const useFontsReady: UseFontsReady = () => true;
