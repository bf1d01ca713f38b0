export const Nps = {};
