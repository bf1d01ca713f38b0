import { atom } from 'jotai';

import { createDrafts } from '../../../../components/shared/comments/draft';
import { onePerKey } from '../../../../state/onePerKey';

/** The drafts of comments under posts and in feedback rooms. */
export const draftAt = createDrafts();

/** The id of a room that was made by its first message here: the route was opened without one. */
export const roomMadeAt = onePerKey(() => atom<number | undefined>(undefined));
