import type { AnonymousNickname } from '../../src/wire/records/authors';

const moods = [
  ['Cheerful', '명랑한'],
  ['Curious', '궁금한'],
  ['Gentle', '다정한'],
  ['Brave', '용감한'],
  ['Sleepy', '졸린'],
  ['Quick', '재빠른'],
  ['Quiet', '조용한'],
  ['Clever', '영리한'],
] as const;
const animals = [
  ['Squirrel', '다람쥐'],
  ['Fox', '여우'],
  ['Whale', '고래'],
  ['Koala', '코알라'],
  ['Penguin', '펭귄'],
  ['Owl', '부엉이'],
  ['Rabbit', '토끼'],
  ['Dolphin', '돌고래'],
  ['Hamster', '햄스터'],
  ['Panda', '판다'],
  ['Deer', '사슴'],
] as const;

/** All names under which people write anonymously; a nickname's id is its place in this list. */
const nicknames: AnonymousNickname[] = moods.flatMap(([enMood, koMood], row) =>
  animals.map(([en, ko], column) => ({
    id: row * animals.length + column,
    en: `${enMood} ${en}`,
    ko: `${koMood} ${ko}`,
  })),
);

export const nicknameById = (id?: number | null) => nicknames[id ?? -1] ?? null;

/** The same number always gives the same name; neighbours get names that differ in both words. */
export const nicknameFor = (seed: number) => nicknames[(seed * 13) % nicknames.length]!;
