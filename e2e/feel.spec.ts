import type { Locator, Page } from '@playwright/test';

import { expect, test } from './fixtures';
import { failure } from './spaces';

/** A sample of the gallery by its name. */
const open = async (page: Page, group: string) => page.goto(`/?gallery=${group}`);

/** Writes as a Korean keyboard does: a syllable grows letter by letter, and stands once the next one begins. */
async function compose(page: Page, ...syllables: string[][]) {
  const keyboard = await page.context().newCDPSession(page);
  for (const steps of syllables) {
    for (const text of steps)
      await keyboard.send('Input.imeSetComposition', {
        text,
        selectionStart: text.length,
        selectionEnd: text.length,
      });
    await keyboard.send('Input.insertText', { text: steps.at(-1) ?? '' });
  }
}

const frameColor = (sample: Locator) =>
  sample.locator('> * > *').evaluate((frame) => getComputedStyle(frame).borderColor);

const presses: [button: string, taps: number[], counts: [at: number, count: number][]][] = [
  [
    'current',
    [0],
    [
      [149, 0],
      [150, 1],
    ],
  ],
  [
    'current',
    [0, 100],
    [
      [249, 1],
      [250, 2],
    ],
  ],
  [
    'light',
    [0, 100],
    [
      [150, 1],
      [600, 1],
    ],
  ],
  [
    'light',
    [0, 210],
    [
      [150, 1],
      [360, 2],
    ],
  ],
  [
    'light text',
    [0, 210, 420],
    [
      [860, 0],
      [880, 1],
      [2000, 1],
    ],
  ],
];
for (const [button, taps, counts] of presses)
  test(`${taps.length} taps on the ${button} button, at ${taps.join(', ')} ms`, async ({ page }) => {
    await page.clock.install();
    await open(page, 'buttons');
    const sample = page.getByTestId(`Presses ${button}`);
    await expect(sample).toBeVisible();
    await page.clock.pauseAt(Date.now() + 3_600_000);
    let now = 0;
    const times = [...taps.map((at) => ({ at, count: undefined })), ...counts.map(([at, count]) => ({ at, count }))];
    for (const { at, count } of times.toSorted((one, other) => one.at - other.at)) {
      await page.clock.runFor(at - now);
      now = at;
      if (count === undefined) await sample.getByRole('button').click();
      else await expect(sample).toContainText(String(count));
    }
  });

for (const look of ['TextInputA', 'Light TextInputA'])
  test(`${look} takes Korean syllables up to its limit and none beyond`, async ({ page }) => {
    await open(page, 'fields');
    const sample = page.getByTestId(`${look} short`);
    const field = sample.getByRole('textbox');
    await field.tap();
    await compose(page, ['ㅎ', '하', '한'], ['ㄱ', '그', '글'], ['ㅇ', '이'], ['ㄷ', '다'], ['ㅂ', '바', '반']);
    await expect(field).toHaveValue('한글이다반');
    await expect(sample).toContainText('5/5');

    await compose(page, ['ㄱ', '가']);
    await expect(field).toHaveValue('한글이다반');
    await page.keyboard.press('Backspace');
    await expect(field).toHaveValue('한글이다');
    await expect(sample).toContainText('4/5');
  });

test('a text that came too long can be shortened letter by letter, and not lengthened', async ({ page }) => {
  await open(page, 'fields');
  const field = page.getByTestId('TextInputA too long').getByRole('textbox');
  await field.press('End');
  await page.keyboard.press('Backspace');
  await expect(field).toHaveValue('012345');
  await page.keyboard.press('6');
  await expect(field).toHaveValue('012345');
});

test('a field shows what is wrong until it is mended', async ({ page }) => {
  await open(page, 'fields');
  const sample = page.getByTestId('TextInputA short');
  const field = sample.getByRole('textbox');
  const red = 'rgb(255, 68, 56)';
  await field.fill('four');
  expect(await frameColor(sample)).not.toBe(red);
  await field.pressSequentially('56');
  await expect(field).toHaveValue('four5');
  await expect.poll(() => frameColor(sample)).toBe(red);
  await page.keyboard.press('Backspace');
  await expect.poll(() => frameColor(sample)).not.toBe(red);

  await sample.getByRole('button', { name: 'Clear text' }).tap();
  await expect(field).toHaveValue('');
  await expect(field).toBeFocused();
  await expect.poll(() => frameColor(sample)).toBe(red);
});

