import { createDrafts } from '../../../../components/shared/comments/draft';

/** What is written beside contents, by their ids. */
export const draftBeside = createDrafts();
