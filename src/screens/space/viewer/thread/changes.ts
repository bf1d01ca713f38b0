import type { LectureChatDto, LectureThreadDto } from '../../../../wire/records/lectureChats';

/** Changes one comment, also where it is pinned: then the thread has it twice. */
export const inComment =
  (id: number, alter: (comment: LectureChatDto) => LectureChatDto) =>
  ({ chats, pinnedChat }: LectureThreadDto): LectureThreadDto => ({
    chats: chats.map((one) => (one.id === id ? alter(one) : one)),
    pinnedChat: pinnedChat?.id === id ? alter(pinnedChat) : pinnedChat,
  });

/** Adds a comment, unless it is there. */
export const withComment =
  (comment: LectureChatDto) =>
  (thread: LectureThreadDto): LectureThreadDto =>
    thread.chats.some(({ id }) => id === comment.id) ? thread : { ...thread, chats: [...thread.chats, comment] };
