import type { Page } from '@playwright/test';

import { button, expect, type Person } from './fixtures';
import { settle } from './touch';

/** The demo's administrator owns and teaches physics; in the web studio everybody may write coursework. */
export const [physics, web] = ['Physics I: Motion and Energy', 'Web Programming Studio'];

/** What a press says that has come to nothing. */
export const failure = 'Oops! Something went wrong';

export type SignIn = (person: Person) => Promise<void>;

/** The home of a member, with their spaces. */
export async function openHome(page: Page, signIn: SignIn) {
  await signIn('member');
  await page.goto('/');
  await expect(page.getByText(web)).toBeVisible();
}

/** The way of a demo person into a space; they are signed in by then. */
export async function openSpace(page: Page, person: Person, space = web) {
  await page.goto('/');
  // An invitation waits for them.
  if (person === 'admin') await button(page, 'Later').tap();
  await page.getByText(space).tap();
}

/** A tab of a space, as a person of the demo school finds it. */
const openTab = (tab: string) => async (page: Page, signIn: SignIn, person: Person, space: string) => {
  await signIn(person);
  await openSpace(page, person, space);
  await page.getByRole('tab', { name: tab }).tap();
};
export const openCoursework = openTab('Content');
export const openSurveys = openTab('Survey');
export const openSettings = openTab('Settings');

/** Opens what a row of a menu leads to. */
export const open = (page: Page, row: string) => page.getByText(row, { exact: true }).last().tap();

/** The menus of the posts in a list. */
export const postMenus = (page: Page) => page.getByRole('button', { name: /^More, No\.\d/ });

/** Presses a button of the open dialog, and waits until that has gone. */
export async function answer(page: Page, name: string) {
  // The menu that has led here may have a button of the same name, and is still on its way out.
  await expect(page.getByRole('dialog', { name: 'More', exact: true })).toBeHidden();
  const pressed = page.getByRole('dialog').getByRole('button', { name, exact: true }).last();
  await settle(pressed);
  await pressed.tap();
  await expect(pressed).toBeHidden();
}
