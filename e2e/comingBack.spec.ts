import type { Page } from '@playwright/test';

import { toRichText } from '../src/services/text/toRichText';
import type { FeedbackRoomListResponseDto } from '../src/wire/records/feedbacks';
import { arrive, askAs, button, expect, test } from './fixtures';
import { openHome, physics, web } from './spaces';
import { followToPost, waitForNews } from './thread';

const turn = (page: Page, visibilityState: 'hidden' | 'visible') =>
  page.evaluate((value) => {
    Object.defineProperty(document, 'visibilityState', { value, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  }, visibilityState);

/** The phone lies in a pocket for ten minutes. */
async function comeBack(page: Page) {
  await turn(page, 'hidden');
  await page.clock.fastForward('10:00');
  await turn(page, 'visible');
}

test('whoever comes back finds the space that they have joined elsewhere', async ({ page, signIn, world }) => {
  await signIn('member');
  await page.addInitScript(() => localStorage.setItem('WORKSPACE_ID', '2'));
  await page.clock.install();
  await page.goto('/');
  await expect(page.getByText('Check Invitation')).toBeVisible();
  await askAs(world, 'member', 'POST', '/v4/spaces/5/invitation/accept');
  await comeBack(page);
  await expect(page.getByText('Check Invitation')).toBeHidden();
  await expect(page.getByText('Weekend Urban Ecology')).toBeVisible();
});

test('whoever comes back to what they write goes on, though there is no connection yet', async ({
  page,
  signIn,
  world,
}) => {
  await signIn('admin');
  await page.clock.install();
  const query = 'contentType=NOTE&isEditingFlow=true&contentId=10000&link=https://quorvel.example/course/1';
  await page.goto(`/?screen=SpaceCourseworkContentEditorScreen&${query}`);
  const title = page.getByRole('textbox', { name: 'Enter title here' });
  await title.fill('Motion');
  const mend = await world.fault({ path: '**', drop: true });
  const failed = page.waitForEvent('requestfailed', (request) => request.url().endsWith('/contents/10000'));
  await comeBack(page);
  await failed;
  await mend();
  await page.clock.runFor(1000);
  await expect(title).toHaveValue('Motion');
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('the next start leads home, though somebody has come back to where a link had led them', async ({
  page,
  signIn,
  world,
}) => {
  await page.clock.install();
  await openHome(page, signIn);
  await arrive(page, 'link', 'https://quorvel.example/course/4');
  await expect(page).toHaveURL('/Community');
  const summary = page.waitForResponse(/institutes\/summary$/);
  await comeBack(page);
  await (await summary).finished();
  await page.clock.runFor(1000);
  await world.fault({ path: '/v4/institutes/**', hold: true });
  await page.goto('/');
  await expect(page.getByText(web)).toBeVisible();
});

test.describe('with a new version', () => {
  test.use({ hasSeenTour: false });

  test('whoever has looked past the tour is not offered it again when they come back', async ({ page, signIn }) => {
    await page.clock.install();
    await signIn('member');
    await page.goto('/');
    await button(page, 'Learn More').tap();
    const summary = page.waitForResponse(/institutes\/summary$/);
    await comeBack(page);
    await (await summary).finished();
    await page.clock.runFor(1000);
    await page.getByRole('tab', { name: 'New Post' }).tap();
  });
});

test('whoever comes back to a space that they may lead by now finds the tabs of those who do', async ({
  page,
  signIn,
  world,
}) => {
  await page.clock.install();
  await openHome(page, signIn);
  await page.getByText(physics).tap();
  await expect(page.getByRole('tab', { name: 'Survey' })).toBeVisible();
  await askAs(world, 'admin', 'PATCH', '/courses/1/member/2', { roleId: 11 });
  await comeBack(page);
  await expect(page.getByRole('tab', { name: 'Insights' })).toBeVisible();
});

test('what comes into an open room while the phone is in a pocket is unread until somebody looks', async ({
  page,
  signIn,
  world,
}) => {
  const write = (text: string) => {
    const message = { content: toRichText(text), nicknameId: null, files: [], images: [] };
    return askAs(world, 'member', 'POST', '/feedbacks/1087/chats', message);
  };
  const isNew = async () => {
    const answer = await askAs<FeedbackRoomListResponseDto>(world, 'admin', 'GET', '/feedbacks/1087/rooms');
    return answer.rooms[0]?.hasNewChat;
  };
  await write('Hello');
  await signIn('admin');
  await followToPost(page, 87);
  await page.getByText('Hello').tap();
  await expect.poll(isNew).toBe(false);

  // The service was busy just before: what would try again soon waits as well.
  const endOutage = await world.fault({ method: 'GET', path: '/feedbacks/1087/room/chats', status: 503 });
  const failure = page.waitForResponse((response) => response.status() === 503);
  await waitForNews(page);
  await failure;
  await turn(page, 'hidden');
  await endOutage();
  await write('Are you there?');
  for (let round = 0; round < 8; round += 1) {
    await waitForNews(page);
    expect(await isNew()).toBe(true);
  }
  const mark = /^\/v3\/feedbacks\/chats\/read$/;
  const marks = (await world.requests('POST', mark)).length;
  await world.fault({ method: 'POST', path: '/v3/feedbacks/chats/read', status: 503, times: 1 });
  await turn(page, 'visible');
  await waitForNews(page);
  await expect(page.getByText('Are you there?')).toBeInViewport();
  await expect.poll(async () => (await world.requests('POST', mark)).length).toBeGreaterThan(marks);
  await waitForNews(page);
  await expect.poll(isNew).toBe(false);
});
