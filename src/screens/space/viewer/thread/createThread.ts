import { atom } from 'jotai';

import { store } from '../../../../state';
import type { LectureChatDto, LectureThreadDto } from '../../../../wire/records/lectureChats';

/** Changes one comment. A pinned one stands in the thread twice. */
export const inComment =
  (id: number, alter: (comment: LectureChatDto) => LectureChatDto) =>
  ({ chats, pinnedChat }: LectureThreadDto): LectureThreadDto => ({
    chats: chats.map((one) => (one.id === id ? alter(one) : one)),
    pinnedChat: pinnedChat?.id === id ? alter(pinnedChat) : pinnedChat,
  });

/** Adds a comment, unless it is there. */
const withComment =
  (comment: LectureChatDto) =>
  (thread: LectureThreadDto): LectureThreadDto =>
    thread.chats.some(({ id }) => id === comment.id) ? thread : { ...thread, chats: [...thread.chats, comment] };

/** The thread as its screen holds it. */
export function createThread() {
  const held = atom<LectureThreadDto | null>(null);
  /** What has changed since the last load began: its answer may not know it yet. */
  let changes: ((thread: LectureThreadDto) => LectureThreadDto)[] = [];
  const change = (alter: (thread: LectureThreadDto) => LectureThreadDto) => {
    changes.push(alter);
    store.set(held, (thread) => thread && alter(thread));
  };
  const comments = () => store.get(held)?.chats ?? [];
  return {
    held,
    comments,
    change,
    add: (comment: LectureChatDto) => change(withComment(comment)),
    async load(ask: (take: number) => Promise<LectureThreadDto>) {
      changes = [];
      const answer = await ask(comments().length + 1);
      return changes.reduce((thread, alter) => alter(thread), answer);
    },
  };
}
export type HeldThread = ReturnType<typeof createThread>;
