import { toRichText } from '../src/services/text/toRichText';
import type { FeedbackMembersResponseDto, FeedbackRoomListResponseDto } from '../src/wire/records/feedbacks';
import { askAs, button, expect, test } from './fixtures';
import { failure } from './spaces';
import { choose, composer, followToPost, say, waitForNews } from './thread';

const NAMED = 87;
const ANONYMOUS = 97;

test('a participant and an administrator talk in private, the participant under a nickname', async ({
  page,
  signIn,
  friend,
  world,
}) => {
  await signIn('member');
  await followToPost(page, ANONYMOUS);
  await expect(page.getByText('Share your thoughts')).toBeVisible();
  await expect(page.getByRole('checkbox', { name: 'Anonymous' })).toBeChecked();
  await say(page, 'May I say something?');
  const { body } = await world.request('POST', /^\/feedbacks\/\d+\/chats$/);
  expect(body).toMatchObject({ nicknameId: expect.any(Number) });

  const admin = await friend('admin');
  await followToPost(admin, ANONYMOUS);
  await admin.getByText('May I say something?').tap();
  await expect(admin.getByText('김민준')).toHaveCount(0);
  await say(admin, 'Of course');
  await waitForNews(page);
  await expect(page.getByText('Of course')).toBeInViewport();

  await button(admin, 'Back').tap();
  await expect(admin.getByText('Of course')).toBeVisible();
  await button(admin, 'Close').tap();
  await expect(admin.getByRole('tab', { name: 'Community' })).toBeVisible();
});

test('whoever comes back to a long conversation stays at its end as they write', async ({ page, signIn, world }) => {
  const message = { content: toRichText('A long story\n'.repeat(20)), nicknameId: null, files: [], images: [] };
  for (let count = 0; count < 8; count += 1) await askAs(world, 'member', 'POST', '/feedbacks/1087/chats', message);
  await signIn('member');
  await followToPost(page, NAMED);
  await world.fault({ method: 'GET', path: '/feedbacks/*/room/chats', delay: 300 });
  // From the first message on the app knows the room.
  const next = page.waitForResponse(/\/room\/chats\?roomId=/);
  await say(page, 'To be continued');
  await waitForNews(page);
  await next;
  await waitForNews(page);
  await expect(page.getByText('To be continued')).toBeInViewport();
});

test('a room that was left before its messages came is still unread', async ({ page, signIn, world }) => {
  const areNew = async () => {
    const { rooms } = await askAs<FeedbackRoomListResponseDto>(world, 'admin', 'GET', '/feedbacks/1087/rooms');
    return rooms.map(({ hasNewChat }) => hasNewChat);
  };
  const before = await areNew();
  expect(before).toContain(true);
  await signIn('admin');
  await followToPost(page, NAMED);
  await button(page, 'Got it').tap();
  await world.fault({ method: 'GET', path: '/feedbacks/*/room/chats', hold: true });
  const post = page.waitForResponse(/\/posts\/87$/);
  await page.getByText('Liam Foster').tap();
  await post;
  await button(page, 'Back').tap();
  await expect(page.getByText('Chatroom', { exact: true })).toBeVisible();
  expect(await areNew()).toEqual(before);
});

test('rooms stay under the finger while one of them moves up with a new message', async ({ page, signIn, world }) => {
  const write = (to: object, text: string) => {
    const message = { ...to, content: toRichText(text), nicknameId: null, files: [], images: [] };
    return askAs(world, 'admin', 'POST', '/feedbacks/1087/chats', message);
  };
  const path = '/feedbacks/1087/members?limit=20&page=1';
  const { list } = await askAs<FeedbackMembersResponseDto>(world, 'admin', 'GET', path);
  for (const { userId } of list) await write({ initiorId: userId }, `Hello ${userId}`);
  const [next, moving, first] = list.slice(-6, -3).map(({ userId }) => userId);

  await signIn('admin');
  await followToPost(page, NAMED);
  await button(page, 'Got it').tap();
  await page.getByText(`Hello ${first}`, { exact: true }).evaluate((row) => row.scrollIntoView());
  const placeOfNext = async () => (await page.getByText(`Hello ${next}`, { exact: true }).boundingBox())?.y;
  const place = await placeOfNext();
  await write({ initiorId: moving }, 'News');
  await waitForNews(page);
  await expect(page.getByText(`Hello ${moving}`, { exact: true })).toHaveCount(0);
  await expect.poll(placeOfNext).toBe(place);
});

test('an administrator opens a new room: its first message makes it, and the next ones go there', async ({
  page,
  signIn,
  world,
}) => {
  await signIn('admin');
  await followToPost(page, NAMED);
  await button(page, 'Got it').tap();
  await button(page, 'Create chatroom').tap();
  await button(page, 'Create').tap();
  await expect(page.getByText('Please select a participant')).toBeVisible();
  await page.getByRole('radio', { name: /김민준/ }).tap();
  await expect(page.getByRole('radio', { name: /김민준/ })).toBeChecked();
  await button(page, 'Create').tap();
  await expect(page.getByRole('heading', { name: '김민준' })).toBeVisible();

  await say(page, 'How is it going?');
  await say(page, 'I have read your answer');
  const [first, second] = (await world.requests('POST', /^\/feedbacks\/\d+\/chats$/)).map(({ body }) => body);
  expect(first).toMatchObject({ initiorId: 2, nicknameId: null });
  expect(first).not.toHaveProperty('roomId');
  expect(second).toHaveProperty('roomId');

  await button(page, 'Back').tap();
  await expect(page.getByText('I have read your answer')).toBeVisible();
  await expect(page.getByText('Create chatroom')).toHaveCount(0);
});

