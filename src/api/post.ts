export const Post = {};
