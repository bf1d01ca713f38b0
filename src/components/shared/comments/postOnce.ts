import type { ApiResponse } from '../../../api/request';
import type { PickedFile } from '../../../services/files/PickedFile';
import { sendUnderOneName } from '../../../services/loading/sendOnce';
import { getDataFromQuill } from '../../../services/text/richText';
import { StateAtoms, store } from '../../../state';
import type { AttachmentDto } from '../../../wire/records/attachments';
import type { AnonymousNickname } from '../../../wire/records/authors';
import type { QuillDeltaText } from '../../../wire/records/richText';
import type { AnyComment } from './draft';

export interface NewComment {
  /** Empty for a comment that holds only files. */
  content: QuillDeltaText;
  /** Missing under one's own name. */
  nicknameId?: number;
  replyToId?: number;
  files: readonly AttachmentDto[];
}

/** The requests of one thread. */
export interface ThreadRequests<One extends AnyComment> {
  /** The key of the thread, such as "post 12". */
  thread: string;
  loadNickname: () => Promise<ApiResponse<AnonymousNickname>>;
  /** The comments, the newest last. */
  loadLatest: () => Promise<readonly One[]>;
  write: (comment: NewComment) => Promise<One | undefined>;
  edit: (id: number, content: QuillDeltaText) => Promise<unknown>;
}

export interface Thread<One extends AnyComment> {
  /** Missing until they are loaded. */
  comments?: readonly One[];
  /** The room may exist though no id is known for it, as after a lost answer: then `comments` are always empty. */
  isEmptyRoom?: boolean;
  requests: ThreadRequests<One>;
}

/** Whether a comment of the thread is the one that was sent. */
function isSame(one: AnyComment, { content, nicknameId, files }: NewComment) {
  const isMine = one.author
    ? one.author.id === store.get(StateAtoms.UserAtom.state)?.id
    : one.nickname?.id === nicknameId;
  const stored = one.attachments?.map(({ url }) => url) ?? [];
  return (
    isMine &&
    !one.deletedAt &&
    one.isAnonymous === (nicknameId !== undefined) &&
    getDataFromQuill(one.content).plainTexts === getDataFromQuill(content).plainTexts &&
    stored.length === files.length &&
    files.every(({ url }) => stored.includes(url))
  );
}

/** Posts a comment once, also when it is sent again after a lost answer. */
export async function postOnce<One extends AnyComment>(
  comment: NewComment,
  picked: readonly PickedFile[],
  { comments, isEmptyRoom, requests }: Thread<One>,
) {
  // The same photo, picked again, lies at another address.
  const files = picked.map(({ name, size }) => [name, size]);
  const newestId = ((!isEmptyRoom && comments) || (await requests.loadLatest())).at(-1)?.id ?? 0;
  return sendUnderOneName(
    [requests.thread, comment.content, files],
    comment.nicknameId !== undefined,
    () => requests.write(comment),
    async () => (await requests.loadLatest()).find((one) => one.id > newestId && isSame(one, comment)) ?? null,
  );
}
