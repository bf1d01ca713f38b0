import type { State } from '../state';
import { writeContents } from './contents';
import { identities } from './identities';
import { recallNotices } from './notices';
import { people } from './people';
import { writePosts } from './posts';
import { openInstitutes, openSpaces } from './school';
import { writeSurveys } from './surveys';

/** The living school of the demo data, as it stands at the given time. */
export function createState(now: Date): State {
  const spaces = openSpaces(now);
  const state: State = {
    accounts: people.map(({ firstName, lastName, pictureUrl, ...person }) => ({
      ...person,
      isInactive: false,
      mutedNotices: new Set(),
      profile: { firstName, lastName, pictureUrl },
      agreements: [{ topic: 'SERVICE', version: 1, createdAt: now }],
    })),
    salts: new Map(identities.flatMap((identity) => ('salt' in identity ? [[identity.email, identity.salt]] : []))),
    premiumCodes: [],
    institutes: openInstitutes(),
    spaces,
    posts: writePosts(spaces, now),
    contents: writeContents(spaces, now),
    surveys: writeSurveys(spaces, now),
    notices: [],
    lastId: 1_000_000,
  };
  recallNotices(state, now);
  return state;
}
