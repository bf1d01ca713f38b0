/*
 * Serves the rooms of a feedback post, in which messages are kept apart from the post's ordinary
 * comments. Requests that name a post first pass through postOf; roomsFor, roomOf or
 * roomForMessage then picks the rooms open to the caller. The chosen room's chats array serves as
 * the thread, so the same helpers that write, edit, like and delete comments work here too. Each
 * room also keeps a seen map from account id to the last message read.
 */
import { ChatUpdateDto } from '../../src/wire/records/chats';
import {
  FeedbackChatCreateDto,
  FeedbackChatQueryDto,
  FeedbackChatReadBodyDto,
  type FeedbackMembersResponseDto,
  type FeedbackRoomListResponseDto,
  FeedbackRoomQueryDto,
} from '../../src/wire/records/feedbacks';
import { OffsetDto } from '../../src/wire/records/pagination';
import { found } from '../refusal';
import { type Handler, routes } from '../route';
import { chatOf, deleteChat, editChat, latest, likeChat, postOf, writeChat } from '../school/chats';
import { spaceOf } from '../school/members';
import { nicknameFor } from '../school/nicknames';
import { tellOfChat } from '../school/notices';
import { answersIn, roomForMessage, roomOf, roomsFor, withoutRoom } from '../school/rooms';
import type { Account, Chat, Post, State } from '../state';
import { chatRecord, roomRecord } from '../views/posts';
import { memberRecord } from '../views/spaces';

/** A message of a post, in one of the rooms that this person may enter. */
function messageOf(state: State, me: Account, postId: number, id: number): { post: Post; thread: Chat[]; chat: Chat } {
  const post = postOf(state, me, postId);
  // Just the rooms open to the caller are searched, so a message in another room gives the same
  // chat/NOT_FOUND as one that does not exist.
  const room = roomsFor(state, post, me).find(({ chats }) => chats.some((chat) => chat.id === id));
  const thread = found(room, 'chat/NOT_FOUND').chats;
  return { post, thread, chat: chatOf(thread, id) };
}

/**
 * Builds the handlers for liking and for taking a like back. Unlike a post's comments, these are
 * addressed by post and message id together.
 */
const like =
  (isLiked: boolean): Handler<'/:postId/:id'> =>
  ({ state, me, ids }) =>
    likeChat(messageOf(state, me, ids.postId, ids.id).chat, me, isLiked);

/** The one-to-one rooms of a feedback post and their messages. */
export const feedback = routes({
  'GET /feedbacks/:postId/rooms': ({ state, me, ids, query }): FeedbackRoomListResponseDto => {
    const post = postOf(state, me, ids.postId);
    const { take = 20, roomId } = query(FeedbackRoomQueryDto);
    const rooms = roomsFor(state, post, me);
    // A given roomId yields that room or an empty list, and take is ignored. The total below still
    // counts the rooms open to the caller, not the ones returned.
    const wanted = roomId ? rooms.filter(({ id }) => id === Number(roomId)) : rooms.slice(0, take);
    return {
      rooms: wanted.map((room) => roomRecord(state, post, room, me)),
      total: rooms.length,
      hasParticipant: answersIn(state, post, me) && withoutRoom(state, post).length > 0,
    };
  },
  'GET /feedbacks/:postId/members': ({ state, me, ids, query }): FeedbackMembersResponseDto => {
    const post = postOf(state, me, ids.postId);
    const { limit = 50, page = 1 } = query(OffsetDto);
    // These are the members with whom no room exists yet; hasParticipant in the room list rests on
    // the same function.
    const left = withoutRoom(state, post);
    // Pages count from 1: page 2 with a limit of 50 takes the positions 50 to 99.
    const list = left.slice((page - 1) * limit, page * limit).map((member) => {
      const { profile, role } = memberRecord(state, spaceOf(state, post.spaceId), member);
      // The response wants an id and a profile for each entry, so a member lacking either gets 0
      // or a blank profile.
      return {
        userId: member.userId ?? 0,
        initiatorProfile: profile ?? { displayName: '', pictureUrl: '0' },
        initiatorRole: role,
      };
    });
    // Rounding up counts a part-filled last page: 51 members with a limit of 50 make 2 pages, and
    // none make 0.
    return { list, meta: { totalPages: Math.ceil(left.length / limit) } };
  },
  'GET /feedbacks/:postId/room/nickname': ({ state, me, ids }) => nicknameFor(postOf(state, me, ids.postId).id + me.id),

  'GET /feedbacks/:postId/room/chats': ({ state, me, ids, query }) => {
    const post = postOf(state, me, ids.postId);
    const { take, skip, roomId } = query(FeedbackChatQueryDto);
    // Without a roomId, roomOf is asked for room 0. It also receives the caller, so the choice of
    // room can depend on both.
    const { id, chats } = roomOf(state, post, me, Number(roomId ?? 0));
    return {
      chats: latest(chats, take, skip).map((chat) => chatRecord(state, me, chat, { post, thread: chats, roomId: id })),
    };
  },
  'POST /feedbacks/:postId/chats': ({ state, me, now, ids, body }) => {
    const post = postOf(state, me, ids.postId);
    const written = body(FeedbackChatCreateDto);
    // The request may name a room or a member, and roomForMessage settles which room the message
    // goes to. The body spells the member's field initiorId, so the name has to stay that way
    // here.
    const { id, chats, initiatorId } = roomForMessage(state, post, me, written.roomId, written.initiorId);
    const chat = writeChat(state, chats, me, now, written);
    // The notice is addressed to the two sides of the room, the post's author and the initiator,
    // and carries the room's id.
    tellOfChat(state, post, chat, [post.authorId, initiatorId], id);
    return { data: { chats: [chatRecord(state, me, chat, { post, thread: chats, roomId: id })] } };
  },
  'PATCH /feedbacks/:postId/chats/:id': ({ state, me, now, ids, body }) =>
    editChat(messageOf(state, me, ids.postId, ids.id).chat, me, now, body(ChatUpdateDto).content),
  'DELETE /feedbacks/:postId/chats/:id': ({ state, me, now, ids }) => {
    const { post, thread } = messageOf(state, me, ids.postId, ids.id);
    deleteChat(state, post, thread, ids.id, me, now);
  },
  'POST /feedbacks/:postId/chats/:id/like': like(true),
  'DELETE /feedbacks/:postId/chats/:id/like': like(false),

  'POST /v3/feedbacks/chats/read': ({ state, me, body }) => {
    const { chatId } = body(FeedbackChatReadBodyDto);
    const rooms = state.posts.flatMap((post) => post.rooms);
    // The body names no post, so the message is looked for in the rooms of all posts. If no room
    // holds it, the optional chain skips the set and nothing changes.
    rooms.find(({ chats }) => chats.some(({ id }) => id === chatId))?.seen.set(me.id, chatId);
  },
  'POST /feedbacks/:postId/room/:roomId/mark-as-read': ({ state, me, ids }) => {
    const { chats, seen } = roomOf(state, postOf(state, me, ids.postId), me, ids.roomId);
    // An empty room is marked with 0.
    seen.set(me.id, chats.at(-1)?.id ?? 0);
  },
});
