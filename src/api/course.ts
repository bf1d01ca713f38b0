export const Course = {};
