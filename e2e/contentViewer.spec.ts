import type { Page } from '@playwright/test';

import { Language } from '../src/wire/accounts';
import { watchDraws } from './draws';
import { askAs, button, expect, test } from './fixtures';
import { photo } from './photo';
import { choose } from './thread';
import { drag, showKeyboard } from './touch';

/** Contents of the physics space, whose administrator gives them. */
const [NOTE, VIDEO, ENDED] = [10_000, 10_017, 10_001];

const open = (page: Page, contentId: number) =>
  page.goto(`/?screen=SpaceCourseworkContentViewerScreen&contentId=${contentId}&link=https://quorvel.example/course/1`);

const prompt = (page: Page) => page.getByRole('button', { name: 'Share your thoughts' });
const field = (page: Page) => page.getByRole('textbox', { name: 'Share your thoughts' });

async function say(page: Page, text: string) {
  await prompt(page).or(field(page)).waitFor();
  if (await prompt(page).isVisible()) await prompt(page).tap();
  await field(page).fill(text);
  await button(page, 'Send').tap();
  await expect(prompt(page)).toBeVisible();
}

test('a member watches a video: no skipping the first time, and whoever sees the end has completed it', async ({
  page,
  signIn,
  world,
}) => {
  await signIn('member');
  const endOutage = await world.fault({ method: 'POST', path: '/v1/lectures/*/progress', status: 503 });
  await open(page, VIDEO);
  await expect(button(page, 'Pause')).toBeVisible();
  await button(page, '10 seconds on').tap();
  await expect(page.getByText('Video Skipping is restricted on your first play.')).toBeVisible();

  // The video lasts ten seconds.
  await expect(button(page, 'Play again')).toBeVisible({ timeout: 20_000 });
  await endOutage();
  const heard = async () =>
    (await world.requests('POST', /progress$/)).filter(({ status }) => status === 200).map(({ body }) => body);
  await expect.poll(heard, { timeout: 20_000 }).toContainEqual(expect.objectContaining({ time: 10 }));
  await button(page, 'Dashboard').tap();
  await expect(page.getByText('100% read')).toBeVisible();
});

test('a member goes on where they stopped, and nothing plays until that is known', async ({ page, signIn, world }) => {
  await askAs(world, 'member', 'POST', `/v1/lectures/${VIDEO}/progress`, { videoId: 1, time: 5 });
  const release = await world.fault({ path: '/v1/lectures/*/progress/me', hold: true });
  await signIn('member');
  await open(page, VIDEO);
  const film = page.locator('video');
  await expect.poll(() => film.evaluate((video: HTMLVideoElement) => video.readyState)).toBeGreaterThan(1);
  expect(await film.evaluate((video: HTMLVideoElement) => [video.paused, video.currentTime])).toEqual([true, 0]);
  await release();
  await expect(button(page, 'Pause')).toBeVisible();
  expect(await film.evaluate((video: HTMLVideoElement) => video.currentTime)).toBeGreaterThanOrEqual(5);

  // Nobody waits for ever; then it begins anew, and stays there.
  const answerLate = await world.fault({ path: '/v1/lectures/*/progress/me', hold: true });
  await page.clock.install();
  await open(page, VIDEO);
  await expect.poll(() => film.evaluate((video: HTMLVideoElement) => video.readyState)).toBeGreaterThan(1);
  await page.clock.runFor(5000);
  await expect(button(page, 'Pause')).toBeVisible();
  await film.evaluate((video) => video.addEventListener('seeking', () => (video.dataset.jumped = 'yes')));
  const answer = page.waitForResponse(/progress\/me/);
  await answerLate();
  await (await answer).finished();
  await expect(button(page, 'Pause')).toBeVisible();
  expect(await film.getAttribute('data-jumped')).toBeNull();
});

