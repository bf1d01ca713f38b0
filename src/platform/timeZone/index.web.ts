/** Browsers notice another one by themselves. */
export const followTimeZone = () => {};
