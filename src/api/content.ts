export const Content = {};
