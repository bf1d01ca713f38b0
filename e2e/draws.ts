import type { Page } from '@playwright/test';

import { countDraws } from '../scripts/bench/draws.mjs';

/** Tells from the start of the page how many times components were drawn that are given this property. */
export async function watchDraws(page: Page, property: string) {
  await page.addInitScript(countDraws, [property]);
  return () =>
    page.evaluate((name) => (globalThis as unknown as { draws: Record<string, number> }).draws[name]!, property);
}
