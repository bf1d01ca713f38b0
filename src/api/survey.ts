export const Survey = {};
