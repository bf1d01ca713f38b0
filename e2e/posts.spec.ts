import type { Page } from '@playwright/test';

import { plainPost } from '../service/demo/plainPost';
import { Language } from '../src/wire/accounts';
import { arrive, askAs, button, expect, test } from './fixtures';
import { physics } from './spaces';
import { choose, composer, followToPost, say, waitForNews } from './thread';
import { tapTwice } from './touch';

/** Opens the newest post with comments from the list of the physics space. */
async function openCard(page: Page) {
  await page.getByText('5 Comments').or(page.getByText('6 Comments')).first().tap();
  await expect(composer(page)).toBeVisible();
}

test('whoever comes back finds where they stopped reading', async ({ page, signIn, friend, world, platformCalls }) => {
  await signIn('member');
  await page.goto('/');
  await page.getByText(physics).tap();
  await openCard(page);
  await button(page, 'To the end').tap();
  await expect(page.getByText('Read Here')).toHaveCount(0);
  // The service has no place for who comes first, which is no fault.
  expect((await platformCalls('crashes')).filter(({ call }) => call === 'report')).toEqual([]);
  await button(page, 'Close').tap();
  await world.request('POST', /^\/chats\/read$/);

  const other = await friend('admin');
  await followToPost(other, 99);
  await say(other, 'One more thing');
  await openCard(page);
  await button(page, 'To the end').tap();
  const place = async (text: string) => (await page.getByText(text).boundingBox())?.y ?? 0;
  await expect.poll(async () => (await place('One more thing')) - (await place('Read Here'))).toBeGreaterThan(0);
});

test.describe('on a Korean phone', () => {
  test.use({ locale: 'ko-KR' });

  test('the bell of a post says what a press does', async ({ page, signIn, world }) => {
    await signIn('member');
    await askAs(world, 'member', 'PATCH', '/users/current', { language: Language.Korean });
    await page.goto('/');
    await page.getByRole('tab', { name: '내 공간' }).waitFor();
    await arrive(page, 'link', 'https://quorvel.example/course/1/community/82');
    await button(page, '알림 끄기').tap();
    await expect(button(page, '알림 켜기')).toBeVisible();
  });
});

test('the author of a question says that it is solved, and can not take away what others have written', async ({
  page,
  signIn,
  world,
}) => {
  await signIn('member');
  await followToPost(page, 82);
  const isSolved = page.getByText('Solved Question', { exact: true });
  const before = await isSolved.count();
  await page.getByRole('switch', { name: 'Solved' }).tap();
  await expect(isSolved).toHaveCount(1 - before);
  expect((await world.request('PATCH', /\/posts\/1082$/)).body).toEqual({ isResolved: before === 0 });
  await button(page, 'Turn off notifications').tap();
  await expect(button(page, 'Receive notifications')).toBeVisible();

  await button(page, 'More').tap();
  await page.getByText('Delete', { exact: true }).tap();
  await page.getByRole('dialog', { name: 'Delete Post' }).getByRole('button', { name: 'Delete' }).tap();
  await expect(page.getByText("Posts with comments can't be deleted.")).toBeVisible();
  await expect(page.getByText('No.82')).toBeVisible();
});

test('an administrator pins a post and takes it up in the composer', async ({ page, signIn }) => {
  await signIn('admin');
  await followToPost(page, 99);
  await button(page, 'Pin').tap();
  await expect(page.getByText('Pinned', { exact: true })).toBeVisible();
  await button(page, 'Unpin').tap();
  await expect(page.getByText('Pinned', { exact: true })).toHaveCount(0);
  await button(page, 'More').tap();
  await page.getByText('Edit Post', { exact: true }).tap();
  await expect(page.getByRole('tab', { name: 'Community' })).toBeAttached();
  await expect(page).not.toHaveURL(/DetailScreen/);
});

test('what somebody has written stays when they are taken out of the space', async ({ page, signIn, world }) => {
  await askAs(world, 'admin', 'PATCH', '/courses/1/member/2', { status: 'BANNED' });
  await signIn('admin');
  await followToPost(page, 90);
  await button(page, 'More').tap();
  await page.getByText('Delete', { exact: true }).tap();
  await page.getByRole('dialog', { name: 'Delete Post' }).getByRole('button', { name: 'Cancel' }).tap();
  await button(page, 'Close').tap();
  await expect(page.getByText('김민준').first()).toBeVisible();
});

