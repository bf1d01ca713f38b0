import { keyedAtom } from '../../../../state/keyedAtom';

/** What the posts are searched for. Null until something is typed; an emptied field still counts as a search. */
export const keywordAtom = keyedAtom<string | null>('communityKeyword', null);