test('a video outlasts a lost connection; one that never comes is given up, and tried again when asked', async ({
  page,
  signIn,
  world,
}) => {
  const film = '/cdn/demo/videos/lesson.webm';
  const cut = () => world.fault({ path: film, drop: true });
  let mend: (() => Promise<void>) | undefined;
  // The first half arrives, then the line is cut.
  await page.route(`**${film}`, async (route) => {
    if (mend) return route.continue();
    const whole = await (await route.fetch()).body();
    mend = await cut();
    const half = whole.subarray(0, whole.length / 2);
    const range = `bytes 0-${half.length - 1}/${whole.length}`;
    return route.fulfill({ status: 206, contentType: 'video/webm', headers: { 'content-range': range }, body: half });
  });
  await page.clock.install();
  await signIn('member');
  await open(page, VIDEO);
  const position = () => page.locator('video').evaluate((video: HTMLVideoElement) => video.currentTime);
  await expect(button(page, 'Pause')).toBeVisible();
  await expect(button(page, 'Pause')).toBeHidden();
  const reached = await position();
  expect(reached).toBeGreaterThan(1);
  await page.clock.runFor(10_000);
  await mend!();
  await expect(button(page, 'Pause')).toBeVisible({ timeout: 15_000 });
  expect(await position()).toBeGreaterThanOrEqual(reached);

  mend = await cut();
  await open(page, VIDEO);
  await expect(prompt(page)).toBeVisible();
  await page.clock.runFor(31_000);
  await expect(button(page, 'Retry')).toBeVisible();
  await mend();
  await button(page, 'Retry').tap();
  await expect(button(page, 'Pause')).toBeVisible();
});

test('full screen and back keep the position, the sound and what is typed', async ({ page, signIn }) => {
  await signIn('member');
  await open(page, VIDEO);
  await prompt(page).tap();
  await field(page).fill('Half a thought');
  await expect(button(page, 'Pause')).toBeVisible();
  const film = await page.locator('video').elementHandle();
  const state = () => film!.evaluate((video: HTMLVideoElement) => [video.isConnected, video.muted, video.paused]);
  await expect.poll(() => film!.evaluate((video: HTMLVideoElement) => video.currentTime)).toBeGreaterThan(1);
  for (const look of ['Full screen', 'Leave full screen']) {
    await button(page, look).tap();
    expect(await state()).toEqual([true, false, false]);
  }
  expect(await film!.evaluate((video: HTMLVideoElement) => video.currentTime)).toBeGreaterThan(1);
  await expect(field(page)).toHaveValue('Half a thought');
});

for (const [phone, size] of [
  ['is turned', { width: 740, height: 360 }],
  ['is shared by two apps', { width: 390, height: 400 }],
] as const)
  test(`every speed can be chosen while the phone ${phone}`, async ({ page, signIn }) => {
    await signIn('admin');
    await open(page, VIDEO);
    await expect(button(page, 'Pause')).toBeVisible();
    if (size.width > size.height) await button(page, 'Full screen').tap();
    await page.setViewportSize(size);
    await button(page, 'Quality and speed').tap();
    const speeds = page.getByText('Playback Speed');
    // A browser would scroll the page after a sheet that is still on its way.
    await expect(speeds).toBeInViewport({ ratio: 1 });
    await speeds.tap();
    const fastest = page.getByRole('radio', { name: '2x' });
    await expect(fastest).toBeAttached();
    await drag(page, [300, 300], [300, 120]);
    await expect(fastest).toBeInViewport({ ratio: 1 });
    await fastest.tap();
    const speed = () => page.locator('video').evaluate((video: HTMLVideoElement) => video.playbackRate);
    await expect.poll(speed).toBe(2);
  });

test('a video ends with the file that plays, though that of another quality was longer', async ({ page, signIn }) => {
  await page.route(/\/vimeo\/\d+$/, async (route) => {
    const json = await (await route.fetch()).json();
    json.files[1].link += '?shorter';
    await route.fulfill({ json });
  });
  await page.addInitScript(() => {
    const duration = {
      get(this: HTMLMediaElement) {
        return this.currentSrc.endsWith('?shorter') ? 9.4 : 10.6;
      },
    };
    Object.defineProperty(HTMLMediaElement.prototype, 'duration', duration);
  });
  await signIn('admin');
  await open(page, VIDEO);
  await expect(button(page, 'Pause')).toBeVisible();
  await button(page, 'Quality and speed').tap();
  await page.getByText('Quality', { exact: true }).tap();
  await page.getByRole('radio', { name: '720p' }).tap();
  await expect(page.locator('video')).toHaveAttribute('src', /shorter$/);
  await expect(button(page, 'Pause')).toBeVisible();
  await button(page, '10 seconds on').tap();
  await expect(button(page, 'Play again')).toBeVisible();
});

