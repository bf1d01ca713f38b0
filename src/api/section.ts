export const Section = {};
