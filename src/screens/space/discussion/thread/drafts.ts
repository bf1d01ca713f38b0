import { createDrafts } from '../../../../components/shared/comments/draft';
import type { ChatResponseDto } from '../../../../wire/records/chats';

/** What is written under posts and in feedback rooms. */
export const draftAt = createDrafts<ChatResponseDto>();
