export const File = {};
