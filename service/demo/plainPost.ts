import type { IPost } from '../../src/wire/records/posts';

/** What the app sends for a post that is nothing special. */
export const plainPost = {
  title: '',
  content: '{"ops":[{"insert":"World\\n"}]}',
  tagNames: [],
  attachments: [],
  videos: [],
  isPinned: false,
  isEmergency: false,
  isQuestion: false,
  isFeedback: false,
  isAnonymousFeedback: false,
  permission: null,
} satisfies IPost.CreateDto;
