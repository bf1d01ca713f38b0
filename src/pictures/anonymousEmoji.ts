import type { AnonymousNickname } from '../wire/records/authors';
import { bitmap } from './bitmap';
import type { Bitmap } from './types';

// The order is that of a random draw.
const animals =
  `squirrel rat elephant wolf fox shark whale donkey horse pig black buffalo camel lion poodle rabbit puffer tiger
  monkey unicorn gorilla chicken leghorn mallard pigeon squid octopus crab honeybee spider lizard puppy cat dolphin
  conch ox turkey sheep goat snail nemo pumbaa ant scorpion shrimp cobra owl butterfly hamster rhinoceros frog bat
  eagle cow dog koala crocodile ladybug fish leopard chick penguin bear deer panda caterpillar`.split(/\s+/);
const files = new Map([['black', 'blackwhale']]);

/** The pictures of anonymous authors, by the animal that an author's nickname names. */
export const animalEmoji: ReadonlyMap<string, Bitmap> = new Map(
  animals.map((animal) => [animal, bitmap(files.get(animal) ?? animal)]),
);

export function getAnonymousEmoji(nickname?: Pick<AnonymousNickname, 'en'> | null) {
  const animal = nickname?.en?.split(' ')[1]?.toLowerCase() ?? '';
  return animalEmoji.get(animal) ?? bitmap('IC_COMMON_GRAY_ANONYMOUS_PROFILE_16x16');
}
