import { expect, test } from './fixtures';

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
});
