import type { Page } from '@playwright/test';

import { demoPassword } from '../service/demo/identities';
import { button, expect, sessionKey, tabBar, test } from './fixtures';
import { failure } from './spaces';

const newPassword = 'Correct-horse';
const field = (page: Page, name: string) => page.getByLabel(name, { exact: true }).filter({ visible: true });

async function openAccount(page: Page) {
  await page.goto('/');
  await openSettings(page);
}

async function openSettings(page: Page) {
  await page.getByRole('tab', { name: 'More' }).tap();
  await button(page, 'Account Settings').tap();
  await button(page, 'Account Information').tap();
}

async function checkPassword(page: Page, typed: string) {
  await field(page, 'Password').fill(typed);
  await button(page, 'Next').tap();
}

async function setPassword(page: Page) {
  await field(page, 'New Password').fill(newPassword);
  await field(page, 'Confirm Password').fill(newPassword);
  await button(page, 'Change Password').last().tap();
}

async function signInAgain(page: Page, email: string, typed: string) {
  await button(page, 'Sign-in').tap();
  await page.getByLabel('Email').fill(email);
  await field(page, 'Password').fill(typed);
  await button(page, 'Sign-in').last().tap();
}

for (const [what, person] of [
  ['as it was typed', 'admin'],
  ["as the hash with the address's salt", 'member'],
] as const)
  test(`a password that was kept ${what} is changed, and the new one signs in`, async ({ page, signIn }) => {
    await signIn(person);
    await openAccount(page);
    await button(page, 'Change Password').tap();
    await checkPassword(page, 'wrong');
    await expect(page.getByText('Password does not match.')).toBeVisible();
    await checkPassword(page, `${demoPassword} `);
    await setPassword(page);
    await expect(page.getByText('Your password has been changed.')).toBeVisible();
    await expect(page).toHaveURL('/MySettingsAccountInfoScreen');

    await page.goBack();
    await button(page, 'Sign Out').tap();
    await signInAgain(page, `${person}@example.com`, newPassword);
    await expect(tabBar(page)).toBeVisible();
  });

test('a password whose salt has gone before the new one was set still signs in, and can still be changed', async ({
  page,
  signIn,
}) => {
  await signIn('member');
  await openAccount(page);
  await button(page, 'Change Password').tap();
  await checkPassword(page, demoPassword);
  await field(page, 'New Password').fill(newPassword);
  await field(page, 'Confirm Password').fill('another');
  await expect(page.getByText('Password does not match.')).toBeVisible();
  await page.route('**/accounts:update*', (route) => route.abort());
  await setPassword(page);
  await expect(page.getByText(failure)).toBeVisible();
  await page.unroute('**/accounts:update*');
  expect(page.url()).not.toContain(demoPassword);

  await page.goBack();
  await checkPassword(page, demoPassword);
  await expect(page.getByLabel('New Password')).toBeVisible();

  // The app was closed, and this phone is the only one that still knows the salt.
  await page.evaluate((key) => localStorage.removeItem(key), sessionKey);
  await page.goto('/');
  await signInAgain(page, 'member@example.com', demoPassword);
  await openSettings(page);
  await button(page, 'Change Password').tap();
  await checkPassword(page, demoPassword);
  await setPassword(page);
  await expect(page.getByText('Your password has been changed.')).toBeVisible();
});

test('a new password whose answer was lost is set all the same', async ({ page, signIn }) => {
  await signIn('admin');
  await openAccount(page);
  await button(page, 'Change Password').tap();
  await checkPassword(page, demoPassword);
  await page.route('**/accounts:update*', async (route) => {
    await route.fetch();
    await route.abort();
  });
  await setPassword(page);
  await expect(page.getByText(failure)).toBeVisible();
  await button(page, 'Change Password').last().tap();
  await expect(page.getByText('Your password has been changed.')).toBeVisible();
});

