export const Log = {};
