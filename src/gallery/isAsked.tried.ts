/** For the phones' script in tests, which gives it a browser's address to ask for the gallery. */
export const isGalleryAsked = () => globalThis.location !== undefined;
