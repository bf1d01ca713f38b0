/*
 * Serves the comments of posts: listing, writing, editing, deleting, liking, and the mark of how
 * far somebody has read. Each handler gets its post from postOf on the caller's behalf, directly
 * when the request names the post and through postWith when it names just a comment. The post's
 * own chats array is then read or changed, and it also goes to chatRecord as the thread around a
 * comment.
 */
import {
  ChatCreateDto,
  ChatQueryDto,
  ChatReadPostBodyDto,
  ChatReadQueryDto,
  ChatUpdateDto,
} from '../../src/wire/records/chats';
import { found } from '../refusal';
import { type Handler, routes } from '../route';
import { chatOf, deleteChat, editChat, latest, likeChat, postOf, writeChat } from '../school/chats';
import { nicknameFor } from '../school/nicknames';
import { tellOfChat } from '../school/notices';
import type { Account, Post, State } from '../state';
import { chatRecord } from '../views/posts';

/**
 * The comment id is looked up across the posts of the state, then the post's id goes back through
 * postOf, so the caller meets the same checks as when naming the post.
 */
const postWith = (state: State, me: Account, chatId: number): Post => {
  const post = state.posts.find(({ chats }) => chats.some(({ id }) => id === chatId));
  return postOf(state, me, found(post, 'chat/NOT_FOUND').id);
};

/**
 * One factory serves both like routes; the flag tells likeChat whether to set or take back the
 * like.
 */
const like =
  (isLiked: boolean): Handler<'/:id'> =>
  ({ state, me, ids }) =>
    likeChat(chatOf(postWith(state, me, ids.id).chats, ids.id), me, isLiked);

export const chat = routes({
  'GET /chats': ({ state, me, query }) => {
    const { postId, take, skip } = query(ChatQueryDto);
    const post = postOf(state, me, postId);
    return latest(post.chats, take, skip).map((one) => chatRecord(state, me, one, { post, thread: post.chats }));
  },
  'POST /chats': ({ state, me, now, body }) => {
    const written = body(ChatCreateDto);
    const post = postOf(state, me, written.postId);
    const comment = writeChat(state, post.chats, me, now, written);
    tellOfChat(state, post, comment);
    return chatRecord(state, me, comment, { post, thread: post.chats });
  },
  'PATCH /chats/:id': ({ state, me, now, ids, body }) =>
    editChat(chatOf(postWith(state, me, ids.id).chats, ids.id), me, now, body(ChatUpdateDto).content),
  'DELETE /chats/:id': ({ state, me, now, ids }) => {
    const post = postWith(state, me, ids.id);
    deleteChat(state, post, post.chats, ids.id, me, now);
  },
  'POST /chats/:id/like': like(true),
  'DELETE /chats/:id/like': like(false),

  /** Whoever wrote the post anonymously keeps its name in the comments. */
  'GET /chats/nickname': ({ state, me, query }) => {
    const post = postOf(state, me, query(ChatReadQueryDto).postId);
    const isMine = post.authorId === me.id;
    // An author whose post has no nickname falls through to nicknameFor, like everybody else. Its
    // argument is the sum of both ids, so post 10 and account 4 give 14 on each request.
    return (isMine && post.nickname) || nicknameFor(post.id + me.id);
  },

  'GET /chats/read': ({ state, me, query }) => {
    const { chats, seen } = postOf(state, me, query(ChatReadQueryDto).postId);
    const chatId = seen.get(me.id);
    // Without a mark the result is undefined rather than an object. The last comment is the last
    // in the array.
    return chatId && { chatId, isLastChatId: chatId === chats.at(-1)?.id };
  },
  'POST /chats/read': ({ state, me, body }) => {
    const { postId = 0, chatId } = body(ChatReadPostBodyDto);
    const { seen } = postOf(state, me, postId);
    // A missing or zero chatId leaves the mark alone, so the request then just reports the stored
    // one, or 0 if there is none.
    if (chatId) seen.set(me.id, chatId);
    return { chatId: seen.get(me.id) ?? 0 };
  },
});
