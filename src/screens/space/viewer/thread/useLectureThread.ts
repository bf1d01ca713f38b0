import { atom } from 'jotai';
import { useCallback, useMemo, useState } from 'react';

import { ApiModule } from '../../../../api';
import { useBackgroundSource, type Source } from '../../../../services/loading/useSource';
import { orTell, tell } from '../../../../services/overlays/tell';
import { store } from '../../../../state';
import type { LectureChatCreateDto, LectureChatDto, LectureThreadDto } from '../../../../wire/records/lectureChats';
import type { SpaceSummaryDto } from '../../../../wire/records/spaces';
import { loadThread } from './loadThread';
import { marking, withMark, type Mark } from './marking';
import { useLectureSocket } from './useLectureSocket';
import { useWriteOnce } from './useWriteOnce';

/** Changes one comment. A pinned one stands in the thread twice. */
const inComment =
  (id: number, alter: (comment: LectureChatDto) => LectureChatDto) =>
  ({ chats, pinnedChat }: LectureThreadDto): LectureThreadDto => ({
    chats: chats.map((one) => (one.id === id ? alter(one) : one)),
    pinnedChat: pinnedChat?.id === id ? alter(pinnedChat) : pinnedChat,
  });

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
type HeldThread = ReturnType<typeof createThread>;

interface Doing extends Pick<Source<LectureThreadDto>, 'change'> {
  thread: HeldThread;
  lectureId: number;
  isActive: boolean;
  write: (comment: LectureChatCreateDto) => Promise<void>;
  refresh: () => Promise<void>;
}

/** What people do in the thread of a content. In an inactive space all of it is refused with a word. */
function createActions({ thread, lectureId, isActive, write, change, refresh }: Doing) {
  const mayWrite = () => {
    if (!isActive) tell('F010_060_toast_inactive_read_only', 'warning');
    return isActive;
  };
  return {
    mayWrite,
    /** Rejects when the service refuses: what was written stays with who wrote it. */
    write,
    async edit(id: number, content: string) {
      await ApiModule.Lecture.PATCH_lecture_chat(lectureId, id, { content });
      thread.change(inComment(id, (comment) => ({ ...comment, content, isEdited: true })));
    },
    async remove(id: number) {
      if (mayWrite() && (await orTell(ApiModule.Lecture.DELETE_lecture_chat(lectureId, id)))) await refresh();
    },
    async pin(comment: LectureChatDto, isPinned: boolean) {
      if (!mayWrite()) return;
      const request = isPinned ? 'POST_lecture_chat_pin' : 'DELETE_lecture_chat_pin';
      if (await orTell(ApiModule.Lecture[request](lectureId, comment.id)))
        thread.change((held) => ({ ...held, pinnedChat: isPinned ? comment : null }));
    },
    /** True when the service has taken it. */
    async mark(comment: LectureChatDto, mark: Mark) {
      if (!mayWrite()) return false;
      const { id } = comment;
      const { has, set, unset } = marking[mark];
      const isOn = !comment[has];
      return orTell(
        change({
          about: `${mark} ${id}`,
          to: isOn,
          show: inComment(id, (one) => withMark(one, mark, isOn)),
          send: () => ApiModule.Lecture[isOn ? set : unset](lectureId, id),
        }),
      );
    },
  };
}
export type ThreadActions = ReturnType<typeof createActions>;

/** However often it is called while the work is under way: one more run serves all. */
function merged(work: () => Promise<void>) {
  let isBusy = false;
  let isStale = false;
  return async () => {
    isStale = true;
    if (isBusy) return;
    isBusy = true;
    while (isStale) {
      isStale = false;
      await work();
    }
    isBusy = false;
  };
}

interface Talk {
  lectureId: number;
  /** How many comments there are; missing until that is known. */
  count?: number;
  /** Called with the newest comment; it may be one's own. */
  onNews: (comment: LectureChatDto) => void;
}

/** The comments of a content, live. */
export function useLectureThread({ lectureId, count, onNews }: Talk, { isActive }: SpaceSummaryDto) {
  const [thread] = useState(createThread);
  const source = useBackgroundSource<LectureThreadDto>({
    of: count === undefined ? null : [lectureId],
    into: thread.held,
    load: (signal) => thread.load((shown) => loadThread(lectureId, Math.max(count ?? 0, shown), { signal })),
  });
  const writeOnce = useWriteOnce(lectureId, thread.comments);

  const { reload, change } = source;
  const refresh = useMemo(() => merged(reload), [reload]);
  const take = useCallback(
    (comment: LectureChatDto) => {
      thread.add(comment);
      onNews(comment);
    },
    [thread, onNews],
  );
  useLectureSocket(lectureId, {
    onComment: take,
    onChange: () => void refresh(),
    onJoin: () => {
      if (source.is !== 'loading') void refresh();
    },
  });
  const write = useCallback(async (comment: LectureChatCreateDto) => take(await writeOnce(comment)), [take, writeOnce]);
  const actions = useMemo(
    () => createActions({ thread, lectureId, isActive, write, change, refresh }),
    [thread, lectureId, isActive, write, change, refresh],
  );
  return { source, actions };
}
