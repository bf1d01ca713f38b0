import type { Page } from '@playwright/test';

import { arrive, askAs, button, expect, test, type World } from './fixtures';
import { answer, failure } from './spaces';
import { choose, composer, followToPost, say, waitForNews } from './thread';
import { doubleTap, hold } from './touch';

/** With a text, a document, and comments of others. */
const POST = 93;

/** The smallest one. */
const picture = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
  'base64',
);

test('two people talk under a post', async ({ page, signIn, friend, world }) => {
  await signIn('member');
  const other = await friend('admin');
  await Promise.all([followToPost(page, POST), followToPost(other, POST)]);
  // What the first answer brings is no news.
  await expect(other.getByText('조예준').first()).toBeVisible();
  await say(page, 'Where is the key?');

  // Who reads further up is told, and left where they are.
  await waitForNews(other);
  const news = other.getByRole('button', { name: /^Where is the key\?/ });
  await news.tap();
  await expect(news).toBeHidden();
  await expect(other.getByText('Where is the key?')).toBeInViewport();

  await choose(other, 'Where is the key?', 'Reply');
  await say(other, 'Under the mat');
  expect((await world.request('POST', /^\/chats$/)).body).toMatchObject({ replyToId: expect.any(Number) });
  // Who stands at the end stays there.
  await waitForNews(page);
  await expect(page.getByText('Under the mat')).toBeInViewport();
  await expect(page.getByText('Where is the key?')).toHaveCount(2);
});

test('who speaks before the thread is there is led to what they have said', async ({ page, signIn, world }) => {
  await signIn('member');
  const thread = await world.fault({ method: 'GET', path: '/chats', hold: true, times: 1 });
  await followToPost(page, POST);
  await composer(page).fill('Where is the key?');
  await button(page, 'Send').tap();
  await expect(composer(page)).toHaveValue('');
  await thread();
  await expect(page.getByText('Where is the key?', { exact: true })).toBeInViewport();
});

test('who has followed a link to a post is told when it is deleted', async ({ page, signIn, world }) => {
  await signIn('member');
  await followToPost(page, 85);
  await expect(composer(page)).toBeVisible();
  await askAs(world, 'admin', 'DELETE', '/v4/institutes/spaces/1/posts/1085');
  await waitForNews(page);
  await expect(page.getByText('Post had been deleted.')).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Community' })).toBeVisible();
});

test('who writes under a post while it is deleted can still take their words along', async ({
  page,
  signIn,
  world,
}) => {
  await signIn('member');
  await followToPost(page, 85);
  await composer(page).fill('Half an answer');
  await askAs(world, 'admin', 'DELETE', '/v4/institutes/spaces/1/posts/1085');
  await waitForNews(page);
  await expect(page.getByText('Post had been deleted.')).toBeVisible();
  await waitForNews(page);
  await expect(composer(page)).toHaveValue('Half an answer');
  await composer(page).fill('');
  await page.clock.runFor(1000);
  await expect(page.getByRole('tab', { name: 'Community' })).toBeVisible();
});

test('what has been deleted is no news', async ({ page, signIn, friend }) => {
  await signIn('member');
  const other = await friend('admin');
  await Promise.all([followToPost(page, POST), followToPost(other, POST)]);
  await expect(other.getByText('조예준').first()).toBeVisible();
  await say(page, 'Never mind');
  await waitForNews(other);
  const news = other.getByRole('button', { name: /^Never mind/ });
  await expect(news).toBeVisible();

  await choose(page, 'Never mind', 'Delete');
  await button(page, 'Delete').tap();
  await expect(page.getByText('Never mind')).toHaveCount(0);
  await waitForNews(other);
  await expect(news).toBeHidden();
});

test('a quote leads to the comment that it is from', async ({ page, signIn }) => {
  await signIn('member');
  await followToPost(page, POST);
  await button(page, 'To the end').tap();
  await expect(button(page, 'To the end')).toBeHidden();
  const first = 'The first of many';
  await say(page, first);
  await choose(page, first, 'Reply');
  await say(page, `An answer${'\nthat is long'.repeat(60)}`);
  await expect(page.getByText(first, { exact: true }).first()).not.toBeInViewport();
  const quote = page.getByRole('button', { name: first });
  await quote.tap();
  await expect(page.getByText(first, { exact: true }).first()).toBeInViewport();
  // Held, it is a part of its comment.
  await hold(page, quote);
  await expect(page.getByRole('dialog').getByText('Reply', { exact: true })).toBeVisible();
});

