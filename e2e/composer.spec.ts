import type { Page } from '@playwright/test';

import { plainPost } from '../service/demo/plainPost';
import { arrive, askAs, button, expect, test, type World } from './fixtures';
import { photo } from './photo';
import { answer, openSpace, physics, postMenus, web } from './spaces';
import { showKeyboard, tapTwice } from './touch';

const body = (page: Page) => page.getByRole('textbox', { name: 'Start sharing your thoughts!' });
const launcher = (page: Page) => button(page, 'Start sharing your thoughts!');
/** Touches what lies above the sheet. */
async function leave(page: Page) {
  // The menu that has led here may still be on its way out, and takes every touch.
  await expect(page.getByRole('dialog', { name: 'More', exact: true })).toBeHidden();
  await page.touchscreen.tap(195, 20);
}
const written = (world: World) => world.requests('POST', /\/posts$/);

async function addTag(page: Page, name: string) {
  await button(page, 'Add Tag').tap();
  await button(page, name).last().tap();
  await button(page, 'Done').tap();
  await expect(button(page, 'Add Tag')).toBeVisible();
}

async function attach(page: Page, kind: 'Image' | 'File', files: { name: string; mimeType: string; buffer: Buffer }[]) {
  await button(page, 'Attach').tap();
  const chooser = page.waitForEvent('filechooser');
  await button(page, kind).tap();
  await (await chooser).setFiles(files);
}

/** The post arrives, but not the word of it; then the line is dead for a while. */
async function sendInVain(page: Page, world: World) {
  let endSilence = () => Promise.resolve();
  await page.route(/\/posts$/, async (route) => {
    await route.fetch();
    endSilence = await world.fault({ method: 'GET', path: '/v4/institutes/spaces/*/posts', drop: true });
    await route.abort();
  });
  await button(page, 'Send').tap();
  const failed = page.getByText('Failed to post. Please try again.');
  await expect(failed).toBeVisible();
  await endSilence();
  await page.unroute(/\/posts$/);
  await expect(failed).toBeHidden();
}

