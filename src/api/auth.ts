export const Auth = {};