test('a comment is written anew, liked, copied and deleted', async ({ page, signIn, world }) => {
  await signIn('member');
  await followToPost(page, POST);
  await say(page, 'Where is the key?');
  await composer(page).fill('Something else');
  await choose(page, 'Where is the key?', 'Edit');
  await expect(composer(page)).toHaveValue('Where is the key?');
  await say(page, 'Where is the red key?');
  // What was begun before is still there.
  await expect(composer(page)).toHaveValue('Something else');

  const like = page.getByRole('switch', { name: /^Like/ }).last();
  await like.tap();
  await expect(like).toBeChecked();
  await expect(like).toHaveText('1');
  await world.request('POST', /^\/chats\/\d+\/like$/);

  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await choose(page, 'Where is the red key?', 'Copy');
  await expect.poll(() => page.evaluate(() => navigator.clipboard.readText())).toBe('Where is the red key?');

  await choose(page, 'Where is the red key?', 'Delete');
  await button(page, 'Delete').tap();
  await expect(page.getByText('Where is the red key?')).toHaveCount(0);
});

test('the new words of a comment outlive it', async ({ page, signIn, world }) => {
  await signIn('member');
  await followToPost(page, POST);
  const sent = page.waitForResponse(
    (response) => response.request().method() === 'POST' && response.url().endsWith('/chats'),
  );
  await say(page, 'Where is the key?');
  const { id } = (await (await sent).json()) as { id: number };
  await composer(page).fill('Something else');
  await choose(page, 'Where is the key?', 'Edit');
  await composer(page).fill('Where is the red key?');
  await askAs(world, 'admin', 'DELETE', `/chats/${id}`);
  await waitForNews(page);
  await expect(composer(page)).toHaveValue('Something else\nWhere is the red key?');
});

test('whoever deletes a comment while its new words are on their way wants neither', async ({
  page,
  signIn,
  world,
}) => {
  await signIn('member');
  await followToPost(page, POST);
  await say(page, 'Where is the key?');
  await choose(page, 'Where is the key?', 'Edit');
  let arrive = () => {};
  const isAllowed = new Promise<void>((resolve) => (arrive = resolve));
  await page.route(/\/chats\/\d+$/, async (route) => {
    if (route.request().method() === 'PATCH') await isAllowed;
    await route.continue();
  });
  await composer(page).fill('Where is the red key?');
  await button(page, 'Send').tap();
  await choose(page, 'Where is the key?', 'Delete');
  await button(page, 'Delete').tap();
  await world.request('DELETE', /^\/chats/);
  arrive();
  await expect(button(page, 'Send')).toBeVisible();
  await expect(composer(page)).toHaveValue('');
  await expect(page.getByText(failure)).toBeHidden();
});

test('an edit whose answer was lost is over once its words stand in the thread', async ({ page, signIn }) => {
  await signIn('member');
  await followToPost(page, POST);
  await say(page, 'Where is the key?');
  await choose(page, 'Where is the key?', 'Edit');
  await composer(page).fill('Where is the red key?');
  await page.route(/\/chats\/\d+$/, async (route) => {
    await route.fetch();
    await route.abort();
  });
  await button(page, 'Send').tap();
  await expect(page.getByText(failure)).toBeVisible();
  await waitForNews(page);
  await expect(page.getByText('Where is the red key?', { exact: true })).toHaveCount(1);
  await expect(composer(page)).toHaveValue('');
});

test('however many comments were deleted, an old one can be written anew', async ({ page, signIn, world }) => {
  await signIn('member');
  await followToPost(page, POST);
  await say(page, 'Where is the key?');
  await choose(page, 'Where is the key?', 'Edit');
  await composer(page).fill('Where is the red key?');
  await page.route(/\/chats\?/, async (route) => {
    const all = (await (await route.fetch()).json()) as { id: number }[];
    const last = all.at(-1)!;
    const gone = Array.from({ length: 100 }, (_, place) => ({ ...last, id: last.id + place + 1, deletedAt: '2027' }));
    const take = Number(new URL(route.request().url()).searchParams.get('take'));
    await route.fulfill({ json: [...all, ...gone].slice(-take) });
  });
  await waitForNews(page);
  await expect(page.getByText('Deleted Comment.').first()).toBeAttached();
  await button(page, 'Send').tap();
  await world.request('PATCH', /^\/chats\/\d+$/);
});

