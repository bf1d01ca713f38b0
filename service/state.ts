import type { Language, TopicEnum } from '../src/wire';
import { identities } from './demo/identities';
import { people } from './demo/people';

export interface Account {
  id: number;
  /** The person's id at the sign-in server. */
  uuid: string;
  email?: string;
  language: Language;
  isInactive: boolean;
  profile?: { firstName: string; lastName: string; pictureUrl: string; message?: string };
  agreements: { topic: TopicEnum; version: number; createdAt: Date }[];
  lastSignInTime?: Date;
}

/** All that one world remembers. */
export interface State {
  accounts: Account[];
  salts: Map<string, string>;
}

/** The living school of the demo data, as it stands at the given time. */
export function createState(now: Date): State {
  return {
    accounts: people.map(({ firstName, lastName, pictureUrl, ...person }) => ({
      ...person,
      isInactive: false,
      profile: { firstName, lastName, pictureUrl },
      agreements: [{ topic: 'SERVICE', version: 1, createdAt: now }],
    })),
    salts: new Map(identities.flatMap((identity) => ('salt' in identity ? [[identity.email, identity.salt]] : []))),
  };
}
