/** Phones have no address bar. */
export const linking = undefined;