test('a comment takes pictures and files along, and hides its author on request', async ({ page, signIn, world }) => {
  await signIn('member');
  await followToPost(page, POST);
  await page.getByRole('checkbox', { name: 'Anonymous' }).tap();
  await button(page, 'Attach').tap();
  for (const [kind, name] of [
    ['Image', 'sea.png'],
    ['File', 'wrong.txt'],
    ['File', 'notes.txt'],
  ] as const) {
    const chooser = page.waitForEvent('filechooser');
    await page.getByText(kind, { exact: true }).tap();
    await (await chooser).setFiles({ name, mimeType: kind === 'Image' ? 'image/png' : 'text/plain', buffer: picture });
  }
  // The next file moves under the finger.
  await doubleTap(page, button(page, 'Remove wrong.txt'));
  await say(page, 'By the sea');
  await expect(button(page, 'Picture 1 of 1')).toBeVisible();
  await expect(page.getByRole('button', { name: /^notes\.txt, / })).toBeVisible();
  const { body } = await world.request('POST', /^\/chats$/);
  expect(body).toMatchObject({
    nicknameId: expect.any(Number),
    images: [{ url: expect.stringMatching(/\/photo\.png$/), size: expect.any(Number) }],
    files: [{ url: expect.stringMatching(/\/notes\.txt$/), size: expect.any(Number) }],
  });
  await expect(page.getByText('김민준')).toHaveCount(0);
});

test('nobody who wants to stay unknown is sent under their own name', async ({ page, signIn, world }) => {
  await signIn('member');
  const endSilence = await world.fault({ path: '/chats/nickname', status: 500 });
  await followToPost(page, POST);
  await page.getByRole('checkbox', { name: 'Anonymous' }).tap();
  await composer(page).fill('Guess who');
  await button(page, 'Send').tap();
  await expect(page.getByText(failure)).toBeVisible();
  await expect(composer(page)).toHaveValue('Guess who');
  expect(await world.requests('POST', /^\/chats$/)).toEqual([]);
  await endSilence();
  await say(page, 'Guess who');
  expect((await world.request('POST', /^\/chats$/)).body).toMatchObject({ nicknameId: expect.any(Number) });
});

test('whoever became an administrator while they wrote unknown is asked before their name is shown', async ({
  page,
  signIn,
  world,
}) => {
  await signIn('member');
  await followToPost(page, POST);
  await page.getByRole('checkbox', { name: 'Anonymous' }).tap();
  await composer(page).fill('Guess who');
  await askAs(world, 'admin', 'PATCH', '/courses/1/member/2', { isOwner: false, roleId: 11 });
  await button(page, 'Close').last().tap();
  await page.getByRole('tab', { name: 'Settings' }).tap();
  await expect(page.getByText('Invite Members')).toBeVisible();
  await arrive(page, 'link', `https://quorvel.example/course/1/community/${POST}`);
  await expect(page.getByRole('checkbox', { name: 'Anonymous' })).toBeHidden();

  await button(page, 'Send').tap();
  await expect(page.getByRole('dialog')).toContainText('under your own name');
  await answer(page, 'Cancel');
  await expect(composer(page)).toHaveValue('Guess who');
  expect(await world.requests('POST', /^\/chats$/)).toEqual([]);
  await button(page, 'Send').tap();
  await answer(page, 'Send');
  expect((await world.request('POST', /^\/chats$/)).body).toMatchObject({ nicknameId: null });
  // What they write from now on is their own.
  await say(page, 'That was me');
});

