export const Space = {};
