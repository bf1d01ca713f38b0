import { button } from '../../fixtures';
import { postMenus } from '../../spaces';
import { road } from './road';
import { pull, space, text } from './steps';

const card = /Pictures from our lesson/;

road('read the community', async (walk, page) => {
  await walk.start({ as: 'member' });
  await text(page, space).waitFor();
  await walk.step(() => text(page, space).tap(), text(page, card));
  await walk.step(() => pull(page), text(page, card));
  await button(page, 'Filter').tap();
  await walk.step(() => button(page, 'Question').tap(), text(page, 'Solved Question'));
});

road('react to a post', async (walk, page) => {
  await walk.start({ as: 'member' });
  await text(page, space).tap();
  const clap = page.getByRole('switch', { name: /^Clap/ }).first();
  await clap.waitFor();
  await walk.step(() => clap.tap(), page.getByRole('switch', { name: /^Clap/, checked: true }).first());
});

road('write a post', async (walk, page) => {
  await walk.start({ as: 'member' });
  await text(page, space).tap();
  await button(page, 'Start sharing your thoughts!').tap();
  await page.getByRole('textbox', { name: 'Start sharing' }).fill('To all');
  await button(page, 'Add Tag').tap();
  await button(page, 'Projects').last().tap();
  await button(page, 'Done').tap();
  await page.getByRole('checkbox', { name: 'Anonymous' }).tap();
  await walk.step(() => button(page, 'Send').tap(), text(page, 'To all'));
});

road('delete a post', async (walk, page) => {
  await walk.start({ as: 'admin' });
  await button(page, 'Later').tap();
  await text(page, space).tap();
  await text(page, card).waitFor();
  const remove = async () => {
    await postMenus(page).first().tap();
    await button(page, 'Delete').tap();
    await page.getByRole('dialog', { name: 'Delete Post' }).getByRole('button', { name: 'Delete' }).tap();
  };
  await walk.step(remove, text(page, "Posts with comments can't be deleted."));
});

road('narrow the posts by a tag', async (walk, page) => {
  await walk.start({ as: 'member' });
  await text(page, space).tap();
  const projects = page.getByRole('checkbox', { name: 'Projects' });
  await walk.step(() => button(page, 'All Tags').first().tap(), projects);
  await walk.step(
    () => projects.tap(),
    page.getByRole('checkbox', { name: 'Projects', checked: true }),
    () => pull(page).then(() => projects.tap()),
  );
  await walk.step(() => button(page, 'Apply tags').tap(), button(page, 'Remove Projects'));
});

road('keep the tags', async (walk, page) => {
  await walk.start({ as: 'admin' });
  await button(page, 'Later').tap();
  await text(page, space).tap();
  await button(page, 'All Tags').first().tap();
  await button(page, 'Add Tag').tap();
  await page.getByRole('textbox').fill('Ideas');
  await walk.step(() => button(page, 'Done').tap(), page.getByRole('checkbox', { name: 'Ideas' }));
  const ask = async () => {
    await button(page, 'More, Ideas').tap();
    await button(page, 'Delete').tap();
  };
  const agree = () => page.getByRole('dialog', { name: 'Delete Tag?' }).getByRole('button', { name: 'Delete' }).tap();
  await walk.step(ask, page.getByRole('dialog', { name: 'Delete Tag?' }));
  await walk.step(agree, page.locator('#root:not(:has-text("Ideas"))'), async () => {
    await ask();
    await agree();
  });
});