test.describe('as a member', () => {
  test.beforeEach(async ({ page, signIn }) => {
    await signIn('member');
    await openSpace(page, 'member');
  });

  test('writes a post with a tag, a picture and a file, and lands on it', async ({ page, world }) => {
    await launcher(page).tap();
    await body(page).fill('Look at https://lake.example');
    await button(page, 'Send').tap();
    await expect(page.getByText('Please select a Tag.')).toBeVisible();
    expect(await written(world)).toEqual([]);
    await addTag(page, 'Projects');
    await attach(page, 'File', [{ name: 'map.pdf', mimeType: 'application/pdf', buffer: Buffer.from('map') }]);
    await attach(page, 'Image', [photo('lake.bmp', 4)]);
    await page.getByRole('checkbox', { name: 'Anonymous' }).tap();
    await page.getByRole('switch', { name: 'Ask a question' }).tap();
    await button(page, 'Send').tap();
    await expect(page.getByText('Post has been created')).toBeVisible();

    const [{ body: post } = { body: {} }] = await written(world);
    expect(post).toEqual({
      title: '',
      content: JSON.stringify({
        ops: [
          { insert: 'Look at ' },
          { insert: 'https://lake.example', attributes: { link: 'https://lake.example' } },
          { insert: '\n' },
        ],
      }),
      tagNames: ['Projects'],
      attachments: [
        { url: expect.stringMatching(/^posts\/(?!member)\w{6}-\d+\/photo\.jpg$/), size: expect.any(Number) },
        { url: expect.stringMatching(/^posts\/(?!member)\w{6}-\d+\/map\.pdf$/), size: 3 },
      ],
      videos: [],
      nicknameId: expect.any(Number),
      isQuestion: true,
      isPinned: false,
      isEmergency: false,
      isFeedback: false,
      isAnonymousFeedback: false,
      permission: null,
    });
  });

  test('photos that take their time are seen to come, and nobody picks them again', async ({ page }) => {
    await launcher(page).tap();
    await page.evaluate(() => {
      const unpack = globalThis.createImageBitmap;
      const slowly = async (photo: Blob) => new Promise((done) => setTimeout(done, 1500)).then(() => unpack(photo));
      Object.assign(globalThis, { createImageBitmap: slowly });
    });
    await attach(page, 'Image', [photo('lake.bmp', 4)]);
    await expect(page.getByLabel('Loading')).toBeVisible();
    let pickers = 0;
    page.on('filechooser', () => (pickers += 1));
    await button(page, 'Image').tap();
    await expect(button(page, 'Remove lake.jpg')).toBeVisible();
    expect(pickers).toBe(0);
  });

  test('a long text leaves room for the tags, and the file that was added last is in view', async ({ page }) => {
    await launcher(page).tap();
    await body(page).fill('Line by line\n'.repeat(100));
    await button(page, 'Add Tag').tap();
    await expect(button(page, 'Projects').last()).toBeInViewport({ ratio: 0.9 });
    // Whoever goes on in another field needs them no longer, and keeps that in view.
    const title = page.getByRole('textbox', { name: 'Title (Optional)' });
    await title.tap();
    await expect(button(page, 'Attach')).toBeVisible();
    await (await title.elementHandle())?.waitForElementState('stable');
    await expect(title).toBeInViewport();
    await attach(
      page,
      'Image',
      Array.from({ length: 10 }, (_, place) => photo(`${place}.bmp`, 4)),
    );
    await attach(page, 'File', [{ name: 'map.pdf', mimeType: 'application/pdf', buffer: Buffer.from('map') }]);
    await expect(page.getByText('map.pdf')).toBeInViewport({ ratio: 1 });
  });

  test('who will see the name of an anonymous writer is never cut off', async ({ page }) => {
    await page.setViewportSize({ width: 320, height: 568 });
    await launcher(page).tap();
    await body(page).fill('Line by line\n'.repeat(100));
    await showKeyboard(page, 250);
    await page.getByRole('checkbox', { name: 'Anonymous' }).tap();
    await expect(page.getByText('Only the Admins can view your real name.')).toBeInViewport({ ratio: 1 });
  });

  test('leaves half-way and finds the draft again, until it is sent', async ({ page, world }) => {
    await launcher(page).tap();
    await body(page).fill('Half a thought');
    await addTag(page, 'Help');
    const isHidden = page.getByRole('checkbox', { name: 'Anonymous' });
    await isHidden.tap();
    await leave(page);
    await button(page, 'Save Draft').tap();

    await launcher(page).tap();
    await button(page, 'Continue Editing').tap();
    await expect(body(page)).toHaveValue('Half a thought');
    await expect(isHidden).toBeChecked();
    await button(page, 'Send').tap();
    await expect(page.getByText('Post has been created')).toBeVisible();
    expect((await written(world))[0]?.body).toMatchObject({ tagNames: ['Help'], nicknameId: expect.any(Number) });
    await page.goBack();
    await launcher(page).tap();
    await expect(body(page)).toHaveValue('');
  });

  test('nothing goes out half: neither without its file, nor anonymous without its nickname', async ({
    page,
    world,
  }) => {
    await launcher(page).tap();
    await body(page).fill('All or nothing');
    await addTag(page, 'Projects');
    await attach(page, 'Image', [photo('a.bmp', 4)]);
    const failed = page.getByText('Failed to post. Please try again.');

    const endRefusal = await world.fault({ method: 'PUT', path: '/uploads/**', status: 403 });
    await button(page, 'Send').tap();
    await expect(failed).toBeVisible();
    await endRefusal();
    await expect(failed).toBeHidden();

    const endSilence = await world.fault({ path: '/nicknames', status: 500 });
    await page.getByRole('checkbox', { name: 'Anonymous' }).tap();
    await button(page, 'Send').tap();
    await expect(failed).toBeVisible();
    expect(await written(world)).toEqual([]);
    await endSilence();
    await button(page, 'Send').tap();
    await expect(page.getByText('Post has been created')).toBeVisible();
    expect((await written(world))[0]?.body).toMatchObject({ nicknameId: expect.any(Number) });
  });

  test('a post of which no word came back is not written twice, not even from its draft', async ({ page, world }) => {
    await launcher(page).tap();
    await body(page).fill('Only once');
    await addTag(page, 'Projects');
    await sendInVain(page, world);
    await leave(page);
    await button(page, 'Save Draft').tap();

    await launcher(page).tap();
    await button(page, 'Continue Editing').tap();
    await button(page, 'Send').tap();
    await expect(page.getByText('Post has been created')).toBeVisible();
    await expect(page.getByText('Only once').last()).toBeVisible();
    expect(await written(world)).toHaveLength(1);
  });

  test('a post of which no word came back stays as it arrived, whatever is sent next', async ({ page, world }) => {
    await launcher(page).tap();
    // A keyboard has put a blank behind the word, and the service takes it off.
    await page.getByRole('textbox', { name: 'Title (Optional)' }).fill('Riddle ');
    await body(page).fill('Guess who');
    await addTag(page, 'Tasks');
    await sendInVain(page, world);
    await page.getByRole('checkbox', { name: 'Anonymous' }).tap();
    // Both together would tell who hides.
    await button(page, 'Send').tap();
    const twin = page.getByText('already arrived under your other name');
    await expect(twin).toBeVisible();
    await expect(twin).toBeHidden();
    await expect(body(page)).toHaveValue('Guess who');
    await leave(page);
    await button(page, 'Save Draft').tap();
    await launcher(page).waitFor();
    await arrive(page, 'link', 'https://quorvel.example/course/4');
    await launcher(page).tap();
    await answer(page, 'Continue Editing');
    await button(page, 'Send').tap();
    await expect(page.getByText('Post has been created')).toBeVisible();
    expect(await written(world)).toMatchObject([
      { url: expect.stringContaining('/spaces/2/'), body: { nicknameId: null } },
      { url: expect.stringContaining('/spaces/4/'), body: { nicknameId: expect.any(Number) } },
    ]);
    expect((await world.requests()).filter(({ method }) => ['PUT', 'DELETE'].includes(method))).toEqual([]);
  });

  test('a post that was refused behind its writer waits, though they save a newer draft', async ({ page, world }) => {
    await launcher(page).tap();
    await body(page).fill('Long and dear');
    await addTag(page, 'Projects');
    const refuse = await world.fault({
      method: 'POST',
      path: '/v4/institutes/spaces/*/posts',
      status: 500,
      hold: true,
    });
    await button(page, 'Send').tap();
    await world.request('POST', /\/posts$/);
    await leave(page);
    await launcher(page).tap();
    await body(page).fill('By the way');
    await refuse();
    const failed = page.getByText('Failed to post. Please try again.');
    await expect(failed).toBeVisible();
    await expect(failed).toBeHidden();
    await leave(page);
    await button(page, 'Save Draft').tap();
    for (const text of ['By the way', 'Long and dear']) {
      await launcher(page).tap();
      await answer(page, 'Continue Editing');
      await expect(body(page)).toHaveValue(text);
      await leave(page);
      await button(page, 'Delete').tap();
    }
  });

  test('a nervous finger sends one post, also where the service is quick', async ({ page, world }) => {
    await launcher(page).tap();
    await body(page).fill('Only once');
    await addTag(page, 'Projects');
    await tapTwice(page, button(page, 'Send'), () => expect(body(page)).toBeHidden());
    await expect(page.getByText('Post has been created')).toBeVisible();
    expect(await written(world)).toHaveLength(1);
  });

  test('a nervous finger that is done with the tags does not send the post', async ({ page, world }) => {
    await launcher(page).tap();
    await body(page).fill('Half a thought');
    await button(page, 'Add Tag').tap();
    await button(page, 'Help').last().tap();
    const done = button(page, 'Done');
    await done.tap({ trial: true });
    const { x, y } = (await done.boundingBox())!;
    await page.clock.install();
    await page.clock.pauseAt(Date.now() + 1000);
    await page.touchscreen.tap(x + 20, y + 20);
    await page.clock.runFor(200);
    await expect(button(page, 'Send')).toBeVisible();
    await page.touchscreen.tap(x + 20, y + 20);
    await page.clock.runFor(1000);
    await button(page, 'Send').tap({ trial: true });
    expect(await written(world)).toEqual([]);
  });

  test('a post that is long on its way takes nobody from the next one', async ({ page, world }) => {
    await launcher(page).tap();
    await body(page).fill('First');
    await addTag(page, 'Projects');
    await leave(page);
    await button(page, 'Save Draft').tap();
    await launcher(page).tap();
    await button(page, 'Continue Editing').tap();
    const arrive = await world.fault({ method: 'POST', path: '/v4/institutes/spaces/*/posts', hold: true });
    await button(page, 'Send').tap();
    await expect(button(page, 'Send')).toBeHidden();
    // What is on its way can't be changed.
    await button(page, 'Remove Projects').tap({ force: true });
    await page.clock.runFor(1000);
    await expect(button(page, 'Remove Projects')).toBeVisible();
    await expect(page.getByRole('checkbox', { name: 'Anonymous' })).toBeDisabled();
    await leave(page);
    await launcher(page).tap();
    await body(page).fill('Second');
    await arrive();
    await expect(page.getByText('Post has been created')).toBeVisible();
    await expect(page).toHaveURL(/\/Community$/);
    await expect(body(page)).toHaveValue('Second');
  });

  test('learns that a tag is gone, or the space closed, and keeps the text', async ({ page, world }) => {
    await launcher(page).tap();
    await body(page).fill('Late');
    await addTag(page, 'Projects');
    const refusal = { success: false, data: ['Projects'] };
    const end = await world.fault({
      method: 'POST',
      path: '/v4/institutes/spaces/*/posts',
      status: 200,
      body: refusal,
    });
    await button(page, 'Send').tap();
    await expect(page.getByRole('dialog', { name: 'Reselect Tags' })).toContainText('deleted the # Projects.');
    await button(page, 'Return to post').tap();
    await end();
    await askAs(world, 'admin', 'PATCH', '/v3/courses/2', { isActive: false });
    await button(page, 'Send').tap();
    await expect(page.getByText('This is an inactive space.')).toBeVisible();
    await expect(body(page)).toHaveValue('Late');
  });
});

