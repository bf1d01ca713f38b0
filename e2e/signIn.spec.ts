import type { Page } from '@playwright/test';

import { demoPassword } from '../service/demo/identities';
import { arrive, button, expect, tabBar, test } from './fixtures';
import { failure } from './spaces';

async function openSignIn(page: Page) {
  await page.goto('/');
  await button(page, 'Sign-in').click();
  await expect(page.getByRole('heading', { name: 'Sign-in' })).toBeVisible();
}

async function signIn(page: Page, email: string, password: string) {
  await page.getByLabel('Email').fill(email);
  await page.getByLabel('Password', { exact: true }).fill(password);
  await button(page, 'Sign-in').click();
}

for (const [what, email] of [
  ['the password', 'admin@example.com'],
  ["the password's hash, as the address has a salt", 'member@example.com'],
] as const)
  test(`with an address: the sign-in server gets ${what}`, async ({ page }) => {
    await openSignIn(page);
    await signIn(page, ` ${email} `, ` ${demoPassword} `);
    await expect(tabBar(page)).toBeVisible();
  });

test('a wrong password says so, keeps what was typed, and offers help the second time', async ({ page }) => {
  await openSignIn(page);
  const help = page.getByRole('button', { name: 'Having trouble signing in?' });
  await signIn(page, 'admin@example.com', 'wrong');
  await expect(page.getByText('Incorrect email address or password.')).toBeVisible();
  await expect(help).toBeHidden();
  await expect(page.getByLabel('Email')).toHaveValue('admin@example.com');
  await page.getByLabel('Password', { exact: true }).press('Enter');
  await expect(help).toBeVisible();
});

test("without an answer about the salt, nobody's password is called wrong", async ({ page, world }) => {
  const endOutage = await world.fault({ path: '/users/salt/*', status: 503 });
  await openSignIn(page);
  await signIn(page, 'member@example.com', demoPassword);
  await expect(page.getByText(failure)).toBeVisible();
  await endOutage();
  await button(page, 'Sign-in').click();
  await expect(tabBar(page)).toBeVisible();
});

test('nobody is welcomed back who is not in', async ({ page, world }) => {
  await world.fault({ path: '/auth/prelogin', status: 200, body: { isInactiveUser: true } });
  await page.clock.install();
  await openSignIn(page);
  await signIn(page, 'admin@example.com', 'wrong');
  await expect(page.getByText('Incorrect email address or password.')).toBeVisible();
  await page.clock.runFor(3000);
  await expect(page.getByText('Incorrect email address or password.')).toBeHidden();
  await expect(page.getByText('Welcome back to QUORVEL!')).toBeHidden();
});

test('with Google', async ({ page }) => {
  page.on('dialog', (dialog) => dialog.accept('google@example.com'));
  await openSignIn(page);
  await button(page, 'Sign-in with Google').click();
  await expect(tabBar(page)).toBeVisible();
});

test("through the partner organisation's own page", async ({ page, context, platformCalls }) => {
  // The system gives the link at the page's end to the app, not to a second one.
  await context.route(/\?link=/, (route) => route.fulfill({ body: '' }));
  await openSignIn(page);
  await button(page, 'Sign-in with SSO').click();
  await page.getByRole('radio', { name: 'Hanbit University' }).click();
  await button(page, 'Sign-in').click();
  await expect.poll(() => platformCalls('links')).toHaveLength(1);
  const [address] = (await platformCalls('links'))[0]!.args;
  const partnerPage = await context.newPage();
  await partnerPage.goto(String(address), { referer: page.url() });
  await partnerPage.waitForURL(/\?link=/);
  const link = new URL(partnerPage.url()).searchParams.get('link');
  await partnerPage.close();
  await arrive(page, 'link', link);
  await expect(tabBar(page)).toBeVisible();
});
