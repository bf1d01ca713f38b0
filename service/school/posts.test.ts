import assert from 'node:assert/strict';
import { beforeEach, test } from 'node:test';

import type { IPost } from '../../src/wire/records/posts';
import { createState } from '../demo/createState';
import { plainPost } from '../demo/plainPost';
import type { Post, State } from '../state';
import { postRecord } from '../views/posts';
import { deleteChat, writeChat } from './chats';
import { findPosts, pageOf, rankFor } from './postList';
import { changeablePost, writePost } from './posts';

const now = new Date('2027-03-01T09:00:00Z');
const PHYSICS = 1;
const ENDED = 3;
let state: State;
beforeEach(() => (state = createState(now)));

const person = (id: number) => state.accounts.find((account) => account.id === id)!;
const note = { ...plainPost, title: 'Hello', tagNames: ['역학'] };
const write = (author: number, body: Partial<IPost.CreateDto> = {}, spaceId = PHYSICS) =>
  writePost(state, spaceId, person(author), now, { ...note, ...body });
const written = (...args: Parameters<typeof write>): Post => {
  const result = write(...args);
  assert('post' in result);
  return result.post;
};
const find = (viewer: number, wanted: Parameters<typeof findPosts>[3]) =>
  findPosts(state, person(viewer), PHYSICS, wanted).map(({ id }) => id);

test('page after page shows every post once, whatever comes and goes meanwhile', () => {
  const before = find(2, {});
  const shown: number[] = [];
  let cursor: number | null | undefined;
  do {
    const { list, meta } = pageOf(findPosts(state, person(2), PHYSICS, {}), rankFor('all'), { cursor, limit: 20 });
    shown.push(...list.map(({ id }) => id));
    cursor = meta.nextCursor;
    written(1);
    state.posts = state.posts.filter((post) => post !== list.at(-1));
  } while (cursor !== null);
  assert.deepEqual(shown, before);
});

test('filters show what they name', () => {
  const mine = written(2, { isQuestion: true });
  const other = written(7, { title: 'Zebra', nicknameId: 1 });
  for (const [wanted, holds, lacks] of [
    [{ filter: 'my-post' }, mine, other],
    [{ filter: 'unresolved' }, mine, other],
    [{ filter: 'unread' }, other, mine],
    [{ keyword: 'zebra' }, other, mine],
    [{ keyword: String(mine.index) }, mine, other],
    [{ tagIds: mine.tagIds, keyword: 'hello' }, mine, other],
  ] as const) {
    const ids = find(2, { ...wanted, tagIds: 'tagIds' in wanted ? [...wanted.tagIds] : undefined });
    assert(ids.includes(holds.id) && !ids.includes(lacks.id), JSON.stringify(wanted));
  }
  other.reactions.interest.add(2);
  other.readers.add(2);
  assert(find(2, { filter: 'reaction' }).includes(other.id));
  assert(!find(2, { filter: 'unread' }).includes(other.id));
});

test('a search by name does not give away who writes anonymously', () => {
  const hidden = written(2, { nicknameId: 1 });
  const open = written(2);
  const ids = find(7, { keyword: '김민준' });
  assert(ids.includes(open.id) && !ids.includes(hidden.id));
});

test('who may write what', () => {
  for (const refused of [
    () => write(3),
    () => write(2, { isPinned: true }),
    () => write(2, { isFeedback: true }),
    () => write(1, {}, ENDED),
    () => changeablePost(state, PHYSICS, written(7).id, person(2)),
  ])
    assert.throws(refused, { status: 403 });
  assert(changeablePost(state, PHYSICS, written(7).id, person(1)));
});

test('administrators name new tags, others learn that a tag is gone', () => {
  assert.deepEqual(write(2, { tagNames: ['역학', 'Gone'] }), { missing: ['Gone'] });
  const post = written(1, { tagNames: ['역학', 'New'] });
  assert.deepEqual(
    postRecord(state, post, person(2)).tags.map(({ translations }) => translations[0]?.name),
    ['역학', 'New'],
  );
});

test('a fresh comment vanishes, an older one says that it is gone', () => {
  const post = written(1);
  const say = (text: string) => writeChat(state, post.chats, person(2), now, { content: text, files: [], images: [] });
  const [first, second] = [say('one'), say('two')];
  const minutes = (count: number) => new Date(now.getTime() + count * 60_000);
  assert.throws(() => deleteChat(state, post, post.chats, first.id, person(7), now), { status: 403 });
  deleteChat(state, post, post.chats, first.id, person(2), minutes(10));
  deleteChat(state, post, post.chats, second.id, person(1), minutes(11));
  assert.deepEqual(
    post.chats.map(({ id, deletedAt, isDeletedByAdmin }) => [id, deletedAt, isDeletedByAdmin]),
    [[second.id, minutes(11), true]],
  );
});