test('whoever turns to another app finds the video paused, and its settings closed', async ({ page, signIn }) => {
  await signIn('member');
  await open(page, VIDEO);
  await expect(button(page, 'Pause')).toBeVisible();
  await button(page, 'Quality and speed').tap();
  const settings = page.getByRole('dialog', { name: 'Quality and speed' });
  await expect(settings).toBeVisible();
  await page.evaluate(() => {
    Object.defineProperty(document, 'visibilityState', { value: 'hidden' });
    document.dispatchEvent(new Event('visibilitychange'));
  });
  await expect(settings).toBeHidden();
  await expect(button(page, 'Play')).toBeVisible();
});

test('whoever does not want to wait for a content goes back', async ({ page, signIn, world }) => {
  await world.fault({ path: `/v4/institutes/spaces/*/contents/${NOTE}`, hold: true });
  await signIn('member');
  await open(page, NOTE);
  await world.request('GET', new RegExp(`contents/${NOTE}$`));
  await expect(page).toHaveURL(/^[^?]*ContentViewer/);
  await button(page, 'Back').tap();
  await expect(page).toHaveURL('/Community');
  expect(await world.requests('POST', /hits$/), 'what nobody has seen counts as read').toEqual([]);
});

test('a video whose host refuses it leaves the rest of the content to be read', async ({ page, signIn, world }) => {
  const mend = await world.fault({ path: '/vimeo/*', status: 404 });
  await signIn('member');
  await open(page, VIDEO);
  await expect(page.getByRole('heading', { name: '열기관의 효율' })).toBeVisible();
  await mend();
  await button(page, 'Retry').tap();
  await expect(button(page, 'Pause')).toBeVisible();
});

test('two people talk beside a content, and hear of each other at once', async ({ page, signIn, friend, world }) => {
  await signIn('member');
  await open(page, NOTE);
  await expect(prompt(page)).toBeVisible();
  const teacher = await friend('admin');
  await open(teacher, NOTE);

  await say(page, 'Is the graph a line?');
  await expect(teacher.getByText('Is the graph a line?').first()).toBeVisible();
  const photos = page.waitForEvent('filechooser');
  await prompt(page).tap();
  await button(page, 'Add photos').tap();
  await (await photos).setFiles([photo('graph.bmp', 4)]);
  const sent = async () => (await world.request('POST', /chats$/)).body;
  const url = expect.stringMatching(/^course\/10000-chat\/\d+\/graph\.jpg$/);
  await expect.poll(sent).toMatchObject({ attachments: [{ type: 'IMAGE', url }] });
  await choose(teacher, 'Is the graph a line?', 'Reply');
  await say(teacher, 'Look at the slope');
  await expect(page.getByText('Look at the slope').first()).toBeVisible();
  await teacher.getByRole('switch', { name: 'Clap' }).first().tap();
  await expect(page.getByText('1', { exact: true })).toBeVisible();

  await choose(teacher, 'Is the graph a line?', 'Pin');
  await expect(page.getByText('Pinned comment').first()).toBeVisible();
  // The pinned line above says it as well.
  await choose(page, 'Is the graph a line?', 'Edit', 1);
  await say(page, 'Is it straight?');
  await expect(teacher.getByText('Is it straight?').first()).toBeVisible();
  await expect(button(page, '김민준 Is it straight?'), 'quoted by the answer').toBeVisible();
  expect(await world.request('PATCH', /chats/)).toMatchObject({ status: 200 });
  await choose(page, 'Is it straight?', 'Delete', 1);
  await page.getByRole('dialog').getByRole('button', { name: 'Delete' }).tap();
  await expect(teacher.getByText('Is it straight?')).toHaveCount(0);
});

