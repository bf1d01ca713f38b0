import type { Locator, Page } from '@playwright/test';

import { button, expect, tabBar, test } from './fixtures';
import { drag } from './touch';

/** Opens a sample of the gallery with a clock that stands still. */
async function show(page: Page, group: string, sample: string) {
  await page.clock.install();
  await page.goto(`/?gallery=${group}`);
  const opener = page.getByTestId(sample).getByRole('button', { name: 'Show' });
  await expect(opener).toBeVisible();
  await page.clock.pauseAt(Date.now() + 3_600_000);
  await press(page, opener);
}

const PRESS = 150;
const EXIT = 150;
/** From then on a touch beside an overlay is meant for it. */
const SETTLED = 250;

/** Lets time pass, and then lets what it has changed be drawn, for which the clock need not run. */
async function pass(page: Page, time: number) {
  await page.clock.runFor(time);
  await page.evaluate(async () => {
    const { port1, port2 } = new MessageChannel();
    for (let turn = 0; turn < 10; turn++)
      await new Promise((resolve) => {
        port1.onmessage = resolve;
        port2.postMessage(turn);
      });
  });
}

async function press(page: Page, button: Locator) {
  await button.tap();
  await pass(page, PRESS);
}

const toast = (page: Page) => page.getByRole('alert');
const dialog = (page: Page) => page.getByRole('dialog', { name: 'Delete the post?' });
const beside = (page: Page) => page.touchscreen.tap(195, 20);

test('a toast stays two seconds, and its way out three tenths more', async ({ page }) => {
  await show(page, 'overlays', 'NewToastAlert complete');
  await pass(page, 2000);
  await pass(page, 299);
  await expect(toast(page)).toBeVisible();
  await pass(page, 1);
  await expect(toast(page)).toBeHidden();
  await press(page, page.getByTestId('Dialog question').getByRole('button'));
  await expect(dialog(page)).toBeVisible();
});

test('a toast stands in the way of no touch', async ({ page }) => {
  await show(page, 'overlays', 'NewToastAlert complete');
  await pass(page, SETTLED);
  const under = await page.getByTestId('Dialog question').getByRole('button').boundingBox();
  await page.touchscreen.tap(under!.x + 10, under!.y + 10);
  await pass(page, PRESS);
  await expect(toast(page)).toBeVisible();
  await expect(dialog(page)).toBeVisible();
});

test('a toast leaves free what is needed next: the button of the page, or the tabs', async ({ page, signIn }) => {
  const isAbove = async (next: Locator) => {
    const [said, free] = [(await toast(page).boundingBox())!, (await next.boundingBox())!];
    expect(said.y + said.height).toBeLessThan(free.y);
  };
  await signIn('member');
  await page.goto('/?screen=CreateSpaceTypeCodeScreen');
  await page.getByPlaceholder('ABCDEF').fill('NOPE');
  await button(page, 'Next').tap();
  await expect(toast(page)).toHaveText('Invalid Code');
  await isAbove(page.getByPlaceholder('ABCDEF'));

  await page.goto('/');
  await page.getByRole('tab', { name: 'Inactive space' }).tap();
  await page.getByText(/Chemistry/).tap();
  await expect(toast(page)).toHaveText('This is an inactive space.');
  await isAbove(tabBar(page));
});

for (const part of ['Confirm', 'The post was saved.'])
  test(`a snack bar waits for a tap on "${part}"`, async ({ page }) => {
    await show(page, 'overlays', 'NewToastAlert snack bar');
    await pass(page, 60_000);
    const { x, y } = (await toast(page).getByText(part).boundingBox())!;
    await page.touchscreen.tap(x + 5, y + 5);
    await pass(page, 300);
    await expect(toast(page)).toBeHidden();
  });

test('the back button closes the newest first, and passes by a toast', async ({ page }) => {
  await show(page, 'overlays', 'ActionSheet under a dialog and a toast');
  const row = page.getByRole('button', { name: 'Pin to the top' });
  await pass(page, 500);
  await expect(toast(page)).toBeVisible();
  await expect(dialog(page)).toBeVisible();
  await page.keyboard.press('Escape');
  await pass(page, EXIT);
  await expect(dialog(page)).toBeHidden();
  await expect(row).toBeVisible();
  await page.keyboard.press('Escape');
  await pass(page, 200);
  await expect(row).toBeHidden();
});

const ways: [sample: string, way: string, act: (page: Page) => Promise<void>, closes: boolean][] = [
  ['question', 'a tap beside it', beside, true],
  ['question', 'its close button', (page) => press(page, page.getByRole('button', { name: 'Close' })), true],
  ['question', 'a button', (page) => press(page, page.getByRole('button', { name: 'Cancel' })), true],
  ['mandatory', 'a tap beside it', beside, false],
  ['mandatory', 'the back button', (page) => page.keyboard.press('Escape'), false],
  ['mandatory', 'a button', (page) => press(page, page.getByRole('button', { name: 'Cancel' })), false],
];
for (const [sample, way, act, closes] of ways)
  test(`${way} ${closes ? 'closes' : 'does not close'} a ${sample} dialog`, async ({ page }) => {
    await show(page, 'overlays', `Dialog ${sample}`);
    await pass(page, SETTLED);
    await act(page);
    await pass(page, EXIT);
    await expect(dialog(page)).toBeVisible({ visible: !closes });
  });

