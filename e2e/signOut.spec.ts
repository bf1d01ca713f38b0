import { button, expect, sessionKey, sessionOf, test } from './fixtures';
import { openHome } from './spaces';

test('a push service that never answers keeps nobody signed in', async ({ page, world, signIn }) => {
  await page.clock.install();
  await signIn('member');
  await world.fault({ method: 'DELETE', path: '/users/fcm', hold: true });
  await page.goto('/?gallery=parts');
  await page.evaluate(() => Object.assign(localStorage, { LANGUAGE_CODE: 'ko', WORKSPACE_ID: '1' }));
  await page.getByRole('button', { name: 'Sign out' }).tap();
  await world.request('DELETE', /fcm/);

  const restart = page.waitForEvent('load');
  await page.clock.runFor(5000);
  await restart;
  expect(await page.evaluate(() => Object.keys(localStorage).join())).not.toMatch(/authUser|LANGUAGE/);

  // What still comes for them comes to an address that is no longer this phone's.
  const left = (await world.request('DELETE', /fcm/)).body as { token: string };
  const session = await sessionOf(world, 'new');
  await page.evaluate((kept) => Object.assign(localStorage, kept), { [sessionKey]: session });
  await page.goto('/');
  await expect.poll(async () => (await world.requests('POST', /fcm/)).at(-1)?.user).toBe('new');
  expect((await world.request('POST', /fcm/)).body).not.toMatchObject({ token: left.token });
});

test('whoever closes the app while it still signs them out is out at the next start', async ({
  page,
  world,
  signIn,
}) => {
  await signIn('member');
  const removal = await world.fault({ method: 'DELETE', path: '/users/fcm', hold: true });
  await page.goto('/?gallery=parts');
  await page.getByRole('button', { name: 'Sign out' }).tap();
  await world.request('DELETE', /fcm/);
  await page.goto('/');
  await removal();
  await expect(button(page, 'Sign-in')).toBeVisible();
});

test('a sign-out that was cut short, and whose session has ended, takes nobody out later', async ({
  page,
  world,
  signIn,
}) => {
  await signIn('member');
  await world.fault({ method: 'DELETE', path: '/users/fcm', hold: true });
  await page.goto('/?gallery=parts');
  await page.getByRole('button', { name: 'Sign out' }).tap();
  await world.request('DELETE', /fcm/);
  await page.evaluate((key) => localStorage.removeItem(key), sessionKey);
  await page.goto('/');
  await expect(page).toHaveURL('/AuthLoginMainScreen');
  const session = await sessionOf(world, 'member');
  await page.evaluate((kept) => Object.assign(localStorage, kept), { [sessionKey]: session });
  await page.reload();
  await expect(page.getByRole('tab', { name: 'My Space' })).toBeVisible();
});

test('whoever signs out while their account is still on its way gets no more messages here', async ({
  page,
  world,
  signIn,
}) => {
  await openHome(page, signIn);
  const account = await world.fault({ method: 'GET', path: '/users/current', hold: true });
  const removal = await world.fault({ method: 'DELETE', path: '/users/fcm', hold: true });
  await page.reload();
  await page.getByRole('button', { name: 'Hanbit High School' }).tap();
  await button(page, 'Manage Account').tap();
  await page.getByText('Sign Out').tap();
  await world.request('DELETE', /fcm/);
  await account();
  await world.request('PATCH', /current/);
  await removal();
  await expect(button(page, 'Sign-in')).toBeVisible();
  expect((await world.requests(undefined, /fcm/)).map(({ method }) => method)).toEqual(['POST', 'POST', 'DELETE']);
});
