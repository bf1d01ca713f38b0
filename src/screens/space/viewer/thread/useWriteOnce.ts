import { ApiModule } from '../../../../api';
import { useSendOnce } from '../../../../services/loading/useSendOnce';
import { StateAtoms, store } from '../../../../state';
import type { LectureChatCreateDto, LectureChatDto } from '../../../../wire/records/lectureChats';
import { loadThread } from './loadThread';

/** Sends a comment. What has arrived without anybody hearing of it is not sent again. */
export function useWriteOnce(lectureId: number, held: () => readonly LectureChatDto[]) {
  const sendOnce = useSendOnce<LectureChatDto>();
  return (body: LectureChatCreateDto) => {
    const newestId = held().at(-1)?.id ?? 0;
    const userId = store.get(StateAtoms.UserAtom.state)?.id;
    const isIt = ({ id, author, content, attachments }: LectureChatDto) =>
      id > newestId &&
      author.id === userId &&
      content === body.content &&
      attachments?.[0]?.url === body.attachments?.[0]?.url;
    return sendOnce(
      async () => (await ApiModule.Lecture.POST_lecture_chat(lectureId, body)).data,
      async () => (await loadThread(lectureId, held().length + 1)).chats.find(isIt) ?? null,
      JSON.stringify(body),
    );
  };
}
