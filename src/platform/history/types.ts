/** What development and tests want to see, though nothing may lead there yet. */
export type AskedScreen = { name: string; params: object } | null;
