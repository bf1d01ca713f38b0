/** Opens the gallery of components in place of the app, if it is asked for. Phones have none. */
export const openGallery = () => false;
