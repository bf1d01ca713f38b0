import assert from 'node:assert/strict';
import { test, type TestContext } from 'node:test';

import { ApiError, isOutage, isRefusal, NoAnswer, refusalOf } from './failures';
import { apiRequest } from './request';
import { surroundings } from './surroundings';

function answer(t: TestContext, response: Response) {
  // Of two replacements on top of each other the lower one would stay for all later tests.
  t.mock.restoreAll();
  t.mock.method(globalThis, 'fetch', async () => response);
}

/** A server that never answers. */
const silence = (t: TestContext) =>
  t.mock.method(
    globalThis,
    'fetch',
    (_: string, { signal }: { signal: AbortSignal }) =>
      new Promise((_resolve, reject) => {
        if (signal.aborted) reject(new Error('aborted'));
        signal.addEventListener('abort', () => reject(new Error('aborted')));
      }),
  );

test('an answer is read as what it says it is', async (t) => {
  answer(t, Response.json({ id: 1 }, { status: 201 }));
  assert.deepEqual(await apiRequest('GET', '/a'), { status: 201, data: { id: 1 } });
  answer(t, new Response('012345'));
  assert.equal((await apiRequest('GET', '/a')).data, '012345');
  answer(t, new Response(' <!DOCTYPE html><title>Welcome to our Wi-Fi</title>'));
  await assert.rejects(apiRequest('POST', '/a'), NoAnswer);
});

test('a refusal rejects with its status and body, whatever the body is', async (t) => {
  answer(t, Response.json({ code: 'a/b', message: 'no' }, { status: 403 }));
  await assert.rejects(apiRequest('GET', '/a'), (error) => {
    assert.deepEqual(refusalOf(error), { status: 403, data: { code: 'a/b', message: 'no' } });
    return error instanceof ApiError;
  });
  for (const status of [404, 502]) {
    answer(t, new Response('<html>', { status, headers: { 'content-type': 'application/json' } }));
    await assert.rejects(apiRequest('GET', '/a'), (error) => refusalOf(error)?.status === status);
  }
});

test('an answer that came through may still be a refusal', async (t) => {
  answer(t, Response.json({ success: false, errCode: 'post/GONE', data: ['tag'] }));
  await assert.rejects(apiRequest('GET', '/a'), (error) => {
    assert.deepEqual(refusalOf(error)?.data.data, ['tag']);
    return isRefusal(error, 'post/GONE') && !isOutage(error);
  });
});

test('only the service learns who asks', async (t) => {
  let headers = new Headers();
  t.mock.method(globalThis, 'fetch', async (...request: Parameters<typeof fetch>) => {
    headers = new Request(...request).headers;
    return new Response();
  });
  const headersSent = () => Object.fromEntries(headers);
  const { idToken } = surroundings;
  t.after(() => Object.assign(surroundings, { idToken }));

  await apiRequest('GET', '/a');
  assert.deepEqual(headersSent(), { 'client-os': 'app' });
  surroundings.idToken = async () => 'token';
  await apiRequest('GET', '/a');
  assert.deepEqual(headersSent(), { 'client-os': 'app', authorization: 'Bearer token' });
  await apiRequest('GET', 'https://elsewhere.example/a');
  assert.deepEqual(headersSent(), {});
});

test('a token that has expired is renewed once, and only then somebody is told of the refusal', async (t) => {
  const before = { ...surroundings };
  t.after(() => Object.assign(surroundings, before));
  const refusals: number[] = [];
  surroundings.onRefusal = (status) => void refusals.push(status);
  surroundings.idToken = async (isRenewed) => (isRenewed ? 'new' : 'old');
  let valid = 'Bearer new';
  const asked = t.mock.method(globalThis, 'fetch', async (...request: Parameters<typeof fetch>) => {
    const isValid = new Request(...request).headers.get('authorization') === valid;
    return new Response(null, { status: isValid ? 200 : 401 });
  });
  await apiRequest('POST', '/a', {});
  assert.deepEqual(refusals, []);
  valid = 'none';
  await assert.rejects(apiRequest('GET', '/a'), ApiError);
  assert.deepEqual(refusals, [401]);
  assert.equal(asked.mock.callCount(), 4);
});

test('a request ends when its caller is gone, and when no answer comes or none to the end', async (t) => {
  silence(t);
  const caller = new AbortController();
  const asked = apiRequest('GET', '/a', null, { signal: caller.signal });
  caller.abort();
  await assert.rejects(asked, (error) => refusalOf(error) === undefined);

  t.mock.timers.enable({ apis: ['setTimeout'] });
  const waitFor = async (request: Promise<unknown>) => {
    await new Promise(setImmediate);
    t.mock.timers.tick(30_000);
    await assert.rejects(request, /aborted/);
  };
  const { idToken } = surroundings;
  surroundings.idToken = () => new Promise(() => {});
  await waitFor(apiRequest('GET', '/a')).finally(() => (surroundings.idToken = idToken));
  await waitFor(apiRequest('GET', '/a'));
  answer(t, new Response(new ReadableStream()));
  await waitFor(apiRequest('GET', '/a'));
});
