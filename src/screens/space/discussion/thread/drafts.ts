import { atom } from 'jotai';

import { createDrafts } from '../../../../components/shared/comments/draft';
import { atPlaces } from '../../../../services/writing/writing';

/** What is written under posts and in feedback rooms. */
export const draftAt = createDrafts();

/** The room that a first message has made, also for who comes back to where it was written. */
export const roomMadeAt = atPlaces(() => atom<number | undefined>(undefined));
