import type { Fault } from '../service/faults';
import { expect, test } from './fixtures';

const ACCOUNT = { method: 'GET', path: '/users/current' };

test('a fresh start offers to sign in, and asks the service for nothing', async ({ page, world }) => {
  await page.goto('/');
  await expect(page.getByRole('button', { name: 'Sign-in' })).toBeVisible();
  expect(await world.requests()).toEqual([]);
});

for (const [locale, signIn] of [
  ['ko-KR', '로그인'],
  ['ja-JP', 'Sign-in'],
] as const)
  test.describe(locale, () => {
    test.use({ locale });
    test(`a phone in ${locale} reads "${signIn}"`, async ({ page }) => {
      await page.goto('/');
      await expect(page.getByRole('button', { name: signIn })).toBeVisible();
    });
  });

test('a start with a session shows the spaces in the language of the account', async ({ page, world, signIn }) => {
  await signIn('member');
  await page.goto('/');
  await expect(page.getByRole('button', { name: '내 공간' })).toBeVisible();
  await expect(page.getByRole('button', { name: /물리학/ })).toBeVisible();
  expect(await world.request('POST', /^\/users\/fcm$/)).toMatchObject({ user: 'member', body: { token: 'browser' } });
});

const outages: [what: string, Fault, isAnnounced: boolean][] = [
  ['answers 500', { ...ACCOUNT, status: 500 }, true],
  ['answers 502', { ...ACCOUNT, status: 502 }, true],
  ['answers 503', { ...ACCOUNT, status: 503 }, false],
  ['is out of reach', { ...ACCOUNT, drop: true }, false],
];
for (const [what, fault, isAnnounced] of outages)
  test(`a service that ${what} signs nobody out`, async ({ page, world, signIn }) => {
    await signIn('member');
    const endOutage = await world.fault(fault);
    await page.goto('/');
    await expect(page.getByRole('button', { name: 'Sign-in' })).toBeVisible();
    await expect(page.getByText('System Maintenance Notice')).toBeVisible({ visible: isAnnounced });

    await endOutage();
    await page.goto('/');
    await expect(page.getByRole('button', { name: /물리학/ })).toBeVisible();
  });
