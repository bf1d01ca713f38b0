import type { Page } from '@playwright/test';

import { button, expect, test, type Person } from './fixtures';

/** The settings of a space, as a person of the demo school finds them. */
async function openSettings(page: Page, signIn: (person: Person) => Promise<void>, person: Person, space: string) {
  await signIn(person);
  await page.goto('/');
  if (person === 'admin') await button(page, 'Later').tap();
  await page.getByText(space).tap();
  await page.getByRole('tab', { name: 'Settings' }).tap();
}

/** Presses a button of the open dialog. */
const answer = (page: Page, name: string) => page.getByRole('dialog').getByRole('button', { name, exact: true }).tap();

const [physics, web] = ['Physics I: Motion and Energy', 'Web Programming Studio'];

test('a participant leaves a space, also when the list can not be loaded afterwards', async ({
  page,
  signIn,
  world,
}) => {
  await openSettings(page, signIn, 'member', physics);
  await expect(page.getByText('Members', { exact: true })).toBeVisible();
  await expect(page.getByText('Roles')).toBeHidden();
  await expect(page.getByText('Delete Space')).toBeHidden();

  await button(page, 'Leave').tap();
  const dialog = page.getByRole('dialog', { name: 'Leave Space' });
  await expect(dialog).toContainText('All video view progress will be deleted.');
  const endFault = await world.fault({ path: '/courses/*/leave', status: 500 });
  await answer(page, 'Leave');
  await expect(page.getByText('Oops! Something went wrong')).toBeVisible();
  await endFault();

  await world.fault({ path: '/v4/institutes/**', drop: true });
  await button(page, 'Leave').tap();
  await answer(page, 'Leave');
  await expect(page.getByText(web)).toBeVisible();
  await expect(page.getByText(physics)).toBeHidden();
});

test('the last owner can not leave, but delete the space', async ({ page, signIn, world }) => {
  await openSettings(page, signIn, 'admin', physics);
  await button(page, 'Leave').tap();
  await answer(page, 'Leave');
  await expect(page.getByText('At least one Owner needed.')).toBeVisible();

  await button(page, 'Delete').tap();
  await answer(page, 'Delete');
  await expect(page.getByText('Space deleted.')).toBeVisible();
  await expect(page.getByText(web)).toBeVisible();
  await expect(page.getByText(physics)).toBeHidden();
  await world.request('DELETE', /^\/courses\/1$/);
});
