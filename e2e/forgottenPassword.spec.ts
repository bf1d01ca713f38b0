import type { Page } from '@playwright/test';

import { demoPassword } from '../service/demo/identities';
import { button, expect, tabBar, test } from './fixtures';

async function ask(page: Page, email: string) {
  await page.goto('/');
  await button(page, 'Sign-in').click();
  await button(page, 'Forgot your password?').click();
  await expect(page.getByRole('heading', { name: 'Reset Password' })).toBeVisible();
  await page.getByRole('textbox', { name: 'Email' }).fill(email);
  await button(page, 'Next').click();
}

async function signIn(page: Page, email: string, password: string) {
  await button(page, 'Sign-in').click();
  await page.getByRole('textbox', { name: 'Email' }).fill(email);
  await page.getByLabel('Password', { exact: true }).fill(password);
  await button(page, 'Sign-in').click();
  await expect(tabBar(page)).toBeVisible();
}

test('the mail leads to a new password, also where the salt of the old one stays', async ({ page, world }) => {
  const email = 'member@example.com';
  await world.fault({ method: 'DELETE', path: '/users/salt/*', status: 500 });
  await ask(page, email);
  await expect(page.getByText('Email sent!')).toBeVisible();
  await page.request.get(`${await world.mail(email)}&newPassword=Another-one-1`);
  await signIn(page, email, 'Another-one-1');
});

test('the old password still lets in whoever remembers it after all', async ({ page, world }) => {
  await ask(page, 'member@example.com');
  await world.request('DELETE', /salt/);
  await signIn(page, 'member@example.com', demoPassword);
});

for (const [email, answer] of [
  ['google@example.com', 'google@example.com is an account linked to your Google account.'],
  ['partner@example.com', 'partner@example.com is an account associated with SSO.'],
  ['nobody@example.com', 'Email not registered with QUORVEL'],
] as const)
  test(`no mail for ${email}`, async ({ page, world }) => {
    await ask(page, email);
    await expect(page.getByText(answer)).toBeVisible();
    expect(await world.requests('POST', /reset-password/)).toEqual([]);
  });