test('a comment that a program has filled freezes and reports nobody', async ({ page, signIn, world }) => {
  const asked: string[] = [];
  page.on('request', (request) => asked.push(request.url()));
  const files = Array.from({ length: 3000 }, (_, number) => ({ url: `posts/1/${number}.txt`, size: 1 }));
  const images = [{ url: 'https://spy.example/1.png', size: 1 }];
  const comment = { postId: 1000 + POST, nicknameId: null, content: '', files: [], images: [] };
  await askAs(world, 'admin', 'POST', '/chats', { ...comment, files, images });
  await signIn('member');
  await followToPost(page, POST);
  await button(page, 'To the end').tap();
  await expect(button(page, 'Picture 1 of 1')).toBeAttached();
  expect(await page.getByRole('button', { name: /\.txt, / }).count()).toBeLessThan(50);
  expect(asked.filter((url) => url.startsWith('https://spy.example'))).toEqual([]);
});

test('what could not be sent stays, and is sent once', async ({ page, signIn, world }) => {
  await signIn('member');
  await followToPost(page, POST);
  const sent = async () => (await world.requests('POST', /^\/chats$/)).length;
  await composer(page).fill('Is anybody there?');

  const cut = await world.fault({ method: 'POST', path: '/chats', drop: true });
  await button(page, 'Send').tap();
  await expect(page.getByText(failure)).toBeVisible();
  await expect(composer(page)).toHaveValue('Is anybody there?');
  await cut();

  const tried = await sent();
  const release = await world.fault({ method: 'POST', path: '/chats', hold: true });
  await button(page, 'Send').tap();
  await expect(button(page, 'Send')).toBeHidden();
  // The next one is begun meanwhile.
  await page.getByRole('checkbox', { name: 'Anonymous' }).tap();
  await composer(page).fill('');
  await composer(page).pressSequentially('Is anybody there? Hello?');
  await release();
  await expect(page.getByText('Is anybody there?', { exact: true })).toBeInViewport();
  await expect(composer(page)).toHaveValue('Is anybody there? Hello?');
  await button(page, 'Send').tap();
  await expect(page.getByText('Is anybody there? Hello?', { exact: true })).toBeInViewport();
  const names = (await world.requests('POST', /^\/chats$/)).map(
    ({ body }) => (body as { nicknameId: unknown }).nicknameId,
  );
  expect(names.slice(tried)).toEqual([null, expect.any(Number)]);

  // It arrives, but no word of it comes back.
  await composer(page).fill('Here I am');
  await page.route(/\/chats$/, async (route) => {
    await route.fetch();
    await route.abort();
  });
  const endSilence = await world.fault({ method: 'GET', path: '/chats', hold: true });
  await button(page, 'Send').tap();
  await page.waitForEvent('requestfailed', (request) => request.method() === 'POST');
  // Whoever has waited for the sending doesn't wait as long for the look whether it arrived.
  await page.clock.runFor(10_000);
  await expect(page.getByText(failure)).toBeVisible({ timeout: 15_000 });
  await endSilence();
  await button(page, 'Send').tap();
  await expect(composer(page)).toHaveValue('');
  await expect(page.getByText('Here I am', { exact: true })).toHaveCount(1);
  expect(await sent()).toBe(tried + 3);
});

test('who sends into a gap of the line, and it arrives, hears of no failure', async ({ page, signIn, world }) => {
  await signIn('member');
  await followToPost(page, POST);
  await composer(page).fill('On the train');
  await page.clock.pauseAt(Date.now() + 1000);
  await page.route(/\/chats(\?|$)/, async (route) => {
    if (route.request().method() === 'POST') await route.fetch();
    await route.abort();
  });
  const broken = page.waitForEvent('requestfailed', (request) => request.method() === 'POST');
  await button(page, 'Send').tap();
  await page.clock.runFor(500);
  await broken;
  await page.clock.runFor(1000);
  await page.unrouteAll();
  await page.clock.resume();
  await expect(page.getByText('On the train', { exact: true })).toHaveCount(1);
  await expect(composer(page)).toHaveValue('');
  await expect(page.getByText(failure)).toBeHidden();
  expect(await world.requests('POST', /^\/chats$/)).toHaveLength(1);
});

