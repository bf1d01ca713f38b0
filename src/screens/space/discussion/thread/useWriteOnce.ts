import { useSendOnce } from '../../../../services/loading/useSendOnce';
import { getDataFromQuill } from '../../../../services/text/richText';
import type { ChatResponseDto } from '../../../../wire/records/chats';
import type { NewComment, ThreadRequests } from '../threadRequests';

function isSame(one: ChatResponseDto, { content, nicknameId, files, images }: NewComment, userId?: number) {
  const isMine = one.author ? one.author.id === userId : one.nickname?.id === nicknameId;
  const stored = one.attachments.map(({ url }) => url);
  return (
    isMine &&
    getDataFromQuill(one.content).plainTexts === getDataFromQuill(content).plainTexts &&
    [...files, ...images].every(({ url }) => stored.includes(url))
  );
}

/** Writes into a thread. What has arrived without anybody hearing of it is not written again. */
export function useWriteOnce(
  { loadLatest, write }: ThreadRequests,
  { userId, known }: { userId?: number; known?: readonly ChatResponseDto[] },
) {
  const sendOnce = useSendOnce<Awaited<ReturnType<typeof write>>>();
  return async (comment: NewComment) => {
    const newest = (known ?? (await loadLatest())).at(-1)?.id ?? 0;
    const findArrived = async () =>
      (await loadLatest()).find((one) => one.id > newest && isSame(one, comment, userId)) ?? null;
    return sendOnce(() => write(comment), findArrived, JSON.stringify(comment));
  };
}
