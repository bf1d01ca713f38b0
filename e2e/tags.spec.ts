import type { Page } from '@playwright/test';

import { plainPost } from '../service/demo/plainPost';
import { askAs, button, expect, test } from './fixtures';
import { answer, failure, openSpace, postMenus } from './spaces';
import { drag, tapBoth } from './touch';

async function openTags(page: Page) {
  // The links of the space push down what stands below them.
  await button(page, 'Studio handbook').waitFor();
  await button(page, 'All Tags').first().tap();
}
const rows = (page: Page) => page.getByRole('checkbox');

test('a member narrows the posts by several tags, and finds all of them after a look at something else', async ({
  page,
  signIn,
  world,
}) => {
  await signIn('member');
  await openSpace(page, 'member');
  await openTags(page);
  await rows(page)
    .filter({ has: page.locator('svg') })
    .first()
    .waitFor();
  await page.getByRole('checkbox', { name: 'Projects' }).tap();
  await page.getByRole('checkbox', { name: 'Help' }).tap();
  await expect(button(page, 'Reorder')).toHaveCount(0);
  await button(page, 'Apply tags').tap();
  await expect(button(page, 'Remove Projects')).toBeVisible();
  await expect(button(page, 'Remove Help')).toBeVisible();
  expect((await world.requests('GET', /\/posts\?filter=all/)).at(-1)?.url).toMatch(/tagIds=\d+%2C\d+$/);

  await openTags(page);
  await expect(page.getByRole('checkbox', { name: 'Projects' })).toBeChecked();
  await button(page, 'Close').tap();
  await expect(button(page, 'Remove Projects')).toBeHidden();
});

test('an administrator adds, renames and moves tags', async ({ page, signIn, world }) => {
  await signIn('admin');
  await openSpace(page, 'admin');
  await openTags(page);
  await button(page, 'Add Tag').tap();
  await page.getByRole('textbox').fill('Projects');
  await button(page, 'Done').tap();
  await expect(page.getByText('Tag already exists.')).toBeVisible();
  await page.getByRole('textbox').fill('Ideas');
  await button(page, 'Done').tap();
  await expect(rows(page).last()).toHaveAccessibleName('Ideas');

  await button(page, 'More, Ideas').tap();
  await button(page, 'Edit').tap();
  await page.getByRole('textbox').fill('Plans');
  await page.getByRole('textbox').press('Enter');
  await expect(rows(page).last()).toHaveAccessibleName('Plans');

  // The name of a new tag waits while another one is put right.
  await button(page, 'Add Tag').tap();
  await page.getByRole('textbox').fill('News');
  await button(page, 'More, Help').tap();
  await button(page, 'Edit').tap();
  await page.getByRole('textbox').first().fill('Support');
  await button(page, 'Done').tap();
  await expect(rows(page).last()).toHaveAccessibleName('News');
  await expect(page.getByRole('checkbox', { name: 'Support' })).toBeVisible();

  await button(page, 'Reorder').tap();
  await expect(page.getByRole('heading', { name: 'Reorder' })).toBeVisible();
  const place = async (name: string) => {
    const box = (await page.getByText(name, { exact: true }).last().boundingBox())!;
    return [box.x + 20, box.y + box.height / 2] as const;
  };
  // On a busy machine the first touch may come before the rows can be moved.
  await expect(async () => {
    await drag(page, await place('Plans'), await place('Tasks'), { hold: 300 });
    expect((await place('Plans'))[1]).toBeLessThan((await place('Tasks'))[1]);
  }).toPass();
  await button(page, 'Done').tap();
  await expect(page.getByText('Tag order has been updated.')).toBeVisible();
  await expect(rows(page).first()).toHaveAccessibleName('Plans');
  expect((await world.request('POST', /\/transition$/)).body).toEqual({ index: 0 });
});

test('the second tap of a nervous finger does not end what the first has begun', async ({ page, signIn }) => {
  await signIn('admin');
  await openSpace(page, 'admin');
  await openTags(page);
  // Waits until it stands still.
  await button(page, 'Reorder').tap({ trial: true });
  const { x, y } = (await button(page, 'Reorder').boundingBox())!;
  await page.clock.install();
  await page.clock.pauseAt(Date.now() + 1000);
  await page.touchscreen.tap(x + 20, y + 20);
  await page.clock.runFor(200);
  // By then the way to end it stands there.
  await expect(button(page, 'Done')).toBeVisible();
  await page.touchscreen.tap(x + 20, y + 20);
  await page.clock.runFor(1000);
  await expect(button(page, 'Done')).toBeVisible();
});

test('a tag that is added on a slow line stays when an older answer arrives', async ({ page, signIn, world }) => {
  await signIn('admin');
  await openSpace(page, 'admin');
  await world.request('GET', /^\/spaces\/2$/);
  const arrive = await world.fault({ method: 'GET', path: '/spaces/2', hold: true });
  await openTags(page);
  await button(page, 'Add Tag').tap();
  await page.getByRole('textbox').fill('Ideas');
  await button(page, 'Done').tap();
  await expect(rows(page).last()).toHaveAccessibleName('Ideas');
  const answer = page.waitForResponse(/\/spaces\/2$/);
  await arrive();
  await (await answer).finished();
  await expect(button(page, 'Add Tag')).toBeVisible();
  await expect(rows(page).last()).toHaveAccessibleName('Ideas');
});

