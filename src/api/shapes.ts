import type { AnonymousNickname } from '../wire/records/authors';
import type { ChatResponseDto } from '../wire/records/chats';
import type { ContentReadDto } from '../wire/records/contents';
import type { LectureChatDto } from '../wire/records/lectureChats';
import type { PostResponseCommon } from '../wire/records/posts';
import type { Shape } from './shape';

/** What the screens can't do without of the records that several answers bring. */
export const nickname = { id: 'number' } satisfies Shape<AnonymousNickname>;

export const post = {
  id: 'number',
  index: 'number',
  tags: [],
  attachments: [],
  videos: [],
} satisfies Shape<PostResponseCommon>;

export const comment = { id: 'number', attachments: [], likes: [] } satisfies Shape<ChatResponseDto>;
export const lectureComment = { id: 'number', author: {} } satisfies Shape<LectureChatDto>;
export const content = { id: 'number', lectureType: 'string', lecturer: {} } satisfies Shape<ContentReadDto>;
