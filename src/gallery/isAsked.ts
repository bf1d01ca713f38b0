/** Whether the gallery of components is to stand in place of the app. Phones have none. */
export const isGalleryAsked = () => false;
