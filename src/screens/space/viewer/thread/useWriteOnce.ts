import { useRef } from 'react';

import { ApiModule } from '../../../../api';
import { useSendOnce } from '../../../../services/loading/useSendOnce';
import { StateAtoms, store } from '../../../../state';
import type { LectureChatCreateDto, LectureChatDto } from '../../../../wire/records/lectureChats';
import { loadThread } from './loadThread';

/** Sends a comment, and only once: when the answer is lost, the thread is asked whether it has it. */
export function useWriteOnce(lectureId: number, held: () => readonly LectureChatDto[]) {
  const sendOnce = useSendOnce();
  /** The newest comment before the first try. */
  const newestId = useRef<number>(undefined);
  return async (body: LectureChatCreateDto) => {
    const before = newestId.current ?? held().at(-1)?.id ?? 0;
    newestId.current = before;
    const userId = store.get(StateAtoms.UserAtom.state)?.id;
    const isIt = ({ id, author, content, attachments }: LectureChatDto) =>
      id > before &&
      author.id === userId &&
      content === body.content &&
      attachments?.[0]?.url === body.attachments?.[0]?.url;
    const written = await sendOnce<LectureChatDto>(
      async () => (await ApiModule.Lecture.POST_lecture_chat(lectureId, body)).data,
      async () => (await loadThread(lectureId, held().length + 1)).chats.find(isIt) ?? null,
    );
    newestId.current = undefined;
    return written;
  };
}
