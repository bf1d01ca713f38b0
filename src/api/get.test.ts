import assert from 'node:assert/strict';
import { after, afterEach, before, test, type TestContext } from 'node:test';

import { NoAnswer } from './failures';
import { get, getIfAny, sendIfAny } from './get';
import { surroundings } from './surroundings';

interface Post {
  id: number;
  title: string | null;
  author: { name: string };
  tags: { id: number }[];
}
const post = { id: 'number', author: { name: 'string' }, tags: [] } as const;
const good = { id: 1, title: null, author: { name: 'Kim' }, tags: [{}] };

const answer = (t: TestContext, json: unknown) => {
  t.mock.restoreAll();
  t.mock.method(globalThis, 'fetch', async () => (json === undefined ? new Response() : Response.json(json)));
};
const reports: string[] = [];
const { report } = surroundings;
before(() => (surroundings.report = ({ message }) => void reports.push(message)));
after(() => (surroundings.report = report));
afterEach(() => void reports.splice(0));

test('an answer without what the screens need counts as none, and is reported', async (t) => {
  const cases: [unknown, RegExp][] = [
    [{ list: {} }, /lacks \.list$/],
    ['', /lacks everything/],
    [undefined, /lacks everything/],
    [{ list: [{}, { ...good, author: null }] }, /lacks \.list\[0\]\.id$/],
  ];
  for (const [json, place] of cases) {
    answer(t, json);
    await assert.rejects(get<{ list: Post[] }>('/a', { list: [post] }), (error) => {
      assert.match(String(reports.at(-1)), place);
      return error instanceof NoAnswer;
    });
  }
});

test('a broken row leaves its list, the others stay as they came', async (t) => {
  answer(t, { list: [null, good, { ...good, tags: 'none' }, { ...good, author: {} }] });
  assert.deepEqual((await get<{ list: Post[] }>('/a', { list: [post] })).data, { list: [good] });
  assert.deepEqual(reports, ['GET /a lacks [0]', 'GET /a lacks [2].tags', 'GET /a lacks [3].author.name']);
});

test('what is empty may be missing', async (t) => {
  for (const json of [{ list: [] }, { list: null }, {}]) {
    answer(t, json);
    assert.deepEqual((await get<{ list: Post[] }>('/a', { list: [post] })).data, { list: [] });
  }
  answer(t, null);
  assert.deepEqual((await get<Post[]>('/a', [post])).data, []);
  answer(t, { id: 1 });
  assert.deepEqual((await get<Post>('/a', { id: 'number', author: {}, tags: [] })).data, {
    id: 1,
    author: {},
    tags: [],
  });
});

test('where there may be none, an empty answer is one', async (t) => {
  answer(t, undefined);
  assert.equal((await getIfAny<Post>('/a', post)).data, null);
  answer(t, {});
  await assert.rejects(getIfAny<Post>('/a', post), NoAnswer);
});

test('a change may bring a record, a word or nothing', async (t) => {
  for (const [json, data] of [
    [undefined, null],
    ['OK', null],
    [good, good],
    [{ id: 1 }, null],
  ]) {
    answer(t, json);
    assert.deepEqual((await sendIfAny<Post>('POST', '/a', null, post)).data, data);
  }
});
