/** Lies over the screen behind a dialog or a sheet; it goes at once when that closes. */
export const veil = { color: 'rgba(192,196,207,0.8)', in: 300, out: 0 };
