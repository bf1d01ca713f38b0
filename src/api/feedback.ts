export const Feedback = {};
