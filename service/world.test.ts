import assert from 'node:assert/strict';
import { connect } from 'node:net';
import { after, before, test } from 'node:test';

import { SignInServer } from './signInServer';
import { World } from './world';

/** Nobody signs in here, and the sign-in server takes seconds to load. */
const signIn = new SignInServer('');
let world: World;
before(async () => void (world = await World.open({ signIn })));
after(() => world.close());

const project = process.env.EXPO_PUBLIC_FIREBASE_PROJECT_ID;
const tokenOf = (claims: object) => {
  const payload = { aud: project, iss: `https://securetoken.google.com/${project}`, exp: Date.now() / 1000 + 60 };
  return `x.${Buffer.from(JSON.stringify({ ...payload, ...claims })).toString('base64url')}.`;
};
const get = (path: string, claims?: object) =>
  fetch(world.url + path, { headers: claims && { authorization: `Bearer ${tokenOf(claims)}` } });

test('the ID token tells who asks, and a wrong one is refused', async () => {
  const account = await (await get('/users/current', { sub: 'member' })).json();
  assert.equal(account.email, 'member@example.com');
  for (const claims of [undefined, { sub: 'member', aud: 'elsewhere' }, { sub: 'member', exp: 1 }])
    assert.equal((await get('/users/current', claims)).status, 401);
});

test('a request that no route answers names itself and stands in the journal', async () => {
  const answer = await get('/nowhere?a=1');
  assert.equal(answer.status, 501);
  assert.match((await answer.json()).message, /GET \/nowhere\?a=1/);
  assert.deepEqual(world.journal.at(-1), {
    method: 'GET',
    url: '/nowhere?a=1',
    user: undefined,
    body: undefined,
    status: 501,
  });
});

test('faults: a status for so many times, a cut connection, answers in the other order', async () => {
  const path = '/users/salt/*';
  const ask = () => get('/users/salt/member@example.com');

  world.orderFault({ path, status: 503, body: { message: 'Tired' }, times: 1 });
  assert.deepEqual(await (await ask()).json(), { message: 'Tired' });
  assert.equal((await ask()).status, 200);

  world.orderFault({ path, drop: true, times: 2 });
  await assert.rejects(ask());
  await assert.rejects(fetch(`${world.url}/users/salt/x`, { method: 'POST', body: 'Hello' }));

  world.orderFault({ path, reorder: true });
  const order: string[] = [];
  await Promise.all([ask().then(() => order.push('first')), ask().then(() => order.push('second'))]);
  assert.deepEqual(order, ['second', 'first']);
});

test('a held answer comes when the fault ends', async () => {
  const held = world.orderFault({ path: '/users/salt/*', hold: true });
  let answered = false;
  const answer = get('/users/salt/member@example.com').then(() => (answered = true));
  await get('/users/current', { sub: 'member' });
  assert.equal(answered, false);
  world.endFault(held);
  await answer;
});

test('an upload can be read back whole and in parts', async () => {
  await fetch(`${world.url}/uploads/notes%2Fa.txt`, { method: 'PUT', body: 'Hello there' });
  assert.equal(await (await get('/cdn/notes/a.txt')).text(), 'Hello there');
  for (const [range, text] of [
    ['bytes=0-4', 'Hello'],
    ['bytes=6-', 'there'],
    ['bytes=-3', 'ere'],
  ] as const) {
    const part = await fetch(`${world.url}/cdn/notes%2Fa.txt`, { headers: { range } });
    assert.deepEqual([part.status, await part.text()], [206, text]);
  }
  const beyond = await fetch(`${world.url}/cdn/notes%2Fa.txt`, { headers: { range: 'bytes=11-' } });
  assert.deepEqual([beyond.status, beyond.headers.get('content-range')], [416, 'bytes */11']);
});

test('a world closes at once, whatever is still under way', { timeout: 20_000 }, async () => {
  const closing = await World.open({ signIn });
  const caller = connect(Number(new URL(closing.url).port), '127.0.0.1').on('error', () => {});
  await new Promise((resolve) => caller.write('GET /users/current HTTP/1.1\r\n', resolve));
  await closing.close();
});
