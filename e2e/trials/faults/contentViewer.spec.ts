import type { Page } from '@playwright/test';

import { button } from '../../fixtures';
import { road } from './road';
import { space, text } from './steps';
import type { Walk } from './Walk';

async function openNote(walk: Walk, page: Page) {
  await walk.start({ as: 'member' });
  await text(page, space).tap();
  await page.getByRole('tab', { name: 'Content' }).tap();
  await text(page, 'Semantic HTML').waitFor();
}

road('read a content', async (walk, page) => {
  await openNote(walk, page);
  await walk.step(() => text(page, 'Semantic HTML').tap(), button(page, 'Share your thoughts'));
});

road('comment on a content', async (walk, page) => {
  await openNote(walk, page);
  await text(page, 'Semantic HTML').tap();
  await button(page, 'Share your thoughts').tap();
  await page.getByRole('textbox', { name: 'Share your thoughts' }).fill('I see');
  await walk.step(() => button(page, 'Send').tap(), text(page, 'I see'));
});