test('an account is deleted, however the farewell is closed, and whoever comes back begins anew', async ({
  page,
  world,
  signIn,
}) => {
  await signIn('member');
  await openAccount(page);
  await button(page, 'Delete Account').tap();
  await page.getByRole('checkbox', { name: 'I want to permanently delete my account.' }).tap();
  await button(page, 'Next').tap();
  await checkPassword(page, demoPassword);
  await page.getByRole('checkbox', { name: 'Something else' }).tap();
  await page.getByRole('checkbox', { name: 'Course ended' }).tap();
  await expect(page.getByRole('checkbox', { name: 'Course ended' })).toBeChecked();
  await page.getByPlaceholder('Could you let us know what?').fill('A long way home');
  await button(page, 'Delete').tap();
  await expect(page.getByText('Thank you for using QUORVEL.')).toBeVisible();
  expect((await world.request('DELETE', /^\/users\/$/)).body).toEqual({
    requestDeleteUser: [
      { category: 'END_OF_COURSE', from: 'SELF' },
      { category: 'ETC', from: 'SELF', data: { details: 'A long way home' } },
    ],
  });

  await page.keyboard.press('Escape');
  await signInAgain(page, 'member@example.com', demoPassword);
  await page.getByRole('checkbox', { name: 'I have read and agree to all of the following.' }).tap();
  await button(page, 'Agree').tap();
  await expect(page.getByLabel('First Name')).toBeVisible();
  await page.reload();
  await expect(page.getByLabel('First Name')).toBeVisible();
});

test('an owner is told what holds them back', async ({ page, signIn }) => {
  await signIn('admin');
  await openAccount(page);
  await button(page, 'Delete Account').tap();
  await expect(page.getByText(/still the owner of the Organization/)).toBeVisible();
  await expect(page.getByText('Hanbit High School').last()).toBeVisible();
});

test('whoever signs in with Google has no password to change, and deletes the account by signing in once more', async ({
  page,
}) => {
  let isWilling = true;
  page.on('dialog', (dialog) => (isWilling ? dialog.accept('google@example.com') : dialog.dismiss()));
  await page.addInitScript(() => localStorage.setItem('LANGUAGE_CODE', 'en'));
  await page.goto('/');
  await button(page, 'Sign-in').tap();
  await button(page, 'Sign-in with Google').tap();
  await openSettings(page);
  await button(page, 'Change Password').tap();
  await expect(page.getByText('google@example.com is linked to your social media account.')).toBeVisible();
  await button(page, 'OK').tap();
  await button(page, 'Delete Account').tap();
  await page.getByRole('checkbox').tap();
  // Whoever thinks better of it is back, and is told of no failure.
  let isToldOfFailure = false;
  const failure = page.getByText('not associated with your QUORVEL account');
  void failure.waitFor().then(
    () => (isToldOfFailure = true),
    () => {},
  );
  isWilling = false;
  await Promise.all([page.waitForEvent('dialog'), button(page, 'Next').tap()]);
  isWilling = true;
  await button(page, 'Next').tap();
  await page.getByRole('checkbox', { name: 'Course ended' }).tap();
  expect(isToldOfFailure).toBe(false);
  // It is deleted, but the word of it does not arrive.
  await page.route(/\/users\/$/, async (route) => {
    await route.fetch();
    await route.abort();
  });
  await button(page, 'Delete').tap();
  await expect(page.getByText('Thank you for using QUORVEL.')).toBeVisible();
});

test('the names of the account are edited', async ({ page, world, signIn }) => {
  await signIn('member');
  await openAccount(page);
  await button(page, 'Edit').tap();
  await expect(page.getByRole('heading', { name: 'Edit User Information' })).toBeVisible();
  await field(page, 'Last Name').last().fill('Lovelace');
  await button(page, 'Save').tap();
  await expect(page.getByText('User information has been edited.')).toBeVisible();
  await expect(field(page, 'Last Name')).toHaveValue('Lovelace');
  expect((await world.request('PATCH', /users\/profile/)).body).toEqual({ firstName: '민준', lastName: 'Lovelace' });
});
