export const Chat = {};
