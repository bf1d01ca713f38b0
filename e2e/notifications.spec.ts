import type { Page, Request, Route } from '@playwright/test';

import { button, expect, tabBar, test, type World } from './fixtures';
import { failure, web } from './spaces';

const asked = async (world: World) =>
  (await world.requests('GET', /\/institutes\/\d+\/notifications/)).map(({ url }) => url.split('?')[1]);

async function open(page: Page) {
  await page.goto('/');
  await expect(page.getByText(web)).toBeVisible();
  await tabBar(page).getByRole('tab', { name: 'Notifications' }).tap();
}

test.beforeEach(({ signIn }) => signIn('member'));

test('notifications are narrowed by category and space, marked as read, and lead to their post', async ({
  page,
  world,
}) => {
  await open(page);
  await expect(page.getByText('wrote a post').first()).toBeVisible();
  await button(page, 'All Spaces').tap();
  await button(page, web).tap();
  await page.getByRole('tab', { name: 'Updates' }).tap();
  await expect.poll(async () => (await asked(world)).at(-1)).toBe('courseId=2&category=UPDATES&take=100&');

  const unread = page.getByRole('button', { name: /^New .* wrote a post/ });
  await expect(unread.first()).toBeVisible();
  await button(page, 'All Read').tap();
  await expect(unread).toHaveCount(0);
  await expect
    .poll(async () => (await world.requests('PATCH', /allRead/)).map(({ url }) => url.split('?')[1]))
    .toEqual(['category=UPDATES&courseId=2&instituteId=1']);

  await page.getByText('wrote a post').last().tap();
  await expect(page).toHaveURL(/SpaceCommunityDetailScreen\?postIndex=\d+/);
});

test('an invitation is accepted or declined where it stands', async ({ page, world }) => {
  await open(page);
  await page.getByRole('tab', { name: 'Priority' }).tap();
  const refuse = await world.fault({ path: '/v4/spaces/5/invitation/*', status: 500 });
  await button(page, 'Decline').tap();
  await expect(page.getByText(failure)).toBeVisible();
  await refuse();
  await expect(button(page, 'Decline')).toBeVisible();

  const accepted = await world.fault({ path: '/v4/spaces/5/invitation/accept', hold: true });
  await button(page, 'Accept').tap();
  await expect(button(page, 'Accept')).toHaveAttribute('aria-busy', 'true');
  await accepted();
  await expect(page.getByRole('tab', { name: 'Community' })).toBeVisible();
  await expect(page.getByText('Weekend Urban Ecology').last()).toBeVisible();
  expect(await world.request('POST', /invitation\/accept$/)).toMatchObject({ status: 200 });
});

/** As many notifications as wanted, in pages like those of the service. */
async function serve(
  page: Page,
  count: number,
  answer: (route: Route, body: object) => Promise<void>,
  more: object = {},
) {
  await page.route('**/institutes/1/notifications?*', (route) => {
    const query = new URL(route.request().url()).searchParams;
    const newest = Number(query.get('lastId') ?? count + 1) - 1;
    const data = Array.from({ length: Math.min(100, newest) }, (_, index) => ({
      id: newest - index,
      type: 'NEW_NOTE',
      title: `${query.get('category') ?? 'ALL'} ${newest - index}`,
      boldTitleArr: [],
      description: '',
      boldDescriptionArr: [],
      courseName: 'Physics',
      createdAt: new Date().toISOString(),
      updatedAt: null,
      iconImageUrl: [],
      buttons: [],
      isRead: false,
      target: {},
      ...more,
    }));
    return answer(route, { data });
  });
}

/** Rows take one another's place, so the list itself is moved and not its last element. */
const scrollToEnd = (page: Page) =>
  page
    .getByText(/^ALL \d+$/)
    .first()
    .evaluate((row) => {
      let list: Element | null = row;
      while (list && (list.scrollHeight <= list.clientHeight || getComputedStyle(list).overflowY === 'visible'))
        list = list.parentElement;
      list?.scrollTo(0, list.scrollHeight);
    });

test('the list goes down to its end, with every entry once, and asks no more than it must', async ({ page }) => {
  const pages: (string | null)[] = [];
  await serve(page, 230, (route, json) => {
    pages.push(new URL(route.request().url()).searchParams.get('lastId'));
    return route.fulfill({ json });
  });
  await open(page);
  const oldest = page.getByText('ALL 1', { exact: true });
  await expect(async () => {
    await scrollToEnd(page);
    await expect(oldest).toBeVisible({ timeout: 100 });
  }).toPass();
  await page.waitForTimeout(500);
  expect(new Set(pages)).toEqual(new Set([null, '131', '31', '1']));
  expect(pages.length).toBeLessThan(8);
});

test('a page that is still on its way when another tab opens is dropped', async ({ page }) => {
  const isFurther = (request: Request) => request.url().includes('lastId');
  await serve(page, 230, async (route, json) => {
    if (!isFurther(route.request())) await route.fulfill({ json });
  });
  await open(page);
  const more = page.waitForRequest(isFurther);
  await expect(async () => {
    await scrollToEnd(page);
    await Promise.race([more, Promise.reject(new Error('not yet'))]);
  }).toPass();
  const others = page.getByRole('button', { name: /ALL \d+/ });
  await expect(others).not.toHaveCount(0);
  const dropped = page.waitForEvent('requestfailed', { predicate: isFurther, timeout: 5000 });
  await page.getByRole('tab', { name: 'Priority' }).tap();
  await expect(page.getByText('PRIORITY 230')).toBeVisible();
  await dropped;
  await expect(others).toHaveCount(0);
});

test('each of two quick taps on tabs counts', async ({ page }) => {
  await open(page);
  const tabs = page.getByRole('tab', { name: /^(All|Priority)$/ });
  await expect(tabs).toHaveCount(2);
  const taken = await tabs.evaluateAll(async (found) => {
    const states = [];
    for (const tab of found.reverse()) {
      (tab as HTMLElement).click();
      // Lets the app answer the tap, and do nothing beyond that.
      await Promise.resolve();
      states.push(tab.ariaSelected);
    }
    return states;
  });
  expect(taken).toEqual(['true', 'true']);
});

test('a tab that is opened again shows at once what it had', async ({ page }) => {
  let answer = (route: Route, json: object) => route.fulfill({ json });
  await serve(page, 2, (route, json) => answer(route, json));
  await open(page);
  await page.getByRole('tab', { name: 'Priority' }).tap();
  await expect(page.getByText('PRIORITY 2')).toBeInViewport();
  answer = () => Promise.resolve();
  const asked = page.waitForRequest(/take=100&$/);
  await page.getByRole('tab', { name: 'All', exact: true }).tap();
  await asked;
  await expect(page.getByText('ALL 2')).toBeInViewport();
});

test('one invitation after the other is declined, however long the service takes', async ({ page, world }) => {
  const invitation = { buttons: [{ type: 'DECLINE', value: 'No, thanks' }], target: { courseId: 5 } };
  await serve(page, 2, (route, json) => route.fulfill({ json }), invitation);
  await world.fault({ path: '/v4/spaces/5/invitation/decline', hold: true });
  await open(page);
  for (const left of [1, 0]) {
    await button(page, 'No, thanks').first().tap();
    await expect(button(page, 'No, thanks')).toHaveCount(left);
  }
});
