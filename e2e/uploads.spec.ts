import type { Page } from '@playwright/test';

import { expect, test, type World } from './fixtures';
import { photo } from './photo';
import { failure } from './spaces';

const document = { name: '1주차 과제.pdf', mimeType: 'application/pdf', buffer: Buffer.from('homework') };

async function pick(page: Page, button: string, files: (typeof document)[]) {
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: button }).tap();
  await (await chooser).setFiles(files);
}

const stored = async (world: World, url?: string) =>
  Buffer.from(await (await fetch(`${world.url}/cdn/${url}`)).arrayBuffer());

test.beforeEach(({ page }) => page.goto('/?gallery=parts'));

test('photos arrive as JPEG, without the place where they were taken; those beyond 10000 pixels stay behind', async ({
  page,
  world,
}) => {
  await pick(page, 'Photos', [photo('a.bmp', 10_000), photo('b.bmp', 10_001), photo('c.bmp', 4)]);
  await expect(page.getByRole('status')).toContainText('a.jpg');
  const kept = JSON.parse(await page.getByRole('status').innerText()) as { url: string; size: number }[];
  expect(kept.map(({ url }) => url.replace(/\d{13}/, 'TIME'))).toEqual([
    'posts/undefined-TIME/a.jpg',
    'posts/undefined-TIME/c.jpg',
  ]);
  const arrived = await stored(world, kept[1]?.url);
  expect(arrived).toHaveLength(kept[1]?.size ?? 0);
  expect(arrived.subarray(0, 3).toString('hex')).toBe('ffd8ff');

  // A camera notes the place at the head of the picture.
  const note = Buffer.from('\xff\xe1\x00\x10Exif\0\0N 37.566', 'latin1');
  const noted = Buffer.concat([arrived.subarray(0, 2), note, arrived.subarray(2)]);
  for (const [button, name] of [
    ['Photos', 'd.jpg'],
    ['Document', 'e.jpg'],
  ] as const) {
    await pick(page, button, [{ name, mimeType: 'image/jpeg', buffer: noted }]);
    await expect(page.getByRole('status')).toContainText(name);
    const [{ url }] = [JSON.parse(await page.getByRole('status').innerText())].flat() as [{ url: string }];
    expect((await stored(world, url)).includes('37.566')).toBe(false);
  }
});

test('a PNG stays one, as what is transparent would turn black', async ({ page, world }) => {
  const pixel = 'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNkYPhfDwAChwGA60e6kgAAAABJRU5ErkJggg==';
  await pick(page, 'Photos', [{ name: 'a.png', mimeType: 'image/png', buffer: Buffer.from(pixel, 'base64') }]);
  await expect(page.getByRole('status')).toContainText('a.png');
  const [{ url }] = JSON.parse(await page.getByRole('status').innerText()) as [{ url: string }];
  expect((await stored(world, url)).subarray(1, 4).toString()).toBe('PNG');
});

test('what is no photo after all keeps the others from nothing, and is told of', async ({ page }) => {
  const broken = { name: 'b.jpg', mimeType: 'image/jpeg', buffer: Buffer.from('text') };
  await pick(page, 'Photos', [photo('a.bmp', 3), broken, photo('c.bmp', 4)]);
  await expect(page.getByText(failure)).toBeVisible();
  await expect(page.getByRole('status')).toContainText(/a\.jpg.*c\.jpg/);
});

test('photos of one name lie apart, and a gap in the connection keeps none of them back', async ({ page }) => {
  let gapEnd: number | undefined;
  // Not by the service: the browser itself would ask it again.
  await page.route('**/uploads/**', (route) => {
    gapEnd ??= Date.now() + 1000;
    return Date.now() < gapEnd ? route.abort('connectionreset') : route.fallback();
  });
  await pick(page, 'Photos', [photo('a.bmp', 3), photo('a.bmp', 4)]);
  await expect(page.getByRole('status')).toContainText('a.jpg');
  const kept = JSON.parse(await page.getByRole('status').innerText()) as ({ url: string } | null)[];
  expect(new Set(kept.map((file) => file?.url.replace(/.*-\d+(?=\/)/, '')))).toEqual(new Set(['/a.jpg']));
  expect(new Set(kept.map((file) => file?.url)).size).toBe(2);
});

test('a document keeps its name, and one that the storage refuses has failed', async ({ page, world }) => {
  const upload = page.waitForRequest((request) => request.method() === 'PUT');
  await pick(page, 'Document', [document]);
  await expect(page.getByRole('status')).toHaveText('{"url":"space/7/1주차 과제.pdf","size":8}');
  expect((await upload).headers()).toMatchObject({
    'content-type': 'application/pdf',
    'content-disposition': `attachment; filename="${encodeURIComponent(document.name)}"`,
  });

  await world.fault({ method: 'PUT', path: '/uploads/**', status: 403 });
  await pick(page, 'Document', [document]);
  await expect(page.getByRole('status')).toHaveText('failed');
});
