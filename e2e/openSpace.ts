import type { Page } from '@playwright/test';

import { button, type Person } from './fixtures';

/** The way of a demo person into their studio; they are signed in by then. */
export async function openSpace(page: Page, person: Person) {
  await page.goto('/');
  // An invitation waits for them.
  if (person === 'admin') await button(page, 'Later').tap();
  await page.getByText('Web Programming Studio').tap();
}
