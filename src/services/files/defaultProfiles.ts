/** The pictures for people without one of their own go by their numbers. */
const COUNT = 32;

export const getRandomProfile = () => Math.floor(Math.random() * COUNT);