test('whoever has watched on with another device goes on from there, and may skip once they have seen the end', async ({
  page,
  signIn,
  world,
}) => {
  const seconds = () => page.locator('video').evaluate((video: HTMLVideoElement) => video.currentTime);
  const see = (visibilityState: string) =>
    page.evaluate((value) => {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, visibilityState);
  const watchElsewhere = async (time: number) => {
    await see('hidden');
    await askAs(world, 'member', 'POST', `/v1/lectures/${VIDEO}/progress`, { videoId: 1, time });
    await page.clock.fastForward(60_000);
    await see('visible');
  };
  await signIn('member');
  await page.clock.install();
  await open(page, VIDEO);
  await button(page, 'Pause').tap();
  await watchElsewhere(6);
  await expect.poll(seconds).toBeCloseTo(6, 0);
  await watchElsewhere(10);
  await expect(async () => {
    await button(page, '10 seconds on').tap();
    expect(await seconds()).toBeCloseTo(10, 0);
  }).toPass({ timeout: 20_000 });
});

test('what somebody says beside a content on one device shows on their other one', async ({ page, signIn, friend }) => {
  await signIn('member');
  await open(page, NOTE);
  await expect(prompt(page)).toBeVisible();
  const tablet = await friend('member');
  await open(tablet, NOTE);
  await say(tablet, 'Is the graph a line?');
  await expect(page.getByText('Is the graph a line?')).toHaveCount(1);
  await say(page, 'Now I see');
  await expect(tablet.getByText('Now I see')).toHaveCount(1);
  await expect(page.getByText('Now I see')).toHaveCount(1);
});

test('a quote leads to what it quotes, in full sight; a long note is read without its beginning over it', async ({
  page,
  signIn,
  world,
}) => {
  const chats = `/v1/lectures/${NOTE}/chats`;
  const post = (content: string, replyTo?: number) =>
    askAs<{ id: number }>(world, 'admin', 'POST', chats, { isAnonymous: false, content, replyTo });
  for (let number = 1; number <= 10; number++) await post(`Thought ${number}`);
  const { id } = await post('Why?');
  for (let number = 11; number <= 20; number++) await post(`Thought ${number}`);
  await post('Because of the heat', id);
  await askAs(world, 'admin', 'POST', `${chats}/${id}/pin`);
  await page.route(new RegExp(`contents/${NOTE}$`), async (route) => {
    const json = await (await route.fetch()).json();
    json.data.description = Array.from({ length: 60 }, (_, line) => `Line ${line + 1}`).join('\n');
    await route.fulfill({ json });
  });
  await signIn('member');
  await open(page, NOTE);
  await say(page, 'I see');
  const beginning = page.getByRole('button', { name: /^Line 1 / });
  await expect(beginning).toBeVisible();
  // The little room above a keyboard is the thread's.
  await showKeyboard(page, 250);
  await expect(beginning).toBeHidden();
  await showKeyboard(page, 0);
  await expect(beginning).toBeVisible();

  const pinned = page.getByRole('button', { name: /^Pinned comment/ }).last();
  const asked = page.getByText('Why?', { exact: true }).and(page.locator(':not(button *, [role=button] *)'));
  const room = async () => (await asked.boundingBox())!.y - (await pinned.boundingBox())!.y;
  const quote = page.getByRole('button', { name: /^Emma Carter\s*Why\?$/ });
  // While the list still glides to what was just said, it takes no other way.
  await expect(async () => {
    if (await quote.isVisible()) await quote.tap({ timeout: 1000 });
    await expect(asked).toBeInViewport({ timeout: 2000 });
  }).toPass();
  await expect.poll(room).toBeGreaterThan(64);

  await page.getByText('Line 40').first().scrollIntoViewIfNeeded();
  await expect(beginning).toBeHidden();
});

test('a quote names whom its comment names', async ({ page, signIn, world }) => {
  const chats = `/v1/lectures/${NOTE}/chats`;
  const nickname = await askAs<{ id: number; en: string }>(world, 'member', 'GET', `/v1/lectures/${NOTE}/nickname`);
  const write = (body: object) =>
    askAs<{ id: number }>(world, 'member', 'POST', chats, { isAnonymous: false, ...body });
  const unknown = await write({ isAnonymous: true, nicknameId: nickname.id, content: 'Too fast' });
  const official = await write({ content: 'No school on Friday' });
  for (const { id } of [unknown, official]) await write({ content: 'Why?', replyTo: id });
  // The first has left the service since; the second was written for the school.
  await page.route(/\/chats\?/, async (route) => {
    const json = await (await route.fetch()).json();
    for (const { id, author, replyTo } of json.chats)
      for (const one of [{ id, author }, replyTo]) if (one?.id === unknown.id) one.author.isDeletedUser = true;
    for (const one of json.chats) one.isCreatedByInstituteAdmin = one.id === official.id;
    await route.fulfill({ json });
  });
  await signIn('admin');
  await open(page, NOTE);
  const name = nickname.en.length > 14 ? `${nickname.en.slice(0, 14)}..` : nickname.en;
  await expect(page.getByRole('button', { name: `${name} Too fast` })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Hanbit High Sc.. No school on Friday' })).toBeVisible();
});

test('an administrator who edits what they once wrote unknown goes on under their name', async ({
  page,
  signIn,
  world,
}) => {
  const past = { isAnonymous: true, nicknameId: 1, content: 'Long ago' };
  await askAs(world, 'admin', 'POST', `/v1/lectures/${NOTE}/chats`, past);
  await signIn('admin');
  await open(page, NOTE);
  await choose(page, 'Long ago', 'Edit');
  await say(page, 'Not so long ago');
  await say(page, 'Today');
  expect((await world.request('POST', /chats$/)).body).toMatchObject({ isAnonymous: false });
});

test('a long comment may take the room of the thread while it is written', async ({ page, signIn }) => {
  await signIn('member');
  await open(page, NOTE);
  await say(page, 'First things first');
  const said = page.getByText('First things first');
  await prompt(page).tap();
  await showKeyboard(page, 250);
  await field(page).fill('One line\n'.repeat(30));
  await expect(said).toBeInViewport();
  const lines = async () => (await field(page).boundingBox())!.height / 24;
  await button(page, 'Large field').tap();
  await expect.poll(lines).toBeGreaterThan(15);
  await button(page, 'Small field').tap();
  await expect(said).toBeInViewport();
  await button(page, 'Large field').tap();
  await showKeyboard(page, 0);
  await expect(said).toBeInViewport();
  await expect.poll(lines).toBeLessThan(10);
});

test('a long comment is read whole below the video, and gives way when its unknown author is reported', async ({
  page,
  signIn,
  world,
}) => {
  const content = Array.from({ length: 60 }, (_, line) => `Line ${line + 1}`).join('\n');
  const unknown = { isAnonymous: true, nicknameId: 1 };
  await askAs(world, 'admin', 'POST', `/v1/lectures/${VIDEO}/chats`, { ...unknown, content });
  await signIn('member');
  await open(page, VIDEO);
  await button(page, 'More').tap();
  const sheet = page.getByRole('dialog');
  const topOf = async (name: string) => (await button(sheet, name).boundingBox())!.y;
  const { y, height } = (await page.locator('video').boundingBox())!;
  await expect.poll(() => topOf('Close')).toBeGreaterThan(y + height);
  await expect(sheet.getByRole('switch', { name: 'Clap' })).toBeInViewport({ ratio: 1 });
  await sheet.getByRole('button').first().tap();
  await button(page, 'Report').tap();
  await page.getByPlaceholder('What would you like to report?').tap();
  await expect(page.getByRole('heading', { name: 'Report' })).toBeVisible();
});

test('five pictures of a comment share four tiles, and open all together', async ({ page, signIn, world }) => {
  await signIn('member');
  const attachments = [1, 2, 3, 4, 5].map((name) => ({ type: 'IMAGE', url: `lesson/${name}.webp`, size: 1000 }));
  await askAs(world, 'admin', 'POST', `/v1/lectures/${NOTE}/chats`, { isAnonymous: false, content: '', attachments });
  await open(page, NOTE);
  await button(page, 'Picture 4 of 5').tap();
  await expect(page.getByText('4/5')).toBeVisible();
});

test('a comment that was refused, or whose answer is lost, stays in the field and goes out once', async ({
  page,
  signIn,
  world,
}) => {
  await signIn('member');
  await open(page, NOTE);
  const refuse = await world.fault({ method: 'POST', path: '/v1/lectures/*/chats', status: 500 });
  await prompt(page).tap();
  await field(page).fill('It matters');
  await button(page, 'Send').tap();
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(field(page)).toHaveValue('It matters');
  await refuse();
  await page.getByRole('alert').waitFor({ state: 'hidden' });
  // It arrives, but not the word of it; then the line is dead.
  await page.route(/\/chats$/, async (route) => {
    await route.fetch();
    await route.abort();
  });
  const mend = await world.fault({ method: 'GET', path: '/v2/contents/*/chats', drop: true });
  await button(page, 'Send').tap();
  await expect(page.getByRole('alert')).toBeVisible();
  await mend();
  await page.getByRole('alert').waitFor({ state: 'hidden' });
  await button(page, 'Send').tap();
  await expect(prompt(page)).toBeVisible();
  await expect(page.getByText('It matters')).toHaveCount(1);
  expect((await world.requests('POST', /chats$/)).filter(({ status = 0 }) => status === 200)).toHaveLength(1);
});

test('whoever comments on a content that has just been deleted is told so', async ({ page, signIn, world }) => {
  await signIn('member');
  await open(page, NOTE);
  await prompt(page).tap();
  await field(page).fill('It matters');
  await askAs(world, 'admin', 'DELETE', `/v1/contents/${NOTE}`);
  await button(page, 'Send').tap();
  await expect(page.getByText('This content or chat has been deleted.')).toBeVisible();
  await expect(field(page)).toHaveValue('It matters');
});

test('after a lost connection the thread brings what was said meanwhile', async ({ page, signIn, friend }) => {
  const lines: { close: () => Promise<void> }[] = [];
  let isCut = false;
  await page.routeWebSocket(/socket\.io/, (line) => {
    if (isCut) return void line.close();
    line.connectToServer();
    lines.push(line);
  });
  await signIn('member');
  await open(page, NOTE);
  await expect(prompt(page)).toBeVisible();
  await expect.poll(() => lines.length).toBe(1);
  isCut = true;
  await lines[0]!.close();
  const teacher = await friend('admin');
  await open(teacher, NOTE);
  await say(teacher, 'Said while you were away');
  await expect(page.getByText('Said while you were away')).toHaveCount(0);
  isCut = false;
  await expect(page.getByText('Said while you were away')).toBeVisible();
});

test('where a network keeps the line from opening, the thread still brings what others say', async ({
  page,
  signIn,
  world,
}) => {
  await page.routeWebSocket(/socket\.io/, (line) => line.close());
  await page.clock.install();
  await signIn('member');
  await open(page, NOTE);
  await expect(prompt(page)).toBeVisible();
  await askAs(world, 'admin', 'POST', `/v1/lectures/${NOTE}/chats`, { isAnonymous: false, content: 'Any questions?' });
  await page.clock.runFor(30_000);
  await expect(page.getByText('Any questions?')).toBeVisible();
});

test('twenty people clap in a thread of a thousand: two loads bring it, and only what has changed is drawn', async ({
  page,
  signIn,
  world,
}) => {
  const chats = `/v1/lectures/${NOTE}/chats`;
  const ids: number[] = [];
  for (let number = 1; number <= 1000; number++) {
    const comment = { isAnonymous: false, content: `Thought ${number}` };
    ids.push((await askAs<{ id: number }>(world, 'admin', 'POST', chats, comment)).id);
  }
  const clap = (id: number) => askAs(world, 'admin', 'POST', `${chats}/${id}/clap`);

  const draws = await watchDraws(page, 'isByLecturer');
  await signIn('member');
  await open(page, NOTE);
  await expect(page.getByText('Thought 1', { exact: true })).toBeVisible();
  const loads = async () => (await world.requests('GET', /chats\?/)).length;
  const [drawn, loaded] = [await draws(), await loads()];
  const release = await world.fault({ path: '/v2/contents/*/chats', hold: true, times: 1 });
  const isAsked = page.waitForRequest(/chats\?/);
  await clap(ids[0]!);
  await isAsked;
  await Promise.all([ids[1]!, ...ids.slice(-18)].map(clap));
  await release();
  await expect(page.getByText('1', { exact: true })).toHaveCount(2);
  await expect.poll(loads).toBe(loaded + 2);
  // Two bubbles, each with the line that names its author.
  expect(await draws()).toBe(drawn + 4);
});

test('the teacher sees who has completed a content, reminds the others, and steps on', async ({
  page,
  signIn,
  world,
}) => {
  await signIn('admin');
  await open(page, VIDEO);
  await button(page, 'Dashboard').tap();
  await page.getByRole('tab', { name: /^Incomplete/ }).tap();
  await expect(page.getByText('Not yet started').first()).toBeVisible();
  await button(page, 'Renotify Incomplete Participants').tap();
  expect(await world.request('POST', /renotice$/)).toMatchObject({ body: { type: 'UNREAD' } });
  await expect(page.getByRole('tab', { name: /^Incomplete/ })).toBeHidden();
  await button(page, 'Dashboard').tap();
  await button(page, 'Renotify Incomplete Participants').tap();
  await expect(page.getByText('Notification was just sent.')).toBeVisible();
  await expect(page.getByRole('tab', { name: /^Incomplete/ })).toBeHidden();
  expect(await world.requests('POST', /renotice$/)).toHaveLength(1);

  await button(page, 'Dashboard').tap();
  await page.getByRole('tab', { name: /^All/ }).tap();
  await expect(page.getByText('of 3 pages')).toBeVisible();
  await button(page, 'Search').tap();
  await page.getByRole('textbox', { name: 'Search' }).fill('신유나');
  await page.keyboard.press('Enter');
  await expect(page.getByText('of 1 pages')).toBeVisible();
  await expect(page.getByText(/^신유나/)).toBeVisible();

  await open(page, NOTE);
  await expect(button(page, 'Previous content')).toBeDisabled();
  await button(page, 'Next content').tap();
  await expect(page.getByText('Session has ended!')).toBeVisible();
  expect((await world.requests('GET', new RegExp(`contents/${ENDED}$`))).length).toBeGreaterThan(0);
});

test.describe('on a small phone', () => {
  const screen = { width: 320, height: 568 };
  test.use({ viewport: screen });

  test('a long answer beside a video is sent from above the keyboard, also when it answers nobody any more', async ({
    page,
    signIn,
    world,
  }) => {
    await askAs(world, 'admin', 'POST', `/v1/lectures/${VIDEO}/chats`, {
      isAnonymous: false,
      content: 'Any questions?',
    });
    await signIn('member');
    await open(page, VIDEO);
    await choose(page, 'Any questions?', 'Reply');
    const keyboard = 250;
    await showKeyboard(page, keyboard);
    const text = 'Where does the heat go?\n'.repeat(20);
    await field(page).fill(text);
    const endOfSend = async () => {
      const { y, height } = (await button(page, 'Send').boundingBox())!;
      return y + height;
    };
    await expect.poll(endOfSend).toBeLessThanOrEqual(screen.height - keyboard);
    await button(page, 'Close').tap();
    await expect(button(page, 'Close')).toHaveCount(0);
    await expect(field(page)).toHaveValue(text);
    await expect.poll(endOfSend).toBeLessThanOrEqual(screen.height - keyboard);
    await button(page, 'Send').tap();
    await expect(prompt(page)).toBeVisible();
    expect((await world.request('POST', /chats$/)).body).not.toHaveProperty('replyTo');
  });
});

test.describe('on a Korean phone', () => {
  test.use({ locale: 'ko-KR' });

  test('a content is watched and talked about in Korean', async ({ page, signIn, world }) => {
    await signIn('member');
    await askAs(world, 'member', 'PATCH', '/users/current', { language: Language.Korean });
    await open(page, VIDEO);
    await button(page, '10초 앞으로').tap();
    await expect(page.getByText('처음 볼 때는 건너뛸 수 없어요.')).toBeVisible();
    await page.getByRole('button', { name: '생각을 나눠보세요' }).tap();
    await page.getByRole('textbox', { name: '생각을 나눠보세요' }).fill('열은 어디로 갔을까요?');
    await button(page, '보내기').tap();
    await expect(page.getByText(/^오[전후]\s\d+:\d\d$/)).toBeVisible();
  });
});

test('whoever folds the phone or turns the tablet finds all of a content in the new window', async ({
  page,
  signIn,
}) => {
  await page.setViewportSize({ width: 690, height: 900 });
  await signIn('member');
  await open(page, VIDEO);
  const picture = page.getByRole('button', { name: 'Picture 1 of 1' });
  await expect(picture).toBeVisible();
  await page.setViewportSize({ width: 360, height: 640 });
  await expect.poll(async () => (await picture.boundingBox())?.width).toBe(328);
  // A low window leaves room for what is said.
  await page.setViewportSize({ width: 690, height: 400 });
  await expect.poll(async () => (await page.locator('video').boundingBox())?.height).toBe(200);
});
