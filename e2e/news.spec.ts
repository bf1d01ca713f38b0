import type { Page } from '@playwright/test';

import { button, expect, tabBar, test, type World } from './fixtures';
import { answer, physics, web } from './spaces';

const asked = async (world: World) => (await world.requests('GET', /newsfeeds/)).map(({ url }) => url);
const cards = (page: Page) => page.getByRole('button', { name: /comments?|rooms?/i });

async function open(page: Page) {
  await page.goto('/');
  await expect(page.getByText(web)).toBeVisible();
  await tabBar(page).getByRole('tab', { name: 'New Post' }).tap();
  await expect(cards(page).first()).toBeVisible();
}

test('news come from all spaces, page by page, and anew for another organisation', async ({ page, world, signIn }) => {
  await signIn('member');
  await open(page);
  expect(await asked(world)).toEqual(['/v4/institutes/1/posts/newsfeeds']);
  const heart = page.getByRole('switch').first();
  const count = (await heart.textContent()) ?? '';
  await heart.tap();
  await expect(heart).not.toHaveText(count);
  await expect.poll(() => world.requests(undefined, /^\/posts\/\d+\/(interest|curious)$/)).toHaveLength(1);
  const old = page.getByText('Today: Forms that forgive');
  await expect(async () => {
    await cards(page).last().scrollIntoViewIfNeeded();
    await expect(old).toBeVisible({ timeout: 100 });
  }).toPass();
  expect((await asked(world)).at(-1)).toMatch(/newsfeeds\?cursor=\d+$/);

  // Nobody knows whether the service has heard of it, so the news are loaded anew. The reader keeps their place.
  const before = (await asked(world)).length;
  await world.fault({ path: '/posts/*/clap', drop: true });
  const card = page
    .locator('div')
    .filter({ has: old })
    .filter({ has: page.getByRole('switch') });
  await card.last().getByRole('switch').last().tap();
  const again = async () => (await asked(world)).slice(before);
  await expect
    .poll(again)
    .toEqual(expect.arrayContaining([expect.stringMatching(/feeds$/), expect.stringContaining('?')]));
  await expect(old).toBeInViewport();

  await page.getByRole('tab', { name: 'My Space' }).tap();
  await page.getByRole('button', { name: 'Hanbit High School' }).tap();
  await page.getByRole('button', { name: 'Riverside' }).tap();
  await page.getByRole('tab', { name: 'New Post' }).tap();
  await expect(page.getByText('Everyday English Club').filter({ visible: true }).first()).toBeVisible();
  await expect(page.getByText(physics).filter({ visible: true })).toHaveCount(0);
});

test('photos further down are not kept waiting for those that have failed above them', async ({
  page,
  world,
  signIn,
}) => {
  await signIn('member');
  await page.clock.install();
  const reconnect = await world.fault({ path: '/cdn/**', drop: true });
  await open(page);
  const photos = page.locator('img[src*="/people/"]');
  for (let pause = 2000; pause < 100_000; pause *= 2) {
    await expect(photos.first()).toHaveCSS('visibility', 'hidden');
    await page.clock.runFor(pause);
  }
  const old = page.getByText('Today: Forms that forgive');
  await expect(async () => {
    await cards(page).last().scrollIntoViewIfNeeded();
    await expect(old).toBeVisible({ timeout: 100 });
  }).toPass();
  await expect(photos.first()).toHaveCSS('visibility', 'hidden');
  await reconnect();
  await page.clock.runFor(5000);
  const missing = () => photos.evaluateAll((all: HTMLImageElement[]) => all.filter((one) => !one.naturalWidth).length);
  await expect.poll(missing).toBe(0);
});

for (const [person, leadsTo] of [
  ['admin', 'SpaceCommunityFeedBackRoomScreen'],
  ['member', 'SpaceCommunityFeedbackChatScreen'],
] as const)
  test(`a feedback post opens with the part that the ${person} plays in its space`, async ({ page, signIn }) => {
    await signIn(person);
    await page.route('**/posts/newsfeeds*', async (route) => {
      const response = await route.fetch();
      const json = await response.json();
      Object.assign(json.data.list[0].post, { type: 'Feedback', title: 'How was the lab?' });
      await route.fulfill({ response, json });
    });
    await page.goto('/');
    if (person === 'admin') await page.getByRole('button', { name: 'Later' }).tap();
    await expect(page.getByText(web)).toBeVisible();
    await tabBar(page).getByRole('tab', { name: 'New Post' }).tap();
    await page.getByText('How was the lab?').tap();
    await expect(page).toHaveURL(new RegExp(leadsTo));
  });

test('a post opens in its space also for somebody who has only just been taken into that', async ({ page, signIn }) => {
  await signIn('member');
  await page.route('**/v4/institutes/1/spaces?*', (route) => route.fulfill({ json: [] }), { times: 1 });
  await page.goto('/');
  await expect(page.getByText('There are no active spaces')).toBeVisible();
  await tabBar(page).getByRole('tab', { name: 'New Post' }).tap();
  await cards(page).first().tap();
  await expect(page).toHaveURL(/SpaceCommunityDetailScreen/);
  await page.getByRole('button', { name: 'More', exact: true }).tap();
  await expect(page.getByRole('dialog').getByText('Report')).toBeVisible();
});

test('what somebody writes is among the news at once, and gone once they delete it', async ({ page, signIn }) => {
  await signIn('member');
  await open(page);
  await tabBar(page).getByRole('tab', { name: 'My Space' }).tap();
  await page.getByText(web).first().tap();
  await button(page, 'Start sharing your thoughts!').tap();
  await page.getByRole('textbox', { name: 'Start sharing your thoughts!' }).fill('Hot from the press');
  await button(page, 'Add Tag').tap();
  await button(page, 'Projects').last().tap();
  await button(page, 'Done').tap();
  await button(page, 'Send').tap();
  await expect(page).toHaveURL(/postIndex/);
  await page.goBack();
  await page.goBack();
  await tabBar(page).getByRole('tab', { name: 'New Post' }).tap();
  const post = page.getByText('Hot from the press').filter({ visible: true });
  await post.tap();
  await button(page, 'More').tap();
  await page.getByText('Delete', { exact: true }).tap();
  await answer(page, 'Delete');
  await expect(page).toHaveURL('/New%20Post');
  await expect(post).toBeHidden();
});
