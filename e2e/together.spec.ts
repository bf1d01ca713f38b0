import type { Page } from '@playwright/test';

import { plainPost } from '../service/demo/plainPost';
import { askAs, button, expect, test, type World } from './fixtures';
import { photo } from './photo';
import { answer, openCoursework, openSpace, postMenus } from './spaces';

const posts = '/v4/institutes/spaces/2/posts';
const ownWords = (words: string) => ({
  ...plainPost,
  content: JSON.stringify({ ops: [{ insert: `${words}\n` }] }),
  tagNames: ['Projects'],
});

/** Opens what can be done with the newest post of one's own, and gives its address. */
async function openOwnPost(page: Page, world: World) {
  const { data: post } = await askAs<{ data: { id: number } }>(world, 'admin', 'POST', posts, ownWords('World'));
  await openSpace(page, 'admin');
  await button(page, 'Filter').tap();
  await answer(page, 'My Post');
  await postMenus(page).first().tap();
  return `${posts}/${post.id}`;
}

interface Case {
  form: string;
  /** Opens it, and gives where the other one changes the same thing. */
  open: (page: Page, world: World) => Promise<string>;
  others: Record<string, unknown>;
  write: (page: Page) => Promise<void>;
  save?: string;
  sent: Record<string, unknown>;
}

const openAt = (query: string, address: string) => async (page: Page) => {
  await page.goto(`/?screen=${query}`);
  return address;
};
const write = (label: string, text: string) => (page: Page) =>
  page.getByRole('textbox', { name: label, exact: true }).last().fill(text);

const physics = 'link=https://quorvel.example/course/1';
const renamed = { name: 'Physics II', language: 'en' };

const cases: Case[] = [
  {
    form: 'the names of a space',
    open: openAt(`SpaceSettingsNameAndLogoScreen&${physics}`, '/v3/courses/1'),
    others: { translations: [renamed] },
    write: write('Representative Name', 'Emma'),
    sent: { translations: [{ ...renamed, representative: 'Emma' }] },
  },
  {
    form: 'a content',
    open: openAt(
      `SpaceCourseworkContentEditorScreen&contentType=NOTE&isEditingFlow=true&contentId=10000&${physics}`,
      '/v2/contents/10000',
    ),
    others: { title: 'Forces', duration: 60, reservedAt: '2030-01-01T00:00:00.000Z' },
    write: (page) => page.getByRole('checkbox', { name: /^Content notification/ }).tap(),
    sent: { title: 'Forces', duration: 60, reservedAt: '2030-01-01T00:00:00.000Z', isNotificationEnabled: false },
  },
  {
    form: 'the tags of a post',
    open: async (page, world) => {
      const address = await openOwnPost(page, world);
      await button(page, 'Change Tag').tap();
      return address;
    },
    others: { tagNames: ['Projects', 'Help'] },
    write: async (page) => {
      await button(page, 'Remove Projects').tap();
      await button(page, 'Add Tag').tap();
      await button(page, 'JavaScript').last().tap();
    },
    save: 'Apply',
    sent: { tagNames: ['Help', 'JavaScript'] },
  },
  {
    form: 'the names of an account, on two phones',
    open: openAt('MySettingsEditMasterProfileScreen', '/users/profile'),
    others: { firstName: 'Ada' },
    write: write('Last Name', 'Lovelace'),
    sent: { firstName: 'Ada', lastName: 'Lovelace' },
  },
  {
    form: 'the profile in an organisation, on two phones',
    open: openAt('MyEditInstituteProfileScreen', '/institutes/1001/members/profile'),
    others: { message: 'On holiday' },
    write: write('Name', 'Ada'),
    sent: { displayName: 'Ada', message: 'On holiday' },
  },
];

for (const { form, open, others, write: change, save = 'Save', sent } of cases)
  test(`two change ${form}: nothing is lost`, async ({ page, signIn, world }) => {
    await signIn('admin');
    const address = await open(page, world);
    await change(page);
    await askAs(world, 'admin', 'PATCH', address, others);
    await button(page, save).tap();
    await expect.poll(() => world.requests('PATCH', new RegExp(`^${address}$`))).toHaveLength(2);
    expect((await world.request('PATCH', new RegExp(`^${address}$`))).body).toMatchObject(sent);
  });

