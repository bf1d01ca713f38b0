import assert from 'node:assert/strict';
import { test } from 'node:test';

import { apiBase } from './bases';
import { ApiModule } from './index';

/** Most functions hand their body on unread; those get this one. */
const body = { handed: 'on' } as never;

type Case = [call: () => Promise<unknown>, line: string, body?: unknown];
const { Category, General, User } = ApiModule;

/** What each call sends. */
const requests: { [group in keyof typeof ApiModule]: Case[] } = {
  Auth: [],
  Category: [
    [() => Category.POST_categories(body), 'POST /categories/', body],
    [() => Category.PATCH_categories(body, 5), 'PATCH /categories/5', body],
    [() => Category.DELETE_categories(5), 'DELETE /categories/5'],
    [() => Category.POST_categories_transition(5, body), 'POST /categories/5/transition', body],
    [() => Category.POST_categories_replace_and_delete(body), 'POST /categories/replace-and-delete', body],
  ],
  Chat: [],
  Content: [],
  Course: [],
  Feedback: [],
  File: [],
  General: [
    [() => General.GET_og_data({ url: 'a.b/?c=d&e' }), 'GET /og-data?url=a.b%2F%3Fc%3Dd%26e'],
    [() => General.GET_og_data({ url: '' }), 'GET /og-data'],
  ],
  Institute: [],
  Lecture: [],
  Log: [],
  Mail: [],
  Notification: [],
  Nps: [],
  Post: [],
  Quiz: [],
  Section: [],
  Space: [],
  Statistics: [],
  Survey: [],
  User: [[() => User.GET_current_user(), 'GET /users/current']],
};

for (const [group, calls] of Object.entries(requests))
  test(`requests of ${group}`, async (t) => {
    let sent = new Request(apiBase());
    t.mock.method(globalThis, 'fetch', async (...request: Parameters<typeof fetch>) => {
      sent = new Request(...request);
      return Response.json({});
    });
    for (const [call, line, sentBody] of calls) {
      await call();
      assert.equal(`${sent.method} ${sent.url.replace(apiBase(), '')}`, line);
      assert.deepEqual(sent.body ? await sent.json() : undefined, sentBody, line);
    }
  });
