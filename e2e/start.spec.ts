import type { Page } from '@playwright/test';

import type { Fault } from '../service/faults';
import { arrive, askAs, button, expect, sessionKey, test } from './fixtures';
import { failure, openHome, type SignIn, web } from './spaces';

const ACCOUNT = { method: 'GET', path: '/users/current' };

/** What the next start shows before the service has answered. */
const keptHome = (page: Page) => page.evaluate(() => localStorage.getItem('LAST_HOME'));

async function beHereBefore(page: Page, signIn: SignIn) {
  await openHome(page, signIn);
  await expect.poll(() => keptHome(page)).toContain(web);
}

test('a fresh start offers to sign in, and asks the service for nothing', async ({ page, world, platformCalls }) => {
  await page.goto('/');
  await expect(page.getByRole('button', { name: 'Sign-in' })).toBeVisible();
  expect(await world.requests()).toEqual([]);
  // Analytics drops what it is told before.
  const first = async () => (await platformCalls('analytics')).slice(0, 2);
  await expect.poll(first).toMatchObject([{ call: 'start' }, { call: 'start' }]);
});

test('the first view takes a tap before the rest of the app is there', async ({ page }) => {
  let go = () => {};
  const held = new Promise<void>((resolve) => (go = resolve));
  await page.route(/Main-.*\.js$/, async (route) => {
    await held;
    await route.continue();
  });
  // The page has not loaded before that file has.
  await page.goto('/', { waitUntil: 'commit' });
  const signIn = page.getByRole('button', { name: 'Sign-in' });
  await signIn.tap();
  await expect(signIn).toHaveAttribute('aria-busy', 'true');
  const { x, y } = (await signIn.boundingBox())!;
  go();
  // An impatient finger does not hold it up.
  await expect(async () => {
    await page.touchscreen.tap(x + 5, y + 5);
    await expect(page.getByRole('heading', { name: 'Sign-in' })).toBeVisible({ timeout: 100 });
  }).toPass({ intervals: [100] });
});

test('a start that fails ends the app, which then gets a newer script, instead of standing still', async ({ page }) => {
  await page.addInitScript(() =>
    addEventListener('error', (event) => {
      event.preventDefault();
      sessionStorage.setItem('ended', 'by an error');
    }),
  );
  await page.route(/Main-.*\.js$/, (route) => route.abort());
  await page.goto('/');
  await expect.poll(() => page.evaluate(() => sessionStorage.getItem('ended'))).toBe('by an error');
});

test('the first view makes way for the screens without a white moment', async ({ page }) => {
  await page.addInitScript(() => {
    const seen: string[] = [];
    const look = () => {
      seen.push(document.getElementById('root')?.innerText ? 'text' : 'white');
      requestAnimationFrame(look);
    };
    look();
    Object.assign(globalThis, { seen });
  });
  await page.goto('/');
  // The screens have an address, the first view has none.
  await expect(page).toHaveURL('/AuthLoginMainScreen');
  await expect(page.getByRole('button', { name: 'Sign-in' })).toBeVisible();
  const seen = await page.evaluate(() => (globalThis as unknown as { seen: string[] }).seen);
  expect(seen.slice(seen.indexOf('text'))).not.toContain('white');
});

test.describe('on a Korean phone', () => {
  test.use({ locale: 'ko-KR' });
  test('everything is Korean', async ({ page }) => {
    await page.goto('/');
    await expect(page.getByRole('button', { name: '로그인' })).toBeVisible();
  });
  test('a session brings its spaces and the language of its account', async ({ page, world, signIn }) => {
    await signIn('member');
    await page.goto('/');
    await expect(page.getByRole('tab', { name: 'My Space' })).toBeVisible();
    await expect(page.getByText(web)).toBeVisible();
    expect(await world.request('POST', /^\/users\/fcm$/)).toMatchObject({ user: 'member', body: { token: 'browser' } });
  });
});

test.describe('on a Japanese phone', () => {
  test.use({ locale: 'ja-JP' });
  test('everything is English', async ({ page }) => {
    await page.goto('/');
    await expect(page.getByRole('button', { name: 'Sign-in' })).toBeVisible();
  });
});

test('a link that comes before anybody has signed in is followed afterwards', async ({ page, signIn }) => {
  await page.goto('/');
  await expect(page).toHaveURL('/AuthLoginMainScreen');
  await arrive(page, 'link', 'https://quorvel.example/course/1/community/7');
  // Such as from the mail that verifies an address.
  await arrive(page, 'link', 'https://quorvel.example/welcome');
  await signIn('member');
  await page.goto('/');
  await expect(page).toHaveURL(/postIndex=7/);
  // It counts as followed once its screen has come.
  await expect.poll(() => page.evaluate(() => localStorage.getItem('NEXT_LINK'))).toBeNull();
});

test('whoever could not be registered for messages as they signed in is so as soon as there is a connection', async ({
  page,
  world,
  signIn,
}) => {
  await page.clock.install();
  const endOutage = await world.fault({ path: '/users/fcm', drop: true });
  await openHome(page, signIn);
  await world.request('POST', /fcm/);
  await endOutage();
  await page.clock.runFor('01:00');
  await expect.poll(async () => (await world.request('POST', /fcm/)).status).toBe(200);
});

