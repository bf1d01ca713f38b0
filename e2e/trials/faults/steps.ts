import type { Page } from '@playwright/test';

import { drag } from '../../touch';

/** A space of the demo member, in the first organisation. */
export const space = 'Web Programming Studio';

export const text = (page: Page, words: string | RegExp) => page.getByText(words).first();

export const pull = (page: Page) => drag(page, [200, 300], [200, 600]);

export async function fill(page: Page, fields: Record<string, string>) {
  for (const [label, value] of Object.entries(fields))
    await page.getByLabel(label, { exact: true }).filter({ visible: true }).fill(value);
}
