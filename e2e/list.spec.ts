import type { Page } from '@playwright/test';

import { button, expect, test } from './fixtures';

const row = (page: Page, number: number) => page.getByText(`Row ${number}`, { exact: true });
const placeOf = async (page: Page, number: number) => (await row(page, number).boundingBox())?.y;

test.beforeEach(async ({ page }) => {
  await page.goto('/?gallery=lists');
  await expect(row(page, 100)).toBeVisible();
});

test('rows of a list draw again when something beside their data changes', async ({ page }) => {
  const marked = page.getByRole('button', { name: /^Row .*New$/ });
  await expect(marked).toHaveText(/Row 100/);
  await button(page, 'Mark the next').tap();
  await expect(marked).toHaveText(/Row 101/);
});

test('what one reads stays in place when rows come or go; at the top news shows', async ({ page }) => {
  await button(page, 'Three on top').tap();
  await expect(row(page, 97)).toBeInViewport();

  await row(page, 112).evaluate((element) => element.scrollIntoView({ block: 'center' }));
  await expect(row(page, 114)).toBeInViewport();
  const place = await placeOf(page, 112);
  await button(page, 'Three on top').tap();
  await expect(row(page, 97)).toBeHidden();
  await button(page, 'First one gone').tap();
  await expect.poll(() => placeOf(page, 112)).toBe(place);

  await button(page, 'Search even ones').tap();
  await expect(row(page, 96)).toBeInViewport();
});