test('a new name that is begun while another one is on its way stays', async ({ page, signIn, world }) => {
  await signIn('admin');
  await openSpace(page, 'admin');
  await openTags(page);
  const rename = async (tag: string, name: string) => {
    await button(page, `More, ${tag}`).tap();
    await button(page, 'Edit').tap();
    await page.getByRole('textbox').fill(name);
  };
  const arrive = await world.fault({ method: 'PATCH', path: '/categories/*', hold: true });
  await rename('Help', 'Support');
  await button(page, 'Done').tap();
  await world.request('PATCH', /\/categories\//);
  await rename('Tasks', 'To do');
  await arrive();
  await expect(page.getByRole('checkbox', { name: 'Support' })).toBeVisible();
  await button(page, 'Done').tap();
  await expect(page.getByRole('checkbox', { name: 'To do' })).toBeVisible();
});

test('a name that is refused when its writer has left waits in its field', async ({ page, signIn, world }) => {
  await signIn('admin');
  await openSpace(page, 'admin');
  const field = page.getByRole('textbox');
  const write = async (name: string) => {
    await field.fill(name);
    const refuse = await world.fault({ path: '/categories/**', hold: true, status: 500 });
    await button(page, 'Done').tap();
    await expect(button(page, 'Done')).toBeDisabled();
    await page.goBack();
    await refuse();
    await expect(page.getByRole('alert')).toContainText(failure);
    await openTags(page);
    await expect(field).toHaveValue(name);
  };
  await openTags(page);
  await button(page, 'Add Tag').tap();
  await write('Ideas');
  await button(page, 'Cancel').tap();
  await button(page, 'More, Help').tap();
  await button(page, 'Edit').tap();
  await write('Support');
});

test('a tag that somebody else deletes while it gets a new name asks for none any more', async ({
  page,
  signIn,
  world,
}) => {
  const translations = [{ name: 'Ideas', language: 'ko' }];
  const { id } = await askAs<{ id: number }>(world, 'admin', 'POST', '/categories/', { courseId: 2, translations });
  await signIn('admin');
  await openSpace(page, 'admin');
  await openTags(page);
  await button(page, 'More, Ideas').tap();
  await button(page, 'Edit').tap();
  await page.getByRole('textbox').fill('Plans');
  await askAs(world, 'admin', 'DELETE', `/categories/${id}`);
  await button(page, 'Done').tap();
  await expect(page.getByText(failure)).toBeVisible();
  await expect(button(page, 'Apply tags')).toBeVisible();
});

test('posts keep a tag when theirs is deleted, and nobody is offered the old one', async ({ page, signIn }) => {
  await signIn('admin');
  await openSpace(page, 'admin');
  await openTags(page);
  await button(page, 'More, Help').tap();
  await button(page, 'Delete').tap();
  await page.getByRole('combobox', { name: 'Choose a tag' }).tap();
  await answer(page, 'Tasks');
  await button(page, 'Apply').tap();
  await expect(page.getByText('The tag has been deleted.')).toBeVisible();
  await button(page, 'Close').first().tap();
  await button(page, 'Start sharing your thoughts!').tap();
  await button(page, 'Add Tag').tap();
  await expect(button(page, 'Tasks').last()).toBeVisible();
  await expect(button(page, 'Help')).toHaveCount(0);
});

test('a post gets other tags, from those of the space and a new one', async ({ page, signIn, world }) => {
  await signIn('admin');
  await openSpace(page, 'admin');
  await postMenus(page).first().tap();
  await button(page, 'Change Tag').tap();
  await button(page, 'Remove Projects').tap();
  for (const name of ['JavaScript', 'Help']) {
    await button(page, 'Add Tag').tap();
    await button(page, name).last().tap();
  }
  await button(page, 'Add Tag').tap();
  // It looks like the others already.
  await page.getByRole('textbox', { name: 'Add Tag' }).fill('Ideas');
  // A nervous finger leaves this screen only.
  await tapBoth(button(page, 'Apply'), button(page, 'Apply'));
  expect((await world.request('PATCH', /\/posts\/\d+$/)).body).toEqual({ tagNames: ['JavaScript', 'Help', 'Ideas'] });
  await expect(button(page, 'Ideas')).toBeVisible();
});

test('a participant gives a post the tags that are there, and hears which one is gone', async ({
  page,
  signIn,
  world,
}) => {
  const posts = '/v4/institutes/spaces/2/posts';
  await askAs(world, 'member', 'POST', posts, { ...plainPost, tagNames: ['Projects'] });
  const translations = [{ name: '💬 Small Talk', language: 'en' }];
  await askAs(world, 'admin', 'POST', '/categories/', { courseId: 2, translations });
  await signIn('member');
  await openSpace(page, 'member');
  await postMenus(page).first().tap();
  await button(page, 'Change Tag').tap();
  await button(page, 'Add Tag').tap();
  await page.getByRole('textbox', { name: 'Add Tag' }).fill('Ideas');
  await page.getByRole('textbox', { name: 'Add Tag' }).press('Enter');
  await expect(page.getByRole('alert')).toHaveText("Participants can't add a new tag.");
  await expect(page.getByRole('alert')).toBeHidden();
  // Phones begin with a capital letter by themselves, and nobody types the emoji.
  await page.getByRole('textbox', { name: 'Add Tag' }).fill('Javascript');
  await page.getByRole('textbox', { name: 'Add Tag' }).press('Enter');
  await expect(button(page, 'Remove JavaScript')).toBeVisible();
  await button(page, 'Add Tag').tap();
  await page.getByRole('textbox', { name: 'Add Tag' }).fill('Small talk');
  await page.getByRole('textbox', { name: 'Add Tag' }).press('Enter');
  await expect(button(page, 'Remove 💬 Small Talk')).toBeVisible();
  await world.fault({
    method: 'PATCH',
    path: '/v4/institutes/spaces/*/posts/*',
    status: 200,
    body: { success: false, data: ['JavaScript'] },
  });
  await button(page, 'Apply').tap();
  await expect(page.getByRole('dialog', { name: 'Reselect Tags' })).toContainText('deleted the # JavaScript.');
});
