import { useEffect, useEffectEvent } from 'react';

import { auth } from '../../../../platform/auth';
import { settings } from '../../../../platform/settings';
import { openSocket } from '../../../../platform/socket';
import { StateAtoms, store } from '../../../../state';
import type { LectureChatDto } from '../../../../wire/records/lectureChats';

interface ByUser {
  userId?: number;
}

interface Said extends Record<string, (data: never) => void> {
  join_lecture: (place: { lectureId: number }) => void;
}

/** Those of the user are in the thread already, by the answers to their requests. */
const changesByOthers = [
  'lecture_chat_clap_created',
  'lecture_chat_clap_deleted',
  'lecture_chat_curious_created',
  'lecture_chat_curious_deleted',
] as const;
const changesByAnyone = [
  'lecture_chat_updated',
  'lecture_chat_deleted',
  'lecture_chat_pinned',
  'lecture_chat_unpinned',
] as const;

type Heard = {
  authentication_success: () => void;
  lecture_chat_created: (comment: LectureChatDto) => void;
} & Record<(typeof changesByOthers)[number], (by: ByUser) => void> &
  Record<(typeof changesByAnyone)[number], () => void>;

/** How often the thread is looked at where a network lets no such line through, such as a school's. */
const LOOK_MS = 30_000;

interface Listener {
  /** Somebody has written this: another person, or the user, perhaps on another device. */
  onComment: (comment: LectureChatDto, isByOther: boolean) => void;
  /** Something in the thread has changed. */
  onChange: () => void;
  /** The socket has just joined the thread, and may have missed what happened before. */
  onJoin: () => void;
}

/** Listens to what others do in the thread of a content. */
export function useLectureSocket(lectureId: number, { onComment, onChange, onJoin }: Listener) {
  const hearComment = useEffectEvent(onComment);
  const hearChange = useEffectEvent(onChange);
  const join = useEffectEvent(onJoin);
  useEffect(() => {
    /** What doesn't tell whose it is can't be shown. */
    const isByOther = (id?: number) => id !== undefined && id !== store.get(StateAtoms.UserAtom.state)?.id;
    // The token belongs into the address, and nowhere else: no log, no event and no report may hold it.
    const { socket, close } = openSocket<Heard, Said>(settings.SOCKET_URL, async () => ({
      token: (await auth.idToken()) ?? '',
    }));
    socket.on('authentication_success', () => {
      socket.emit('join_lecture', { lectureId });
      join();
    });
    socket.on('lecture_chat_created', (comment) => {
      if (comment?.author) hearComment(comment, isByOther(comment.author.id));
    });
    for (const event of changesByOthers) socket.on(event, (by: ByUser) => isByOther(by?.userId) && hearChange());
    for (const event of changesByAnyone) socket.on(event, () => hearChange());
    const timer = setInterval(() => socket.connected || hearChange(), LOOK_MS);
    return () => {
      clearInterval(timer);
      close();
    };
  }, [lectureId]);
}