test('a post that has been deleted closes once it is sure', async ({ page, signIn, world }) => {
  await signIn('member');
  await page.clock.install();
  await page.goto('/');
  await page.getByText(physics).tap();
  await openCard(page);
  const path = '/v4/institutes/spaces/1/posts/99';
  const asked = async () => (await world.requests('GET', /\/posts\/99$/)).length;

  // On a bad day the service says that of everything.
  const unclear = { status: 500, body: { message: 'Internal server error' } };
  const endOutage = await world.fault({ path: '/**', ...unclear });
  for (const _ of [1, 2, 3]) {
    const before = await asked();
    await waitForNews(page);
    await expect.poll(asked).toBeGreaterThan(before);
  }
  await expect(composer(page)).toBeVisible();
  await endOutage();

  // Of one post alone it means that this one is gone.
  await world.fault({ path, ...unclear });
  await waitForNews(page);
  await expect(page.getByText('Post had been deleted.')).toHaveCount(1);
  await expect(composer(page)).toHaveCount(0);
  await expect(page.getByRole('tab', { name: 'Community' })).toBeVisible();
});

test('a comment is reported with all that the support must know', async ({ page, signIn, world }) => {
  await signIn('member');
  await followToPost(page, 99);
  await choose(page, '도서관 2층에 관련 책이 있어요.', 'Report');
  await page.getByLabel('Message', { exact: true }).fill('This is <b>rude</b> & wrong');
  const received = () => expect(page.getByText('Your inquiry has been received.')).toBeVisible();
  await tapTwice(page, button(page, 'Send').last(), received);
  await expect(page.getByText('No.99')).toBeVisible();
  expect(await world.requests('POST', /^\/mails\/contact$/)).toHaveLength(1);
  const { body } = await world.request('POST', /^\/mails\/contact$/);
  expect(body).toMatchObject({
    from: 'member@example.com',
    subject: expect.stringContaining('신고'),
    html: expect.stringMatching(
      /^<br \/>This is &lt;b&gt;rude&lt;\/b&gt; &amp; wrong<br \/>[^]*SpaceId = 1<br \/>\nPostId = <br \/>[^]*ChatId = \d+<br \/>/,
    ),
  });
});

test('a post with more videos than anybody links to opens a few players, and others when they are wanted', async ({
  page,
  signIn,
  world,
}) => {
  const videos = Array.from({ length: 200 }, (_, place) => ({ insert: { video: `https://vimeo.com/${place}` } }));
  const content = JSON.stringify({ ops: [{ insert: 'To watch:' }, ...videos] });
  const { data } = await askAs<{ data: { index: number } }>(world, 'admin', 'POST', '/v4/institutes/spaces/1/posts', {
    ...plainPost,
    tagNames: ['역학'],
    content,
  });
  await signIn('member');
  await followToPost(page, data.index);
  const players = page.locator('iframe');
  await expect(players).toHaveCount(3);
  await button(page, 'Play').first().tap();
  await expect(players).toHaveCount(4);
  await expect(page.getByText('https://vimeo.com/199')).toBeAttached();
});

test('words that a teacher has made a link on the web lead there', async ({ page, signIn, world, platformCalls }) => {
  const link = 'https://meet.example/j/1?pwd=2';
  const content = JSON.stringify({
    ops: [
      { insert: '\nNot in meet.example\n\n\n\n\n\nbut ' },
      { insert: 'meet.example today', attributes: { link } },
      { insert: ', see today\n' },
    ],
  });
  const { data } = await askAs<{ data: { index: number } }>(world, 'admin', 'POST', '/v4/institutes/spaces/1/posts', {
    ...plainPost,
    tagNames: ['역학'],
    content,
  });
  await signIn('member');
  await followToPost(page, data.index);
  const words = page.getByRole('link', { name: 'meet.example today' });
  const opened = { call: 'openInApp', args: [link] };
  await words.tap();
  await expect.poll(() => platformCalls('links')).toMatchObject([opened]);
  await button(page, 'Close').tap();
  await words.tap();
  await expect.poll(() => platformCalls('links')).toMatchObject([opened, opened]);
});