test('what others change in a post while it is edited stays, and nobody edits one that is gone', async ({
  page,
  signIn,
  world,
}) => {
  await signIn('member');
  const posts = '/v4/institutes/spaces/2/posts';
  const { data: post } = await askAs<{ data: { id: number } }>(world, 'member', 'POST', posts, {
    ...plainPost,
    tagNames: ['Projects'],
  });
  await openSpace(page, 'member');
  await button(page, 'Filter').tap();
  await answer(page, 'My Post');
  const edit = async (words: string) => {
    await postMenus(page).first().tap();
    await button(page, 'Edit Post').tap();
    await body(page).fill(words);
  };
  await edit('New words');
  await askAs(world, 'admin', 'PATCH', `${posts}/${post.id}`, { isPinned: true, tagNames: ['Help'] });
  await button(page, 'Send').tap();
  await expect(page.getByText('Post has been edited.')).toBeVisible();
  const { body: sent } = await world.request('PUT', /\/posts\/\d+$/);
  expect(sent).toMatchObject({ content: expect.stringContaining('New words'), isPinned: true, tagNames: ['Help'] });

  await button(page, 'Close').last().tap();
  await edit('Newer words');
  await askAs(world, 'admin', 'DELETE', `${posts}/${post.id}`);
  await button(page, 'Send').tap();
  await expect(page.getByText('Post had been deleted.')).toBeVisible();
  await expect(body(page)).toHaveValue('Newer words');
});