test('what is refused comes back with all that belongs to it', async ({ page, signIn, world }) => {
  await signIn('member');
  await followToPost(page, POST);
  await say(page, 'Where is the key?');
  const refuse = await world.fault({ path: '/chats', method: 'POST', hold: true, status: 500 });
  const hide = page.getByRole('checkbox', { name: 'Anonymous' });
  await hide.tap();
  await button(page, 'Attach').tap();
  const chooser = page.waitForEvent('filechooser');
  await page.getByText('Image', { exact: true }).tap();
  await (await chooser).setFiles({ name: 'sea.png', mimeType: 'image/png', buffer: picture });
  const attached = page.getByRole('button', { name: /^Remove/ });
  await expect(attached).toBeVisible();
  await choose(page, 'Where is the key?', 'Reply');
  await composer(page).fill('Here');
  await button(page, 'Send').tap();
  await expect(composer(page)).toHaveValue('');
  await expect(attached).toBeHidden();
  await hide.tap();
  await refuse();
  await expect(composer(page)).toHaveValue('Here');
  await expect(attached).toBeVisible();
  await button(page, 'Send').tap();
  await expect(page.getByText('Here', { exact: true })).toBeVisible();
  expect((await world.requests('POST', /^\/chats$/)).at(-1)?.body).toMatchObject({
    nicknameId: expect.any(Number),
    replyToId: expect.any(Number),
    images: [expect.anything()],
  });

  const refuseEdit = await world.fault({ path: '/chats/*', method: 'PATCH', hold: true, status: 500 });
  await choose(page, 'Here', 'Edit');
  await composer(page).fill('Over here');
  await button(page, 'Send').tap();
  await expect(composer(page)).toHaveValue('');
  await composer(page).fill('Do you see it?');
  await refuseEdit();
  await expect(button(page, 'Send')).toBeVisible();
  await expect(composer(page)).toHaveValue('Do you see it?');
  await choose(page, 'Here', 'Edit');
  await expect(composer(page)).toHaveValue('Over here');
});

test('what was just written, corrected or deleted stands so, though the thread cannot be read', async ({
  page,
  signIn,
  world,
}) => {
  await signIn('member');
  await followToPost(page, POST);
  await say(page, 'First');
  const endOutage = await world.fault({ method: 'GET', path: '/chats', status: 500 });
  await say(page, 'Second');
  await choose(page, 'Second', 'Edit');
  await composer(page).fill('Second thoughts');
  await button(page, 'Send').tap();
  await choose(page, 'Second thoughts', 'Edit');
  await expect(composer(page)).toHaveValue('Second thoughts');
  await choose(page, 'First', 'Delete');
  await answer(page, 'Delete');
  await expect(page.getByText('First', { exact: true })).toBeHidden();
  await endOutage();
  await waitForNews(page);
  await expect(page.getByText('Second thoughts', { exact: true }).first()).toBeInViewport();
});

/** Milliseconds for which the app is busy until a new comment of the administrator stands in the thread. */
async function timeToDraw(page: Page, world: World, ops: object[]) {
  const session = await page.context().newCDPSession(page);
  await session.send('Performance.enable');
  const busy = async () => {
    const { metrics } = await session.send('Performance.getMetrics');
    return metrics.find(({ name }) => name === 'TaskDuration')!.value * 1000;
  };
  const content = JSON.stringify({ ops: [{ insert: `${ops.length} steps: ` }, ...ops] });
  const comment = { postId: 1000 + POST, content, nicknameId: null, files: [], images: [] };
  await askAs(world, 'admin', 'POST', '/chats', comment);
  const before = await busy();
  await waitForNews(page);
  await expect(page.getByText(`${ops.length} steps`)).toBeVisible();
  await page.evaluate(() => new Promise((resolve) => requestIdleCallback(resolve)));
  return (await busy()) - before;
}

test('a comment with more formulas than anybody writes holds up nobody', async ({ page, signIn, world }) => {
  await signIn('member');
  await followToPost(page, POST);
  await say(page, 'Here');
  const steps = Array.from({ length: 300 }, (_, place) => `${place}${'\\sqrt{a}'.repeat(70)}`);
  const words = await timeToDraw(
    page,
    world,
    steps.slice(1).map((step) => ({ insert: step.slice(0, 30) })),
  );
  const formulas = await timeToDraw(
    page,
    world,
    steps.map((formula) => ({ insert: { formula } })),
  );
  expect(formulas).toBeLessThan(words + 1500);
});
