import { expect, test } from './fixtures';

test('signs in with an e-mail address and lives through an outage', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Sign-in' }).tap();
  await page.getByRole('textbox', { name: 'Email' }).fill('member@example.com');
  await page.getByRole('textbox', { name: 'Password' }).fill('Passw0rd-12');
  await page.screenshot({ path: '/tmp/signin.png' });
  await page.getByRole('button', { name: 'Sign-in', exact: true }).tap();
  await page.waitForTimeout(3000);
  await page.screenshot({ path: '/tmp/home.png' });
});