test('whoever has a room by now is no longer chosen for a new one', async ({ page, signIn }) => {
  await signIn('admin');
  await followToPost(page, NAMED);
  await button(page, 'Got it').tap();
  await button(page, 'Create chatroom').tap();
  const member = page.getByRole('radio', { name: /김민준/ });
  await member.tap();
  await button(page, 'Create').tap();
  await expect(page.getByText('Share your thoughts')).toBeVisible();
  await page.goBack();
  await expect(member).toBeChecked();

  await button(page, 'Create').tap();
  await say(page, 'Hello');
  await page.goBack();
  await expect(member).toHaveCount(0);
  await button(page, 'Create').tap();
  await expect(page.getByText('Please select a participant')).toBeVisible();
});

test('the wheel of the pages stands on the page that shows, however it was reached', async ({ page, signIn }) => {
  await signIn('admin');
  await followToPost(page, NAMED);
  await button(page, 'Got it').tap();
  await button(page, 'Create chatroom').tap();
  const sheet = page.getByRole('dialog');
  for (const [wheel, item] of [
    ['per page, 50', '10'],
    ['Page, 1', '2'],
  ] as const) {
    await button(page, wheel).tap();
    await sheet.getByRole('radio', { name: item, exact: true }).tap();
    await button(page, 'Done').tap();
    await expect(sheet).toBeHidden();
  }
  await button(page, 'Previous').tap();
  await button(page, 'Page, 1').tap();
  await expect(sheet.getByRole('radio', { name: '1', exact: true })).toBeChecked();
});

test('the new words of the only message of a room outlive it', async ({ page, signIn, world }) => {
  await signIn('member');
  await followToPost(page, ANONYMOUS);
  const sent = page.waitForResponse(
    (response) => response.request().method() === 'POST' && response.url().endsWith('/chats'),
  );
  await say(page, 'May I?');
  const { data } = (await (await sent).json()) as { data: { chats: { id: number }[] } };
  await choose(page, 'May I?', 'Edit');
  await composer(page).fill('May I say something?');
  await askAs(world, 'admin', 'DELETE', `/feedbacks/1097/chats/${data.chats[0]?.id}`);
  await waitForNews(page);
  await expect(composer(page)).toHaveValue('May I say something?');
});

test('what is still on its way to a room that was left reaches nobody else', async ({ page, signIn, world }) => {
  await signIn('admin');
  await followToPost(page, NAMED);
  await button(page, 'Got it').tap();
  const openRoom = async (place: number) => {
    await button(page, 'Create chatroom').tap();
    await page.getByRole('radio').nth(place).tap();
    await expect(page.getByRole('radio').nth(place)).toBeChecked();
    await button(page, 'Create').tap();
  };
  await openRoom(0);
  const release = await world.fault({ method: 'POST', path: '/feedbacks/*/chats', hold: true, times: 1 });
  await composer(page).fill('For your eyes only');
  await button(page, 'Send').tap();
  await world.request('POST', /^\/feedbacks\/\d+\/chats$/);
  await button(page, 'Back').tap();

  await openRoom(1);
  await release();
  await say(page, 'Hello');
  await say(page, 'How are you?');
  await expect(page.getByText('For your eyes only')).toBeHidden();
  const sent = (await world.requests('POST', /^\/feedbacks\/\d+\/chats$/)).map(({ body }) => body);
  expect(sent).toHaveLength(3);
  expect(sent[1]).not.toHaveProperty('roomId');
  expect(sent[1]).not.toMatchObject({ initiorId: (sent[0] as { initiorId: number }).initiorId });
});

test('nothing is sent before it is known whether the room is anonymous', async ({ page, signIn, world }) => {
  await signIn('member');
  await world.fault({ path: '/v4/institutes/spaces/*/posts/*', delay: 2000 });
  await followToPost(page, ANONYMOUS);
  await composer(page).fill('Hello');
  await expect(button(page, 'Send')).toBeDisabled();
  await expect(button(page, 'Send')).toBeEnabled();
  await expect(composer(page)).toHaveValue('Hello');
});

for (const [place, person, text, path] of [
  ['in a room', 'member', 'Share your thoughts', '/feedbacks/*/room/chats'],
  ['before the rooms', 'admin', 'Chatroom', '/feedbacks/*/rooms'],
] as const)
  test(`who stands ${place} while the post is deleted is told so`, async ({ page, signIn, world }) => {
    await signIn(person);
    await followToPost(page, NAMED);
    await expect(page.getByText(text, { exact: true })).toBeVisible();
    await page.route(/\/posts\/87$/, (route) => route.fulfill({ json: { success: false } }));
    await world.fault({ method: 'GET', path, status: 404 });
    await waitForNews(page);
    await expect(page.getByText('Post had been deleted.')).toBeVisible();
    await expect(page.getByRole('tab', { name: 'Community' })).toBeVisible();
  });

test("a room whose post can't be had says so, and opens once it can", async ({ page, signIn }) => {
  await signIn('member');
  let isFirst = true;
  // The first answer only tells that it is feedback.
  await page.route(/\/posts\/97$/, (route) => {
    if (!isFirst) return route.fulfill({ status: 500, json: {} });
    isFirst = false;
    return route.fallback();
  });
  await followToPost(page, ANONYMOUS);
  await composer(page).fill('Hello');
  await expect(page.getByText(failure)).toBeVisible();
  await page.unroute(/\/posts\/97$/);
  await button(page, 'Retry').tap();
  await expect(page.getByText('Share your thoughts')).toBeVisible();
  await expect(composer(page)).toHaveValue('Hello');
});
