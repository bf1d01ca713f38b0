import { ChatExceptionCode, PostExceptionCode } from '../../src/wire/exceptionCodes';
import { PolicyValue } from '../../src/wire/limits';
import type { AttachmentDto } from '../../src/wire/records/attachments';
import { refuse, withId } from '../refusal';
import { type Account, type Chat, newId, type Post, type State } from '../state';
import { isAdmin, memberOf, spaceOf } from './members';
import { nicknameById } from './nicknames';

/** A post of a space in which this person takes part. */
export function postOf(state: State, me: Account, id: number): Post {
  const post = withId(state.posts, id, PostExceptionCode.NotFound);
  memberOf(spaceOf(state, post.spaceId), me);
  return post;
}

interface Written {
  content: string;
  files?: AttachmentDto[];
  images?: AttachmentDto[];
  nicknameId?: number | null;
  replyToId?: number | null;
}

export function writeChat(state: State, thread: Chat[], me: Account, now: Date, written: Written): Chat {
  const { content, files = [], images = [], nicknameId, replyToId = null } = written;
  const attachments = [...images, ...files];
  if (!content && attachments.length === 0)
    refuse(400, { errCode: ChatExceptionCode.TooMany, message: 'Neither text nor files' });
  const chat: Chat = {
    id: newId(state),
    authorId: me.id,
    nickname: nicknameById(nicknameId),
    content,
    attachments,
    likes: [],
    curiousBy: [],
    replyToId,
    createdAt: now,
    updatedAt: now,
    deletedAt: null,
    isDeletedByAdmin: false,
  };
  thread.push(chat);
  return chat;
}

export const chatOf = (thread: Chat[], id: number) => withId(thread, id, 'chat/NOT_FOUND');

export function editChat(chat: Chat, me: Account, now: Date, content?: string) {
  if (chat.authorId !== me.id) refuse(403, { message: 'Only its author changes a comment' });
  Object.assign(chat, { content: content ?? chat.content, updatedAt: now });
}

/** A fresh comment vanishes; an older one keeps its place and says that it is gone. */
export function deleteChat(
  state: State,
  { spaceId }: Pick<Post, 'spaceId'>,
  thread: Chat[],
  id: number,
  me: Account,
  now: Date,
) {
  const chat = chatOf(thread, id);
  const isMine = chat.authorId === me.id;
  if (!isMine && !isAdmin(state, spaceOf(state, spaceId), me))
    refuse(403, { message: 'Only its author and administrators delete a comment' });
  if (now.getTime() - chat.createdAt.getTime() <= PolicyValue.CHAT_DELETION_TIME_LIMIT)
    thread.splice(thread.indexOf(chat), 1);
  else Object.assign(chat, { deletedAt: now, isDeletedByAdmin: !isMine });
}

export const toggle = (userIds: number[], id: number, isSet: boolean) => {
  const others = userIds.filter((userId) => userId !== id);
  return isSet ? [...others, id] : others;
};

export function likeChat(chat: Chat, { id }: Account, isLiked: boolean) {
  chat.likes = toggle(chat.likes, id, isLiked);
}

/** The newest ones, oldest first. */
export function latest<T>(thread: T[], take = 100, skip = 0): T[] {
  const end = Math.max(0, thread.length - skip);
  return thread.slice(Math.max(0, end - take), end);
}
