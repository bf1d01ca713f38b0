import { createDrafts } from '../../../../components/shared/comments/draft';
import type { LectureChatDto } from '../../../../wire/records/lectureChats';

/** What is written beside contents, by their ids. */
export const draftBeside = createDrafts<LectureChatDto>();
