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

/** What the service does in a thread. */
export interface ThreadRequests<One extends AnyComment> {
  /** Tells the thread from all others. */
  thread: string;
  loadNickname: () => Promise<ApiResponse<AnonymousNickname>>;
  /** The comments, the newest last. */
  loadLatest: () => Promise<readonly One[]>;
  write: (comment: NewComment) => Promise<One | undefined>;
  edit: (id: number, content: QuillDeltaText) => Promise<unknown>;
}

export interface Thread<One extends AnyComment> {
  /** Missing as long as nobody knows them. */
  comments?: readonly One[];
  /** It may be yet to be made, and then it can't tell what was written last. */
  isUnmade?: boolean;
  requests: ThreadRequests<One>;
}

/** The comment that an earlier sending has made, though nobody heard of it. */
function isIt(one: AnyComment, { content, nicknameId, files }: NewComment) {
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

/** Posts a comment, but no second one of the same words and files where the first has arrived and nobody heard of it. */
export async function postOnce<One extends AnyComment>(
  comment: NewComment,
  picked: readonly PickedFile[],
  { comments, isUnmade, requests }: Thread<One>,
) {
  // A photo that is picked again is a new file of the same name and size.
  const files = picked.map(({ name, size }) => [name, size]);
  const newestId = ((!isUnmade && comments) || (await requests.loadLatest())).at(-1)?.id ?? 0;
  return sendUnderOneName(
    [requests.thread, comment.content, files],
    comment.nicknameId !== undefined,
    () => requests.write(comment),
    async () => (await requests.loadLatest()).find((one) => one.id > newestId && isIt(one, comment)) ?? null,
  );
}