test.describe('as an administrator', () => {
  test.beforeEach(async ({ page, signIn }) => {
    await signIn('admin');
    await openSpace(page, 'admin');
  });

  test('edits a post; left, it stays out of the next new one', async ({ page, world }) => {
    await page.getByText('Your task: Publishing a project').last().scrollIntoViewIfNeeded();
    const own = page.getByText('Emma Carter').last();
    await own.scrollIntoViewIfNeeded();
    const videos = [{ videoId: 9 }];
    await askAs(world, 'admin', 'POST', '/v4/institutes/spaces/2/posts', {
      ...plainPost,
      tagNames: ['Projects'],
      videos,
    });
    await button(page, 'Filter').tap();
    await answer(page, 'My Post');
    const edit = async () => {
      await postMenus(page).first().tap();
      await button(page, 'Edit Post').tap();
    };
    await edit();
    await expect(body(page)).not.toHaveValue('');
    await leave(page);
    await button(page, 'Leave').tap();
    await launcher(page).tap();
    await expect(body(page)).toHaveValue('');
    await leave(page);

    await edit();
    const title = page.getByRole('textbox', { name: 'Title (Optional)' });
    await title.fill('New title');
    // What is on its way is left without a question, and comes back when it is refused.
    const refuse = await world.fault({
      method: 'PUT',
      path: '/v4/institutes/spaces/*/posts/*',
      status: 500,
      hold: true,
    });
    await button(page, 'Send').tap();
    await world.request('PUT', /\/posts\/\d+$/);
    await leave(page);
    await expect(title).toBeHidden();
    await refuse();
    await expect(page.getByText('Failed to post. Please try again.')).toBeVisible();
    await edit();
    await expect(title).toHaveValue('New title');
    const arriveAtLast = await world.fault({ method: 'PUT', path: '/v4/institutes/spaces/*/posts/*', hold: true });
    await button(page, 'Send').tap();
    await expect(title).not.toBeEditable();
    await leave(page);
    // Whoever has opened it again does not see the old words in the end.
    await edit();
    await arriveAtLast();
    await expect(page.getByText('Post has been edited.')).toBeVisible();
    await expect(title).toBeHidden();
    expect((await world.request('PUT', /\/posts\/\d+$/)).body).toMatchObject({ title: 'New title', videos });
    // No second one beside that of the beginning.
    expect(await written(world)).toHaveLength(1);
  });

  test('goes to another space in the middle of a post, and takes the draft along', async ({ page }) => {
    await launcher(page).tap();
    await body(page).fill('Half a thought');
    await page.getByRole('tab', { name: 'Content' }).tap();
    await expect(page.getByText('Semantic HTML').first()).toBeVisible();
    await page.getByText(web).last().tap();
    const other = page.getByText(physics).filter({ visible: true });
    await other.tap();
    await button(page, 'Save Draft').tap();
    await expect(other).toBeVisible();
    await launcher(page).tap();
    await button(page, 'Continue Editing').tap();
    await expect(body(page)).toHaveValue('Half a thought');
  });

  test('asks for feedback, urgently and pinned', async ({ page, world }) => {
    await launcher(page).tap();
    await body(page).fill('Tell me');
    await addTag(page, 'Projects');
    await page.getByRole('checkbox', { name: 'Pin' }).tap();
    await button(page, 'Options').tap();
    await page.getByRole('switch', { name: 'Urgent Notice' }).tap();
    await expect(page.getByText('Push notification will be sent to all members.')).toBeVisible();
    await button(page, 'Feedback').tap();
    await page.getByRole('switch', { name: 'Feedback', exact: true }).tap();
    await page.getByRole('radio', { name: 'Only me' }).tap();
    await button(page, 'Send').tap();
    await expect(page.getByText('Post has been created')).toBeVisible();
    expect((await written(world))[0]?.body).toMatchObject({
      isFeedback: true,
      permission: 'AUTHOR',
      isEmergency: true,
      isPinned: true,
      nicknameId: null,
    });
  });
});
