import type { Page } from '@playwright/test';

import { button } from '../../fixtures';
import { road } from './road';
import { pull, space, text } from './steps';
import type { Walk } from './Walk';

const openTab = async (page: Page) => {
  await text(page, space).tap();
  await page.getByRole('tab', { name: 'Content' }).tap();
};

async function openCoursework(walk: Walk, page: Page) {
  await walk.start({ as: 'member' });
  await openTab(page);
  await text(page, 'Flexbox').waitFor();
}

road('open the coursework of a space', async (walk, page) => {
  await walk.start({ as: 'member' });
  await text(page, space).waitFor();
  await walk.step(
    () => openTab(page),
    text(page, 'Flexbox'),
    () => pull(page),
  );
});

road('add a section', async (walk, page) => {
  await openCoursework(walk, page);
  const add = async () => {
    await button(page, 'Add section').tap();
    await page.getByRole('textbox', { name: 'Section' }).fill('Accessibility');
    await button(page, 'Done').tap();
  };
  await walk.step(() => button(page, 'Section').first().tap(), button(page, 'HTML & CSS').last());
  await walk.step(add, button(page, 'Accessibility'), () => button(page, 'Done').tap());
});

road('move a content down', async (walk, page) => {
  await openCoursework(walk, page);
  const move = async () => {
    await button(page, 'More, Semantic HTML').first().tap();
    await button(page, 'Move content down').tap();
  };
  const moved = text(page, 'The order of sections and content has been updated.');
  await walk.step(move, moved, () => pull(page).then(move));
});

road('write a link, and edit it', async (walk, page) => {
  await openCoursework(walk, page);
  await button(page, 'Content').tap();
  await text(page, 'You can easily upload your link.').tap();
  await page.getByPlaceholder('Enter title here').fill('Today');
  await page.getByPlaceholder('Paste a link here').fill('https://example.com/today');
  await walk.step(() => button(page, 'Create').tap(), text(page, 'New content has been added.'));
  const showLinks = async () => {
    await button(page, 'Filter').tap();
    await button(page, 'Link').tap();
  };
  // A pull shows all kinds again.
  await walk.step(showLinks, button(page, 'More, Today'), () => pull(page).then(showLinks));
  const edit = async () => {
    await button(page, 'More, Today').tap();
    await button(page, 'Edit').tap();
  };
  await walk.step(edit, page.getByRole('button', { name: 'Save', disabled: false }), async () => {
    // It opens without the link when that is missing, and not at all when nothing comes.
    if (await button(page, 'Save').isVisible()) await page.goBack();
    await edit();
  });
  await walk.step(() => button(page, 'Save').tap(), text(page, 'Content has been saved.'));
});
