export const Quiz = {};
