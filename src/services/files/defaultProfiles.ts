const numbers = [
  1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16, 17, 18, 19, 20, 21, 22, 23, 24, 25, 26, 27, 28, 29, 30, 31, 32,
] as const;

/** Names of the pictures for people without one of their own. */
const defaultProfiles = numbers.map((number) => `IMG_PROFILE_DEFAULT_${number}_201x201` as const);

export const getDefaultProfileFromIndex = (index: number) => defaultProfiles[index];

export function getRandomProfile() {
  const index = Math.floor(Math.random() * defaultProfiles.length);
  return { image: getDefaultProfileFromIndex(index), index };
}