test('the spaces are asked for while the account is still on its way', async ({ page, world, signIn }) => {
  await openHome(page, signIn);
  const endDelay = await world.fault({ ...ACCOUNT, hold: true });
  const before = (await world.requests('GET', /\/spaces\?/)).length;
  await page.reload();
  await expect.poll(async () => (await world.requests('GET', /\/spaces\?/)).length).toBe(before + 1);
  await endDelay();
  await expect(page.getByText(web)).toBeVisible();
  expect((await world.requests('GET', /\/spaces\?/)).length).toBe(before + 1);
});

test('the spaces seen last stand at once, for nobody else, and go with the session', async ({
  page,
  world,
  signIn,
}) => {
  await beHereBefore(page, signIn);

  const answer = await world.fault({ method: 'GET', path: '/v4/institutes/**', hold: true });
  // With their account they would be written once more.
  const account = await world.fault({ ...ACCOUNT, hold: true });
  await page.reload();
  await expect(page.getByText(web)).toBeVisible();
  await page.evaluate(
    () => (localStorage.LAST_HOME = localStorage.LAST_HOME.replace('"owner":"member', '"owner":"admin')),
  );
  await page.reload();
  await account();
  await expect(page.getByRole('tab', { name: 'My Space' })).toBeVisible();
  await expect(page.getByText(web)).toBeHidden();
  await answer();
  await expect(page.getByText(web)).toBeVisible();

  await page.evaluate((key) => localStorage.removeItem(key), sessionKey);
  await page.reload();
  await expect(page.getByRole('button', { name: 'Sign-in' })).toBeVisible();
  await expect.poll(() => keptHome(page)).toBeNull();
  // What is still sent to the old one arrives nowhere.
  await expect.poll(() => page.evaluate(() => localStorage.getItem('pushToken'))).not.toBeNull();
});

for (const [what, kept, seen] of [
  ['drawn', { spaces: [null] }, failure],
  ['read', { choice: null }, "QUORVEL can't be reached"],
] as const)
  test(`spaces that can not be ${what} any more, such as after an update, are loaded anew at the next start`, async ({
    page,
    signIn,
  }) => {
    // The mistake is reported.
    await page.addInitScript(() => addEventListener('unhandledrejection', (event) => event.preventDefault()));
    await beHereBefore(page, signIn);
    await page.evaluate(
      (part) => (localStorage.LAST_HOME = JSON.stringify({ ...JSON.parse(localStorage.LAST_HOME), ...part })),
      kept,
    );
    await page.reload();
    await expect(page.getByText(seen)).toBeVisible();
    await page.reload();
    await expect(page.getByText(web)).toBeVisible();
  });

test('whoever was here before sees their spaces without waiting for anything, until their account is gone', async ({
  page,
  world,
  signIn,
}) => {
  await beHereBefore(page, signIn);
  const space = page.getByRole('button', { name: web });
  await expect(space).toHaveAccessibleName(/New/);
  await space.tap();
  await expect(page).toHaveURL('/Community');

  const endOutage = await world.fault({ path: '/**', drop: true });
  await page.goto('/');
  await expect(space).toBeVisible();
  await expect(space).not.toHaveAccessibleName(/New/);

  await endOutage();
  await world.fault({ ...ACCOUNT, status: 404 });
  await page.reload();
  await button(page.getByRole('dialog'), 'Sign-in').tap();
  await expect(page).toHaveURL(/Auth/);
});

test('whoever is in already stays so through a maintenance, and sees what others have changed in their account', async ({
  page,
  world,
  signIn,
}) => {
  await openHome(page, signIn);
  await page.clock.install();
  const endMaintenance = await world.fault({ ...ACCOUNT, status: 502 });
  await page.reload();
  const notice = page.getByText('System Maintenance Notice');
  await expect(notice).toBeVisible();
  await askAs(world, 'member', 'PATCH', '/users/profile', { firstName: 'Hana' });
  await endMaintenance();
  await page.clock.runFor(10_000);
  await expect(notice).toBeHidden();
  await expect(page.getByText(web)).toBeVisible();
  await expect.poll(() => keptHome(page)).toContain('Hana');
});

const outages: [what: string, Fault, isAnnounced: boolean][] = [
  ['answers 500', { ...ACCOUNT, status: 500 }, true],
  ['answers 502', { ...ACCOUNT, status: 502 }, true],
  ['answers 503', { ...ACCOUNT, status: 503 }, false],
  ['is out of reach', { ...ACCOUNT, drop: true }, false],
  ['is blocked by a school', { ...ACCOUNT, status: 403, body: '<!doctype html><h1>Blocked</h1>' }, false],
];
for (const [what, fault, isAnnounced] of outages)
  test(`a service that ${what} signs nobody out, and lets people in when it is back`, async ({
    page,
    world,
    signIn,
  }) => {
    await signIn('member');
    await page.clock.install();
    const endOutage = await world.fault(fault);
    await page.goto('/');
    await expect(page.getByRole('button', { name: 'Sign-in', includeHidden: true })).toBeVisible();
    await expect(page.getByText('System Maintenance Notice')).toBeVisible({ visible: isAnnounced });
    await expect(button(page, 'Retry')).toBeVisible({ visible: !isAnnounced });

    await endOutage();
    await page.clock.fastForward(10_000);
    await expect(page.getByText(web)).toBeVisible();
  });
