export const Lecture = {};
