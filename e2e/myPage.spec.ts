import type { Page } from '@playwright/test';

import { askAs, button, expect, test } from './fixtures';
import { answer, failure, web } from './spaces';

const oops = (page: Page) => page.getByText(failure);

test.beforeEach(async ({ page, signIn }) => {
  await signIn('member');
  await page.goto('/');
  await page.getByRole('tab', { name: 'More' }).tap();
});

test('the profile shows with its counts, those of another organisation too', async ({ page, world }) => {
  await expect(page.getByText('member@example.com')).toBeVisible();
  await world.request('GET', /activities/);
  const { length } = await world.requests('GET', /activities/);
  await world.fault({ path: '/v4/institutes/2/activities', status: 200, body: { likeCount: 12_345, postCount: 1500 } });
  await page.getByRole('tab', { name: 'My Space' }).tap();
  await page.getByRole('button', { name: 'Hanbit High School' }).tap();
  await page.getByRole('button', { name: 'Riverside' }).tap();
  await page.getByRole('tab', { name: 'More' }).tap();
  await expect(page.getByLabel('Likes received 12k')).toBeVisible();
  await expect(page.getByLabel('Posts 1.5k')).toBeVisible();
  await expect(page.getByLabel('Comments 0')).toBeVisible();
  expect(await world.requests('GET', /activities/)).toHaveLength(length + 1);
});

test('the profile is edited, with a picture; one that does not arrive is not called saved', async ({ page, world }) => {
  await button(page, 'Edit Profile').tap();
  await page.getByLabel('Name', { exact: true }).fill('Min');
  await page.goBack();
  await answer(page, 'Cancel');
  const pick = async () => {
    await button(page, 'Edit Profile Picture').tap();
    const chooser = page.waitForEvent('filechooser');
    await button(page, 'Upload Picture').tap();
    await (await chooser).setFiles('docs/app.webp');
    await expect(page.locator('img[src^="blob:"]')).toBeVisible();
  };
  const endOutage = await world.fault({ method: 'POST', path: '/files', status: 503 });
  await pick();
  await button(page, 'Save').tap();
  await expect(oops(page)).toBeVisible();
  await expect(page.getByText('Profile has been edited.')).toBeHidden();
  expect((await world.request('PATCH', /members\/profile/)).body).toEqual({ displayName: 'Min', message: '' });

  await endOutage();
  await button(page, 'Save').tap();
  await expect(page.getByText('Profile has been edited.')).toBeVisible();
  expect((await world.request('PATCH', /members\/profile/)).body).toMatchObject({
    pictureUrl: expect.stringMatching(/^user\/member-\d+\/app\.jpg$/),
  });
  await page.goBack();
  await expect(page.getByText('Min', { exact: true })).toBeVisible();
});

test('what is typed while the profile is on its way stays, and is saved next', async ({ page, world }) => {
  await button(page, 'Edit Profile').tap();
  const name = page.getByLabel('Name', { exact: true });
  const arrive = await world.fault({ method: 'PATCH', path: '/institutes/*/members/profile', hold: true });
  await name.fill('Min');
  await button(page, 'Save').tap();
  await world.request('PATCH', /members\/profile/);
  await name.fill('Min Su');
  await arrive();
  await expect(page.getByText('Profile has been edited.')).toBeVisible();
  await expect(name).toHaveValue('Min Su');
  await button(page, 'Save').tap();
  await expect
    .poll(async () => (await world.request('PATCH', /members\/profile/)).body)
    .toMatchObject({ displayName: 'Min Su' });
});

test('another language starts the app anew in it; refused, all stays as it was', async ({ page, world }) => {
  await button(page, 'Account Settings').tap();
  await button(page, 'Language').tap();
  const endRefusal = await world.fault({ method: 'PATCH', path: '/users/current', status: 500 });
  const save = async () => {
    await page.getByRole('radio', { name: '한국어' }).tap();
    await button(page, 'Save').tap();
  };
  await save();
  await expect(oops(page)).toBeVisible();
  await expect(button(page, 'Save')).toBeDisabled();
  await endRefusal();
  const spaces = await world.fault({ path: '/v4/institutes/**', hold: true });
  await save();
  await expect(page.getByRole('tab', { name: '내 공간' })).toBeVisible();
  await expect(page.getByText(web)).toBeHidden();
  await spaces();
  // The account knows it too.
  await page.evaluate(() => localStorage.removeItem('LANGUAGE_CODE'));
  await page.reload();
  await expect(page.getByRole('tab', { name: '내 공간' })).toBeVisible();

  // Chosen on another device, it can still be chosen here.
  await askAs(world, 'member', 'PATCH', '/users/current', { language: 'en' });
  await page.goto('/?screen=MySettingsLanguageScreen');
  await page.getByRole('radio', { name: 'English' }).tap();
  await button(page, '저장하기').tap();
  await expect(page.getByRole('tab', { name: 'My Space' })).toBeVisible();
});

test('a switch follows the finger, and goes back when it is refused', async ({ page, world }) => {
  await button(page, 'Account Settings').tap();
  await button(page, 'Notification').tap();
  await button(page, 'Push Notification').tap();
  const all = page.getByRole('switch', { name: 'Notifications' });
  const refuse = await world.fault({ path: '/v4/notification-settings/push', status: 500, hold: true });
  await all.tap();
  await expect(all).not.toBeChecked();
  await refuse();
  await expect(oops(page)).toBeVisible();
  await expect(all).toBeChecked();

  const arrive = await world.fault({ path: '/v4/notification-settings/push', hold: true });
  await all.tap();
  await page.goBack();
  await button(page, 'Push Notification').tap();
  await expect(all).not.toBeChecked();
  await arrive();
  expect((await world.request('PATCH', /settings\/push/)).body).toEqual({ platform: 'MOBILE', enabled: false });
});

test('the consent to marketing shows as it was given, and not before', async ({ page, world }) => {
  await button(page, 'Account Settings').tap();
  await button(page, 'Notification').tap();
  await button(page, 'Marketing Information').tap();
  const consent = page.getByRole('switch');
  await consent.tap();
  await page.keyboard.press('Escape');
  await expect(consent).not.toBeChecked();
  expect(await world.requests('POST', /agreement/)).toEqual([]);

  await consent.tap();
  await button(page, 'Consent to marketing information').tap();
  await expect(page.getByText('Agreed On : ')).toBeVisible();
  await consent.tap();
  await button(page, 'Continue to agree').tap();
  await expect(consent).toBeChecked();
  await consent.tap();
  await button(page, 'Refuse marketing information').tap();
  await expect(page.getByText('Terminated : ')).toBeVisible();
  await expect(consent).not.toBeChecked();
});
