export const Statistics = {};
