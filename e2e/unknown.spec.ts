import type { Page } from '@playwright/test';

import { arrive, button, expect, test, type World } from './fixtures';
import { photo } from './photo';
import { failure, openHome, type SignIn } from './spaces';
import { composer } from './thread';

/** Where people choose under what name they write. */
const threads = [
  { place: 'under a post', link: 'course/1/community/96', path: '/chats' },
  { place: 'beside a content', link: 'content/1/note/10000', path: '/v1/lectures/*/chats' },
] as const;

const field = (page: Page) => composer(page).or(page.getByRole('textbox', { name: 'Share your thoughts' }));
const hide = (page: Page) =>
  page
    .getByRole('checkbox', { name: 'Anonymous' })
    .or(page.getByRole('button', { name: /^Switch between your name and a nickname, / }));

/** A press acts a moment after its touch. */
async function switchName(page: Page) {
  await hide(page).tap();
  await page.waitForTimeout(200);
}

/** Whoever has followed the link writes there, and nobody is to know them. */
async function writeUnknown(page: Page, signIn: SignIn, link: string) {
  await openHome(page, signIn);
  await arrive(page, 'link', `https://quorvel.example/${link}`);
  const prompt = page.getByRole('button', { name: 'Share your thoughts' });
  await field(page).or(prompt).first().waitFor();
  if (await prompt.isVisible()) await prompt.tap();
  await switchName(page);
}

/** The names under which comments have gone out. */
const names = async (world: World) =>
  (await world.requests('POST', /\/chats$/)).map(({ body }) => typeof (body as { nicknameId?: unknown }).nicknameId);

for (const { place, link, path } of threads) {
  test(`what was refused ${place} stays unknown, though its writer has taken their own name since`, async ({
    page,
    signIn,
    world,
  }) => {
    await writeUnknown(page, signIn, link);
    await field(page).fill('Guess who');
    const release = await world.fault({ method: 'POST', path, hold: true, status: 500 });
    await button(page, 'Send').tap();
    await expect(button(page, 'Send')).toBeHidden();
    await switchName(page);
    await field(page).fill('Thank you');
    await release();
    await expect(page.getByRole('alert')).toContainText(failure);
    await expect(field(page)).toHaveValue('Guess who\nThank you');
    await button(page, 'Send').tap();
    await expect.poll(() => names(world)).toEqual(['number', 'number']);
  });

  test(`a photo that is not ready yet ${place} goes out under the name that stood there`, async ({
    page,
    signIn,
    world,
  }) => {
    await writeUnknown(page, signIn, link);
    const ready = await page.evaluateHandle(() => {
      const read = createImageBitmap;
      let letGo = () => {};
      const isReady = new Promise<void>((resolve) => (letGo = resolve));
      globalThis.createImageBitmap = async (file: ImageBitmapSource) => {
        await isReady;
        return read(file);
      };
      return { letGo };
    });
    const isUnderPost = path === '/chats';
    if (isUnderPost) {
      await field(page).fill('Guess who');
      await button(page, 'Attach').tap();
    }
    const chooser = page.waitForEvent('filechooser');
    await button(page, isUnderPost ? 'Image' : 'Add photos').tap();
    await (await chooser).setFiles([photo('lake.bmp', 4)]);
    if (isUnderPost) {
      await button(page, 'Send').tap();
      await expect(button(page, 'Send')).toBeHidden();
    }
    await switchName(page);
    await ready.evaluate(({ letGo }) => letGo());
    await expect.poll(() => names(world)).toEqual(['number']);
  });
}

test('a comment that was cleared and left on its way waits there when it is refused', async ({
  page,
  signIn,
  world,
}) => {
  const [{ link, path }] = threads;
  await writeUnknown(page, signIn, link);
  await field(page).fill('Guess who');
  const release = await world.fault({ method: 'POST', path, hold: true, status: 500 });
  await button(page, 'Send').tap();
  await expect(button(page, 'Send')).toBeHidden();
  await field(page).fill('');
  await page.goBack();
  await expect(field(page)).toBeHidden();
  await release();
  await expect(page.getByRole('alert')).toContainText(failure);
  await arrive(page, 'link', `https://quorvel.example/${link}`);
  await expect(field(page)).toHaveValue('Guess who');
  await expect(hide(page)).toBeChecked();
});

test('whoever only hears the button beside the field for a content knows under what name they write', async ({
  page,
  signIn,
}) => {
  const [, { link }] = threads;
  await writeUnknown(page, signIn, link);
  await expect(hide(page)).toHaveAccessibleName(/nickname, \w+ \w+$/);
  await switchName(page);
  await expect(hide(page)).toHaveAccessibleName(/nickname, 김민준$/);
});