test('the second tap of a nervous finger leaves the dialog that the first has opened', async ({ page }) => {
  await show(page, 'overlays', 'Dialog question');
  await beside(page);
  await pass(page, SETTLED);
  await expect(dialog(page)).toBeVisible();
  await beside(page);
  await pass(page, EXIT);
  await expect(dialog(page)).toBeHidden();
});

test('a nervous finger deletes once', async ({ page }) => {
  await show(page, 'overlays', 'Dialog question');
  await pass(page, EXIT);
  const button = page.getByRole('button', { name: 'Delete' });
  await button.tap();
  await pass(page, 50);
  await button.tap();
  await pass(page, 500);
  await expect(dialog(page)).toBeHidden();
  await expect(page.getByText('Deleted')).toHaveCount(1);
});

test('a sheet higher than its part of the screen scrolls to its last row', async ({ page }) => {
  await show(page, 'overlays', 'ActionSheet too long');
  await pass(page, 1000);
  // The page under it stays in its place.
  expect(await page.evaluate(() => (scrollTo(0, 100), scrollY))).toBe(0);
  const last = page.getByRole('button', { name: 'Delete' }).last();
  await expect(last).not.toBeInViewport();
  await press(page, last);
  await pass(page, 200);
  await expect(last).toBeHidden();
});

/** Moves the sheet by its handle or by a row, down or up, and lets go. */
async function pull(page: Page, distance: number, name = 'Close') {
  const box = await page.getByRole('dialog').getByRole('button', { name }).boundingBox();
  const from = Math.round(box!.y + 16);
  await drag(page, [195, from], [195, from + distance]);
  await pass(page, 1000);
}

for (const [sample, snapPoint] of [
  ['short', 30],
  ['usual', 200],
] as const)
  test(`a sheet dragged down ${snapPoint} points closes`, async ({ page }) => {
    await show(page, 'overlays', `BottomSheetWrapperA ${sample}`);
    await pass(page, 1000);
    const sheet = page.getByRole('dialog');
    const row = sheet.getByRole('button', { name: '1.5x' });
    const atRest = await row.boundingBox();
    for (const distance of [-60, snapPoint - 1]) {
      await pull(page, distance);
      expect(await row.boundingBox()).toEqual(atRest);
    }
    await pull(page, snapPoint);
    await expect(sheet).toBeHidden();

    // Not by a tap: the browser may take the drag for a fling, which the next tap would only stop.
    await page.getByTestId(`BottomSheetWrapperA ${sample}`).getByRole('button').click();
    await pass(page, PRESS);
    await pass(page, 1000);
    expect(await row.boundingBox()).toEqual(atRest);
  });

test('a sheet in which a list scrolls is dragged by its upper end alone', async ({ page }) => {
  await show(page, 'overlays', 'BottomSheetWrapperA by its handle');
  await pass(page, 1000);
  const row = page.getByRole('dialog').getByRole('button', { name: '0.5x' });
  const atRest = await row.boundingBox();
  await pull(page, 200, '0.5x');
  expect(await row.boundingBox()).toEqual(atRest);
  await pull(page, 200);
  await expect(row).toBeHidden();
});

test('a hint that was dismissed does not come back', async ({ page }) => {
  await page.goto('/?gallery=hints');
  const hint = page.getByTestId('OnboardingTooltip pages');
  await hint.getByRole('button', { name: 'Next' }).tap();
  await hint.getByRole('button', { name: 'Next' }).tap();
  await hint.getByRole('button', { name: 'Got it' }).tap();
  await expect(hint).toBeEmpty();
  await page.reload();
  await expect(page.getByTestId('OnboardingTooltip one page')).not.toBeEmpty();
  await expect(hint).toBeEmpty();
});

test('the pictures of a comment open where they were tapped and can be saved', async ({
  page,
  world,
  platformCalls,
}) => {
  await page.goto('/?gallery=attachments');
  await page.getByRole('button', { name: 'Picture 4 of 9' }).tap();
  await expect(page.getByText('4/9')).toBeVisible();
  // Its neighbours, on both sides of the window, may have been loaded as well.
  const failures = page.getByText('Please try again later');
  const places = () => failures.evaluateAll((all) => all.map((one) => one.getBoundingClientRect().left / innerWidth));
  await expect.poll(async () => (await places()).some((place) => place > 0 && place < 1)).toBe(true);
  const save = page.getByRole('button', { name: 'Save picture' });
  await save.tap();
  await world.request('GET', /cdn\/gallery\/3.png$/);
  await expect(toast(page)).toBeHidden();

  await fetch(`${world.url}/uploads/gallery/3.png`, { method: 'PUT', headers: { 'content-type': 'png' }, body: 'png' });
  const download = page.waitForEvent('download');
  await save.tap();
  expect((await download).suggestedFilename()).toMatch(/^\d+\.png$/);
  await expect(toast(page)).toHaveText('Saved');

  await page.keyboard.press('Escape');
  await expect(toast(page)).toBeHidden();
  await page.keyboard.press('Escape');
  await expect(save).toBeHidden();
  expect((await platformCalls('orientation')).at(-1)).toMatchObject({ call: 'lock', args: ['portrait'] });
});
