import type { Page } from '@playwright/test';

import { plainPost } from '../service/demo/plainPost';
import { askAs, button, expect, test, World } from './fixtures';
import { web } from './spaces';
import { composer } from './thread';

test.beforeEach(({ signIn }) => signIn('member'));

const closed = {
  isShutdownApp: true,
  start: '2027-03-22T00:05:00.000Z',
  end: '2027-03-22T03:00:00.000Z',
  shutDownNote: { title: { en: 'We are moving' }, description: { en: 'New rooms{n}for everybody' } },
};

test('a shutdown covers the app while it lasts', async ({ page, world }) => {
  await world.document('configs/shutdown', { isShutdownApp: false });
  await page.goto('/');
  const spaces = page.getByText(web);
  await expect(spaces).toBeVisible();

  await world.document('configs/shutdown', closed);
  const notice = page.getByRole('dialog', { name: 'We are moving' });
  await expect(notice).toContainText('New rooms\nfor everybody', { useInnerText: true });
  await expect(notice).toContainText('Mar 22nd. 09:05-12:00 (KST)');

  await world.document('configs/shutdown', { ...closed, end: '2027-03-22T04:00:00.000Z' });
  await expect(notice).toContainText('Mar 22nd. 09:05-13:00 (KST)');
  await expect(notice).toHaveCount(1);

  await world.document('configs/shutdown', { ...closed, isShutdownApp: false });
  await expect(notice).toBeHidden();
  await spaces.tap();
  await expect(page).toHaveURL('/Community');
});

test('a shutdown is told also while the account does not arrive', async ({ page, world }) => {
  await world.document('configs/shutdown', closed);
  await world.fault({ method: 'GET', path: '/users/current', hold: true });
  await page.clock.install();
  await page.goto('/');
  await world.request('GET', /^\/users\/current$/);
  await page.clock.runFor(10_000);
  await expect(page.getByRole('dialog', { name: 'We are moving' })).toBeVisible();
});

const updates = [
  { what: 'A version that is too old', minimumVersion: '4.10.0', version: '4.10.0', button: 'Update Now', stays: true },
  { what: 'A version that is not the newest', minimumVersion: '4.2.9', version: '4.3', button: 'Update', stays: false },
];
for (const { what, minimumVersion, version, button, stays } of updates)
  test(`${what} leads to the store`, async ({ page, world, platformCalls }) => {
    await world.document('configs/android', { minimumVersion, version });
    await page.goto('/');
    const dialog = page.getByRole('dialog', { name: 'QUORVEL is updated!' });
    await dialog.getByRole('button', { name: button, exact: true }).tap();
    await expect
      .poll(() => platformCalls('links'))
      .toMatchObject([{ call: 'open', args: ['https://play.example/quorvel'] }]);
    await expect(dialog).toBeVisible({ visible: stays });
  });

test('whoever has started without a connection learns later that their version is too old', async ({ page, world }) => {
  await world.document('configs/android', { minimumVersion: '4.10.0' });
  const documents = `${world.settings.DOCUMENTS_EMULATOR_URL}/**`;
  await page.route(documents, (route) => route.abort());
  const isOffline = page.waitForEvent('requestfailed', (request) => request.url().includes('firestore'));
  await page.goto('/');
  await isOffline;
  await page.unroute(documents);
  await expect(page.getByRole('dialog', { name: 'QUORVEL is updated!' })).toBeVisible();
});

test('the service moves the app to another server, with one restart', async ({ page, world }) => {
  const other = await World.open();
  let starts = 0;
  page.on('load', () => starts++);
  await world.document('configs/android', { dynamicConfig: { '4.2.9': { baseApiUrl: other.url } } });
  await page.goto('/');
  await other.request('GET', /^\/v4\/institutes\/summary$/);
  await expect(page.getByText(web)).toBeVisible();
  expect(starts).toBe(2);
  await other.close();
});

/** Keeps back what the service says to all its clients. */
async function holdDocuments(page: Page, world: World) {
  let go = () => {};
  const held = new Promise<void>((resolve) => (go = resolve));
  await page.route(`${world.settings.DOCUMENTS_EMULATOR_URL}/**`, async (route) => {
    await held;
    await route.continue();
  });
  return () => go();
}

test('who is in a space when the service changes its server learns that the version is too old', async ({
  page,
  world,
}) => {
  const go = await holdDocuments(page, world);
  const dynamicConfig = { '4.2.9': { baseApiUrl: world.url } };
  await world.document('configs/android', { minimumVersion: '4.10.0', dynamicConfig });
  await page.goto('/?link=https://quorvel.example/course/1');
  await expect(page).toHaveURL('/Community');
  go();
  await expect(page.getByRole('dialog', { name: 'QUORVEL is updated!' })).toBeVisible();
});

test('who is writing when the service changes its server loses neither the words nor the place', async ({
  page,
  world,
}) => {
  const other = await World.open();
  const go = await holdDocuments(page, world);
  await world.document('configs/android', { dynamicConfig: { '4.2.9': { baseApiUrl: other.url } } });
  await page.goto('/?link=https://quorvel.example/course/1/community/93');
  await composer(page).fill('Where is the key?');
  go();
  await expect.poll(() => page.evaluate(() => localStorage.getItem('DYNAMIC_CONFIG'))).toContain(other.url);
  await button(page, 'Send').tap();
  await other.request('POST', /^\/chats$/);
  const restart = page.waitForEvent('load');
  await page.goBack();
  await restart;
  await other.close();
});

test('a file that is on its way when the service changes its server still opens', async ({ page, world }) => {
  const post = { ...plainPost, tagNames: ['역학'], attachments: [{ url: 'posts/notes.pdf', size: 5 }] };
  const path = '/v4/institutes/spaces/1/posts';
  const { data } = await askAs<{ data: { index: number } }>(world, 'member', 'POST', path, post);
  let arrive = () => {};
  const held = new Promise<void>((resolve) => (arrive = resolve));
  await page.route(/notes\.pdf/, async (route) => {
    await held;
    await route.fulfill({ body: 'notes' });
  });
  const seen: string[] = [];
  page.on('load', () => seen.push('start'));
  page.on('console', (message) => message.text() === 'file' && seen.push('file'));
  await page.addInitScript(() => {
    window.open = () => {
      console.info('file');
      return window;
    };
  });

  const other = await World.open();
  await page.clock.install();
  await world.document('configs/android', { dynamicConfig: { '4.2.9': { baseApiUrl: other.url } } });
  const go = await holdDocuments(page, world);
  await page.goto(`/?link=https://quorvel.example/course/1/community/${data.index}`);
  await page.getByRole('button', { name: /^notes\.pdf/ }).tap();
  go();
  await expect.poll(() => page.evaluate(() => localStorage.getItem('DYNAMIC_CONFIG'))).toContain(other.url);
  await page.goBack();
  await expect(page.getByRole('tab', { name: 'My Space' })).toBeVisible();
  await page.clock.runFor(2000);
  arrive();
  await expect.poll(() => seen).toEqual(['start', 'file', 'start']);
  await other.close();
});
