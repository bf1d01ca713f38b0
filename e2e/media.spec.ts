import type { Page } from '@playwright/test';

import { expect, test } from './fixtures';
import { failure } from './spaces';

const sample = (page: Page, name: string) => page.getByTestId(name);

test.beforeEach(({ page }) => page.goto('/?gallery=attachments'));

test('a link plays the video that it leads to, in the width that it is given', async ({ page }) => {
  const youtube = sample(page, 'VideoFromUrl youtube');
  const vimeo = sample(page, 'VideoFromUrl vimeo');
  await expect(youtube.locator('iframe')).toHaveAttribute('src', /^https:\/\/www\.youtube\.com\/embed\/aqz-KE-bpKQ\?/);
  await expect(vimeo.locator('iframe')).toHaveAttribute('src', 'https://player.vimeo.com/video/76979871');
  for (const player of [youtube, vimeo]) await expect(player.getByLabel('Loading')).toBeHidden();
  expect((await youtube.boundingBox())?.height).toBeCloseTo((390 * 9) / 16, 0);
  expect((await vimeo.boundingBox())?.height).toBeCloseTo((390 * 7) / 16, 0);
  await expect(sample(page, 'VideoFromUrl no video').locator('iframe')).toHaveCount(0);
});

test('a document says how much of it has come, and when it does not come', async ({ page, world, platformCalls }) => {
  const document = sample(page, 'AttachmentsRow viewing').getByRole('button', { name: 'plan.pdf' });
  const ring = document.getByRole('progressbar');
  const release = await world.fault({ path: '/cdn/**', hold: true });
  await document.tap();
  await document.tap();
  await expect(ring).toBeVisible();
  await release();
  await expect.poll(async () => (await platformCalls('files')).length).toBe(1);
  await expect(ring).toBeHidden();

  await world.fault({ path: '/cdn/**', status: 500 });
  await document.tap();
  await expect(page.getByText(failure)).toBeVisible();
  await expect(ring).toBeHidden();
});
