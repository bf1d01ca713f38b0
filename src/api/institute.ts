export const Institute = {};
