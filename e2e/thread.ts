import type { Page } from '@playwright/test';

import { arrive, button, expect } from './fixtures';
import { web } from './spaces';
import { hold, settle } from './touch';

/** Follows a link to a post of the physics space. */
export async function followToPost(page: Page, index: number) {
  await page.clock.install();
  await page.goto('/');
  await page.getByText(web).waitFor();
  await arrive(page, 'link', `https://quorvel.example/course/1/community/${index}`);
}

/** Lets a thread ask for news. */
export const waitForNews = (page: Page) => page.clock.runFor(3000);

export const composer = (page: Page) => page.getByRole('textbox', { name: "What's on your mind?" });

/** Writes something, and waits until it stands in the thread. */
export async function say(page: Page, text: string) {
  await composer(page).fill(text);
  await button(page, 'Send').tap();
  await expect(page.getByText(text, { exact: true })).toBeInViewport();
}

/** Chooses from the menu of a comment. */
export async function choose(page: Page, comment: string, action: string, place = 0) {
  await hold(page, page.getByText(comment, { exact: true }).nth(place));
  const menu = page.getByRole('dialog').filter({ hasText: 'Reply' });
  await settle(menu.getByText(action, { exact: true }));
  await menu.getByText(action, { exact: true }).tap();
  await expect(menu).toBeHidden();
}
