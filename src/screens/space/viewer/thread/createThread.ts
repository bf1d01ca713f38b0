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

/** The thread as its screen holds it. */
export function createThread() {
  const held = atom<LectureThreadDto | null>(null);
  /** What has been written since the last load began: its answer may not know it yet. */
  let arrived: LectureChatDto[] = [];
  const withNew = (chats: LectureChatDto[], added: LectureChatDto[]) => [
    ...chats,
    ...added.filter(({ id }) => !chats.some((one) => one.id === id)),
  ];
  const change = (alter: (thread: LectureThreadDto) => LectureThreadDto) =>
    store.set(held, (thread) => thread && alter(thread));
  const comments = () => store.get(held)?.chats ?? [];
  return {
    held,
    comments,
    change,
    add(comment: LectureChatDto) {
      arrived.push(comment);
      change((thread) => ({ ...thread, chats: withNew(thread.chats, [comment]) }));
    },
    async load(ask: (take: number) => Promise<LectureThreadDto>) {
      arrived = [];
      const answer = await ask(comments().length + 1);
      return { ...answer, chats: withNew(answer.chats, arrived) };
    },
  };
}
export type HeldThread = ReturnType<typeof createThread>;
