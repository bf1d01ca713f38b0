import { readdirSync } from 'node:fs';

import { expect, test } from '../../fixtures';
import { faults, open, stored, walk } from './readable';

for (const group of readdirSync('src/gallery/entries').map((file) => file.replace('.tsx', '')))
  test(`a screen reader can use the components of ${group}`, async ({ page }) => {
    await page.goto(`/?gallery=${group}&still`);
    await expect(page.locator('[data-testid]').first()).toBeVisible();
    expect(await faults(page, '[data-testid]')).toEqual([]);
  });

test('an open dialog keeps readers and the Tab key to itself', async ({ page, world, signIn }) => {
  await signIn('member');
  await walk(page, world, [stored('WORKSPACE_ID', '2'), open, 'Check Invitation', 'Decline']);
  const dialog = page.getByRole('dialog');
  await expect(dialog).toBeVisible();
  await expect(page.getByRole('button', { name: 'Join Space' })).toHaveCount(0);
  for (let times = 0; times < 6; times++) {
    await page.keyboard.press('Tab');
    await expect(dialog.locator(':focus')).toHaveCount(1);
  }
});

test('readers hear of news', async ({ page, signIn }) => {
  await signIn('member');
  await page.goto('/');
  const tab = page.getByRole('tab', { name: 'Notifications' });
  await expect(tab.getByText('N', { exact: true })).toBeVisible();
  await expect(tab).not.toHaveAccessibleName('Notifications');
});
