/** Phones have no gallery. */
export function startGallery() {}