test('whoever has written what somebody else has written anew decides, and keeps their words', async ({
  page,
  signIn,
  world,
}) => {
  await signIn('admin');
  const address = await openOwnPost(page, world);
  await button(page, 'Edit Post').tap();
  const words = page.getByRole('textbox', { name: 'Start sharing your thoughts!' });
  await words.fill('Mine');
  await askAs(world, 'admin', 'PUT', address, ownWords('Theirs'));
  await button(page, 'Send').tap();
  await answer(page, 'Cancel');
  await expect(words).toHaveValue('Mine');
  expect(await world.requests('PUT', /posts/)).toHaveLength(1);
  await button(page, 'Send').tap();
  await answer(page, 'Replace');
  await expect(page.getByText('Post has been edited.')).toBeVisible();
  expect((await world.request('PUT', /posts/)).body).toMatchObject({ content: expect.stringContaining('Mine') });
});

async function attachLake(page: Page) {
  await button(page, 'Attach').tap();
  const chooser = page.waitForEvent('filechooser');
  await page.getByText('Image', { exact: true }).tap();
  await (await chooser).setFiles([photo('lake.bmp', 4)]);
  await expect(button(page, 'Remove lake.jpg')).toBeVisible();
}

test('a file that is refused holds up no edit once it is taken out', async ({ page, signIn, world }) => {
  await signIn('admin');
  await openOwnPost(page, world);
  await button(page, 'Edit Post').tap();
  await attachLake(page);
  await world.fault({ method: 'PUT', path: '/uploads/**', status: 403 });
  await button(page, 'Send').tap();
  await expect(page.getByRole('alert')).toBeVisible();
  await button(page, 'Remove lake.jpg').tap();
  await page.getByRole('textbox', { name: 'Start sharing your thoughts!' }).fill('Without the lake');
  await button(page, 'Send').tap();
  await expect(page.getByText('Post has been edited.')).toBeVisible();
});

test('what somebody else writes while a new file is on its way stays', async ({ page, signIn, world }) => {
  await signIn('admin');
  const address = await openOwnPost(page, world);
  await button(page, 'Edit Post').tap();
  await attachLake(page);
  const store = await world.fault({ method: 'PUT', path: '/uploads/**', hold: true });
  const upload = page.waitForRequest((request) => request.method() === 'PUT' && request.url().includes('/uploads/'));
  await button(page, 'Send').tap();
  await upload;
  await askAs(world, 'admin', 'PUT', address, ownWords('Theirs'));
  await store();
  await expect(page.getByText('Post has been edited.')).toBeVisible();
  expect((await world.request('PUT', /posts/)).body).toMatchObject({
    content: expect.stringContaining('Theirs'),
    attachments: [expect.anything()],
  });
});

test('an own post is edited again from its last words, and goes when it is deleted, though the list is slow', async ({
  page,
  signIn,
  world,
}) => {
  await signIn('admin');
  await openOwnPost(page, world);
  const words = page.getByRole('textbox', { name: 'Start sharing your thoughts!' });
  await button(page, 'Edit Post').tap();
  await words.fill('Hello');
  await button(page, 'Send').tap();
  await expect(page.getByText('Post has been edited.')).toBeVisible();
  await world.fault({ method: 'GET', path: posts, hold: true });
  await page.goBack();
  await postMenus(page).first().tap();
  await button(page, 'Edit Post').tap();
  await expect(words).toHaveValue('Hello');
  await words.fill('Hello world');
  await button(page, 'Send').tap();
  await expect(page).toHaveURL(/DetailScreen/);
  await page.goBack();
  await postMenus(page).first().tap();
  await button(page, 'Delete').tap();
  await page.getByRole('dialog', { name: 'Delete Post' }).getByRole('button', { name: 'Delete' }).tap();
  await expect(page.getByText('Hello world', { exact: true })).toHaveCount(0);
});

test('whoever finds their words again after a refusal is asked before they replace newer ones', async ({
  page,
  signIn,
  world,
}) => {
  await openCoursework(page, signIn, 'admin', 'Physics I: Motion and Energy');
  const edit = async () => {
    await page
      .getByRole('button', { name: /^More, / })
      .first()
      .tap();
    await button(page, 'Edit').tap();
  };
  await edit();
  const title = page.getByRole('textbox', { name: 'Enter title here' });
  await title.fill('Mine');
  const refuse = await world.fault({ method: 'PATCH', path: '/v2/contents/*', hold: true, status: 500 });
  await button(page, 'Save').tap();
  await world.request('PATCH', /contents\/10000$/);
  await page.goBack();
  await refuse();
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(page.getByRole('alert')).toBeHidden();
  await askAs(world, 'admin', 'PATCH', '/v2/contents/10000', { title: 'Theirs' });
  await edit();
  await expect(title).toHaveValue('Mine');
  await button(page, 'Save').tap();
  await answer(page, 'Replace');
  await expect(page.getByText('Content has been saved.')).toBeVisible();
});
