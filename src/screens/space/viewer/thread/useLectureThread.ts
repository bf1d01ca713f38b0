import { atom } from 'jotai';
import { useCallback, useMemo, useRef, useState } from 'react';

import { ApiModule } from '../../../../api';
import { useBackgroundSource } from '../../../../services/loading/useSource';
import { orTell, tell } from '../../../../services/overlays/tell';
import { store } from '../../../../state';
import type { LectureChatCreateDto, LectureChatDto, LectureThreadDto } from '../../../../wire/records/lectureChats';
import type { SpaceSummaryDto } from '../../../../wire/records/spaces';
import { useLectureSocket } from './useLectureSocket';

const LEAST = 100;

const marks = {
  clap: { has: 'hasMyClap', count: 'clapCount', set: 'POST_lecture_chat_clap', unset: 'DELETE_lecture_chat_clap' },
  curious: {
    has: 'hasMyCurious',
    count: 'curiousCount',
    set: 'POST_lecture_chat_curious',
    unset: 'DELETE_lecture_chat_curious',
  },
} as const;
export type Mark = keyof typeof marks;

/** The thread as this screen holds it. */
function createThread() {
  const held = atom<LectureThreadDto | null>(null);
  /** What has been written since the last load began: its answer may not know it yet. */
  let arrived: LectureChatDto[] = [];
  const withNew = (chats: LectureChatDto[], added: LectureChatDto[]) => [
    ...chats,
    ...added.filter(({ id }) => !chats.some((one) => one.id === id)),
  ];
  const change = (alter: (thread: LectureThreadDto) => LectureThreadDto) =>
    store.set(held, (thread) => thread && alter(thread));
  return {
    held,
    change,
    /** A pinned comment stands in the thread twice. */
    changeOne: (id: number, alter: (comment: LectureChatDto) => LectureChatDto) =>
      change(({ chats, pinnedChat }) => ({
        chats: chats.map((one) => (one.id === id ? alter(one) : one)),
        pinnedChat: pinnedChat?.id === id ? alter(pinnedChat) : pinnedChat,
      })),
    add(comment: LectureChatDto) {
      arrived.push(comment);
      change((thread) => ({ ...thread, chats: withNew(thread.chats, [comment]) }));
    },
    async load(ask: (take: number) => Promise<LectureThreadDto>) {
      arrived = [];
      const answer = await ask((store.get(held)?.chats.length ?? 0) + 1);
      return { ...answer, chats: withNew(answer.chats, arrived) };
    },
  };
}
type HeldThread = ReturnType<typeof createThread>;

/** What people do in the thread of a content. In an inactive space all of it is refused with a word. */
function createActions(
  thread: HeldThread,
  lectureId: number,
  isActive: boolean,
  onWritten: (own: LectureChatDto) => void,
) {
  const mayWrite = () => {
    if (!isActive) tell('F010_060_toast_inactive_read_only', 'warning');
    return isActive;
  };
  return {
    mayWrite,
    /** Rejects when the service refuses: what was written stays with who wrote it. */
    async write(body: LectureChatCreateDto) {
      const { data } = await ApiModule.Lecture.POST_lecture_chat(lectureId, body);
      onWritten(data);
    },
    async edit(id: number, content: string) {
      await ApiModule.Lecture.PATCH_lecture_chat(lectureId, id, { content });
      thread.changeOne(id, (comment) => ({ ...comment, content, isEdited: true }));
    },
    /** The socket tells when it is gone. */
    remove: async (id: number) => mayWrite() && orTell(ApiModule.Lecture.DELETE_lecture_chat(lectureId, id)),
    async pin(comment: LectureChatDto, isPinned: boolean) {
      if (!mayWrite()) return;
      const request = isPinned ? 'POST_lecture_chat_pin' : 'DELETE_lecture_chat_pin';
      if (await orTell(ApiModule.Lecture[request](lectureId, comment.id)))
        thread.change((held) => ({ ...held, pinnedChat: isPinned ? comment : null }));
    },
    /** True when the service has taken it. */
    async mark(comment: LectureChatDto, mark: Mark) {
      if (!mayWrite()) return false;
      const { has, count, set, unset } = marks[mark];
      const isOn = !comment[has];
      const isTaken = await orTell(ApiModule.Lecture[isOn ? set : unset](lectureId, comment.id));
      // A load may have brought it meanwhile.
      if (isTaken)
        thread.changeOne(comment.id, (one) =>
          one[has] === isOn ? one : { ...one, [has]: isOn, [count]: one[count] + (isOn ? 1 : -1) },
        );
      return isTaken;
    },
  };
}
export type ThreadActions = ReturnType<typeof createActions>;

interface Talk {
  lectureId: number;
  /** How many comments there are; missing until that is known. */
  count?: number;
  /** Called with the newest comment; it may be one's own. */
  onNews: (comment: LectureChatDto) => void;
}

/** The comments of a content, live. Of many changes that come while the thread loads, one more load brings all. */
export function useLectureThread({ lectureId, count, onNews }: Talk, { isActive }: SpaceSummaryDto) {
  const [thread] = useState(createThread);
  const source = useBackgroundSource<LectureThreadDto>({
    of: count === undefined ? null : [lectureId],
    into: thread.held,
    load: (signal) =>
      thread.load(async (shown) => {
        const query = { order: 'ASC', skip: 0, take: Math.max(LEAST, count ?? 0, shown) } as const;
        return (await ApiModule.Content.GET_content_chats(query, lectureId, { signal })).data;
      }),
  });

  const { reload } = source;
  const loading = useRef({ isBusy: false, isStale: false });
  const refresh = async () => {
    const state = loading.current;
    state.isStale = true;
    if (state.isBusy) return;
    state.isBusy = true;
    while (state.isStale) {
      state.isStale = false;
      await reload();
    }
    state.isBusy = false;
  };
  const take = useCallback(
    (comment: LectureChatDto) => {
      thread.add(comment);
      onNews(comment);
    },
    [thread, onNews],
  );
  useLectureSocket(lectureId, { onComment: take, onChange: () => void refresh() });
  const actions = useMemo(() => createActions(thread, lectureId, isActive, take), [thread, lectureId, isActive, take]);
  return { source, actions };
}
