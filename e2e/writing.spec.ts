import type { Page } from '@playwright/test';

import { arrive, button, expect, test, type Person } from './fixtures';
import { failure, web } from './spaces';
import { composer } from './thread';

/** Wherever people write into a thread, by its link and the request that sends it. */
const threads = [
  { place: 'under a post', person: 'member', link: 'course/1/community/96', path: '/chats' },
  { place: 'in a feedback room', person: 'member', link: 'course/1/community/87', path: '/feedbacks/*/chats' },
  { place: 'beside a content', person: 'member', link: 'content/1/note/10000', path: '/v1/lectures/*/chats' },
] as const satisfies { place: string; person: Person; link: string; path: string }[];

const field = (page: Page) => composer(page).or(page.getByRole('textbox', { name: 'Share your thoughts' }));
/** Beside a content the field opens with a touch; what waits there shows already. */
async function openField(page: Page, said = 'Share your thoughts') {
  const prompt = page.getByRole('button', { name: said });
  await field(page).or(prompt).first().waitFor();
  if (await prompt.isVisible()) await prompt.tap();
}
const follow = (page: Page, link: string) => arrive(page, 'link', `https://quorvel.example/${link}`);

for (const { place, person, link, path } of threads) {
  test(`what somebody has written ${place} waits there when it is refused behind their back`, async ({
    page,
    signIn,
    world,
  }) => {
    await signIn(person);
    await page.goto('/');
    await page.getByText(web).waitFor();
    await follow(page, link);
    await openField(page);
    await field(page).fill('It matters');
    const release = await world.fault({ method: 'POST', path, hold: true, status: 500 });
    await button(page, 'Send').tap();
    await expect(button(page, 'Send')).toBeHidden();
    await field(page).pressSequentially(' to me');
    await page.goBack();
    await expect(field(page)).toBeHidden();
    await release();
    await expect(page.getByRole('alert')).toContainText(failure);
    await follow(page, link);
    await openField(page, 'It matters to me');
    await expect(field(page)).toHaveValue('It matters to me');
    await button(page, 'Send').tap();
    await expect(page.getByText('It matters to me', { exact: true }).last()).toBeVisible();
  });

  if (place !== 'in a feedback room')
    test(`whoever hides their name after a lost answer ${place} stands there once, without it`, async ({
      page,
      signIn,
      world,
    }) => {
      await signIn(person);
      await page.goto('/');
      await page.getByText(web).waitFor();
      await follow(page, link);
      await openField(page);
      await field(page).fill('Guess who');
      // It arrives, but not the word of it; then the line is dead.
      await page.route(/\/chats$/, async (route) => {
        await route.fetch();
        await route.abort();
      });
      const mend = await world.fault({ method: 'GET', path: '**/chats', drop: true });
      await button(page, 'Send').tap();
      await expect(page.getByRole('alert')).toContainText(failure);
      await page.unroute(/\/chats$/);
      await mend();
      await page
        .getByRole('checkbox', { name: 'Anonymous' })
        .or(button(page, 'Switch between your name and a nickname'))
        .tap();
      await button(page, 'Send').tap();
      await expect(page.getByText('Guess who', { exact: true })).toHaveCount(1);
      await expect(page.getByText('김민준')).toHaveCount(0);
    });
}