test('a password is shown on request', async ({ page }) => {
  await open(page, 'fields');
  const sample = page.getByTestId('Light TextInputA password');
  const field = sample.locator('input');
  await expect(field).toHaveAttribute('type', 'password');
  await sample.getByRole('button', { name: 'Show password' }).tap();
  await expect(field).not.toHaveAttribute('type', 'password');
  await expect(field).toHaveValue('0123456789');
});

test('what belongs to a title unfolds once the title is written', async ({ page }) => {
  await open(page, 'fields');
  const sample = page.getByTestId('TextInputE empty');
  const height = async () => (await sample.boundingBox())?.height ?? 0;
  const before = await height();
  await sample.getByRole('textbox').fill('My lesson');
  expect(await height()).toBe(before);
  await sample.getByRole('textbox').blur();
  await expect.poll(height).toBeGreaterThan(before + 20);
  await sample.getByRole('textbox').focus();
  await expect.poll(height).toBe(before);
});

test('the second wheel follows the first, and only Done chooses', async ({ page }) => {
  await open(page, 'fields');
  const field = page.getByTestId('TextInputD two wheels').getByRole('button');
  const sheet = page.getByRole('dialog');
  await field.tap();
  await sheet.getByRole('radio', { name: 'Participant' }).tap();
  await sheet.getByRole('radio', { name: 'Parent' }).tap();
  await expect(sheet.getByRole('radio', { name: 'Parent' })).toBeChecked();
  await sheet.getByRole('radio', { name: 'Admin' }).tap();
  await expect(sheet.getByRole('radio', { name: 'Teacher' })).toBeChecked();
  await sheet.getByRole('button', { name: 'Done' }).tap();
  await expect(sheet).toBeHidden();
  await expect(field).toHaveText('Admin, Teacher');
});

test('a tap beside the wheel leaves the old choice', async ({ page }) => {
  await open(page, 'fields');
  const field = page.getByTestId('TextInputD one wheel').getByRole('button');
  const sheet = page.getByRole('dialog');
  await field.tap();
  await sheet.getByRole('radio', { name: '40' }).tap();
  await expect(sheet.getByRole('radio', { name: '40' })).toBeChecked();
  await page.touchscreen.tap(200, 100);
  await expect(sheet).toBeHidden();
  await expect(field).toHaveText('20');
  await field.tap();
  await expect(sheet.getByRole('radio', { name: '20' })).toBeChecked();
});

test('who is done before the wheel stands still gets the row that they tapped', async ({ page }) => {
  await open(page, 'fields');
  const field = page.getByTestId('TextInputD one wheel').getByRole('button');
  const sheet = page.getByRole('dialog');
  await field.tap();
  await sheet.getByRole('radio', { name: '50' }).dispatchEvent('click');
  await sheet.getByRole('button', { name: 'Done' }).dispatchEvent('click');
  await expect(sheet).toBeHidden();
  await expect(field).toHaveText('50');
});

test('the selectors of a form show and open its sections', async ({ page }) => {
  await open(page, 'forms');
  const selector = (name: string) => page.getByRole('tab', { name });
  await expect(selector('Topic')).toHaveAttribute('aria-selected', 'true');
  await selector('Link').tap();
  await expect(selector('Link')).toHaveAttribute('aria-selected', 'true');
  const title = page.getByText('Link', { exact: true }).last();
  const bar = await selector('Link').boundingBox();
  await expect.poll(async () => (await title.boundingBox())?.y).toBeLessThan((bar?.y ?? 0) + 100);
});

test('a link shows its page as soon as it is an address', async ({ page, world }) => {
  await open(page, 'attachments');
  const sample = page.getByTestId('ThumbnailFromUrl writing');
  const card = sample.getByRole('link');
  await sample.getByRole('textbox').fill('https://example.org/?a=1&b=2');
  await expect(card).toContainText('A page of example.org');
  const { url } = await world.request('GET', /og-data.*example\.org/);
  expect(new URL(url, world.url).searchParams.get('url')).toBe('https://example.org/?a=1&b=2');
  await sample.getByRole('textbox').fill('https:/');
  await expect(card).toBeHidden();
});

test('a document is fetched and opened, and a failure is told', async ({ page, world, platformCalls }) => {
  await open(page, 'attachments');
  const document = page.getByRole('button', { name: /^plan.pdf/ });
  const endFault = await world.fault({ path: '/cdn/**', status: 500 });
  await document.tap();
  await expect(page.getByText(failure)).toBeVisible();
  await endFault();
  await document.tap();
  await expect.poll(() => platformCalls('files')).toHaveLength(1);
});
