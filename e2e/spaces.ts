import type { Page } from '@playwright/test';

import { button, expect, type Person } from './fixtures';

export const [physics, web] = ['Physics I: Motion and Energy', 'Web Programming Studio'];

/** What a press says that has come to nothing. */
export const failure = 'Oops! Something went wrong';

/** The way of a demo person into a space; they are signed in by then. */
export async function openSpace(page: Page, person: Person, space = web) {
  await page.goto('/');
  // An invitation waits for them.
  if (person === 'admin') await button(page, 'Later').tap();
  await page.getByText(space).tap();
}

/** The settings of a space, as a person of the demo school finds them. */
export async function openSettings(
  page: Page,
  signIn: (person: Person) => Promise<void>,
  person: Person,
  space = physics,
) {
  await signIn(person);
  await openSpace(page, person, space);
  await page.getByRole('tab', { name: 'Settings' }).tap();
}

/** Opens what a row of a menu leads to. */
export const open = (page: Page, row: string) => page.getByText(row, { exact: true }).last().tap();

/** Presses a button of the open dialog, and waits until that has gone. */
export async function answer(page: Page, name: string) {
  // A menu that has led here may still be on its way out.
  const pressed = page.getByRole('dialog').getByRole('button', { name, exact: true }).last();
  await pressed.tap();
  await expect(pressed).toBeHidden();
}
