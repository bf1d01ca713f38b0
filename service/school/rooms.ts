import { refuse } from '../refusal';
import { type Account, newId, type Post, type Room, type State } from '../state';
import { isAdmin, isCourseAdmin, spaceOf } from './members';
import { membersOf } from './membership';

/** Whether this person answers in the rooms of a feedback post: its author alone, or every administrator. */
export const answersIn = (state: State, post: Post, me: Account) =>
  post.permission === 'AUTHOR' ? post.authorId === me.id : isAdmin(state, spaceOf(state, post.spaceId), me);

/** The rooms that this person may enter, the one with the latest message first. */
export function roomsFor(state: State, post: Post, me: Account): Room[] {
  const open = answersIn(state, post, me) ? post.rooms : post.rooms.filter(({ initiatorId }) => initiatorId === me.id);
  return open.toSorted((a, b) => (b.chats.at(-1)?.id ?? 0) - (a.chats.at(-1)?.id ?? 0));
}

/** The room that was asked for, or the participant's own. */
export function roomOf(state: State, post: Post, me: Account, id?: number): Room {
  const room = roomsFor(state, post, me).find((one) => (id ? one.id === id : one.initiatorId === me.id));
  return room ?? refuse(400, { message: 'Participant has not initiated room' });
}

/** Participants for whom a room can still be opened. */
export function withoutRoom(state: State, post: Post) {
  const space = spaceOf(state, post.spaceId);
  return membersOf(space, 'PARTICIPANT').filter(
    ({ userId }) => !post.rooms.some(({ initiatorId }) => initiatorId === userId),
  );
}

/** The room for a message: a first one opens it, for its writer or for the participant that they chose. */
export function roomForMessage(state: State, post: Post, me: Account, roomId?: number | null, chosen?: number): Room {
  if (roomId) return roomOf(state, post, me, roomId);
  const initiatorId = chosen && answersIn(state, post, me) ? chosen : me.id;
  const open = post.rooms.find((room) => room.initiatorId === initiatorId);
  if (open) return open;
  if (initiatorId === me.id && isCourseAdmin(spaceOf(state, post.spaceId), me))
    refuse(400, { message: 'Choose a participant' });
  const room = { id: newId(state), initiatorId, chats: [], seen: new Map<number, number>() };
  post.rooms.push(room);
  return room;
}
