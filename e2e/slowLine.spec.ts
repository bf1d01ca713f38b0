import type { Page } from '@playwright/test';

import { arrive, askAs, button, expect, test } from './fixtures';
import { answer, open, openSpace, physics, postMenus } from './spaces';
import { choose, composer } from './thread';

/** On an ordinary slow line nobody waits: they go on with the next thing. What is read comes later still than what is done. */
test.beforeEach(async ({ world }) => {
  test.slow();
  await world.fault({ method: 'GET', path: '**', delay: 1500 });
  await world.fault({ path: '**', delay: 1000 });
});

/** Presses a button that gives way to a spinner, or to what was there before. */
async function press(page: Page, name: string) {
  await button(page, name).tap();
  await expect(button(page, name)).toBeHidden();
}

test('a student talks on, and all of it stands as it was said', async ({ page, signIn, world }) => {
  await signIn('member');
  await openSpace(page, 'member');
  await page.getByRole('tab', { name: 'Community' }).waitFor();
  await arrive(page, 'link', 'https://quorvel.example/course/2/community/3');
  const say = async (text: string) => {
    await composer(page).fill(text);
    await press(page, 'Send');
  };
  await say('Yes');
  await composer(page).fill('');
  await say('Yes, but later');
  await page.getByRole('checkbox', { name: 'Anonymous' }).tap();
  await say('Who knows');
  await page.getByRole('checkbox', { name: 'Anonymous' }).tap();
  for (const text of ['You are welcome', 'Any time']) {
    await choose(page, 'Thanks, now I get it!', 'Reply');
    await say(text);
  }
  for (const [before, after] of [
    ['Yes', 'Yes!'],
    ['Yes!', 'Yes, now'],
  ] as const) {
    await choose(page, before, 'Edit');
    await expect(composer(page)).toHaveValue(before);
    await say(after);
  }
  await choose(page, 'Yes, but later', 'Delete');
  await answer(page, 'Delete');

  const shown = page.getByText(/^(Yes.*|Who knows|You are welcome|Any time)$/);
  await expect.poll(() => shown.allTextContents()).toEqual(['Yes, now', 'Who knows', 'You are welcome', 'Any time']);
  await expect(composer(page)).toHaveValue('');
  const comments = await askAs<object[]>(world, 'member', 'GET', '/chats?postId=2003&take=100');
  const said = (text: string, isAnonymous: boolean, replyTo: Record<string, unknown> | null) =>
    expect.objectContaining({
      content: JSON.stringify({ ops: [{ insert: `${text}\n` }] }),
      isAnonymous,
      replyTo: replyTo && expect.objectContaining(replyTo),
    });
  expect(comments.slice(-4)).toEqual([
    said('Yes, now', false, null),
    said('Who knows', true, null),
    said('You are welcome', false, { id: 200302 }),
    said('Any time', false, { id: 200302 }),
  ]);
});

test('a teacher goes on, and all of it is as they left it', async ({ page, signIn, world }) => {
  await signIn('admin');
  await openSpace(page, 'admin', physics);
  const words = page.getByRole('textbox', { name: 'Start sharing your thoughts!' });
  const sendAndLeave = async () => {
    await press(page, 'Send');
    await page.touchscreen.tap(195, 20);
  };
  await button(page, 'Start sharing your thoughts!').tap();
  await words.fill('Good morning');
  await button(page, 'Add Tag').tap();
  await button(page, '과제').last().tap();
  await button(page, 'Done').tap();
  await sendAndLeave();
  await page.getByText('Good morning', { exact: true }).waitFor();
  const choosePost = async (action: string) => {
    await postMenus(page).first().tap();
    await button(page, action).tap();
  };
  await choosePost('Change Tag');
  await button(page, 'Add Tag').tap();
  await button(page, '질문').last().tap();
  await button(page, 'Apply').tap();
  await choosePost('Change Tag');
  await button(page, 'Remove 과제').tap();
  await button(page, 'Apply').tap();
  for (const [before, after] of [
    ['Good morning', 'Good day'],
    ['Good day', 'Good evening'],
  ] as const) {
    await choosePost('Edit Post');
    await expect(words).toHaveValue(before);
    await words.fill(after);
    await sendAndLeave();
  }
  await choosePost('Pin');

  await page.getByRole('tab', { name: 'Content' }).tap();
  await button(page, 'More, 등가속도 운동').first().tap();
  await button(page, 'Edit').tap();
  await page.getByRole('textbox', { name: 'Enter title here' }).fill('Motion');
  await button(page, 'Save').tap();
  await world.request('PATCH', /^\/v2\/contents/);
  await page.goBack();
  await button(page, 'Section').tap();
  const title = page.getByRole('textbox', { name: 'Section' });
  for (const name of ['Tools', 'Games']) {
    await button(page, 'Add section').tap();
    await title.fill(name);
    await press(page, 'Done');
  }
  for (const [before, after] of [
    ['Tools', 'Tool'],
    ['Tool', 'Toolbox'],
  ] as const) {
    await button(page, `More, ${before}`).tap();
    await button(page, 'Rename section').tap();
    await title.fill(after);
    await press(page, 'Done');
  }
  await button(page, '역학').last().tap();
  await button(page, 'Close').tap();

  await page.getByRole('tab', { name: 'Settings' }).tap();
  await open(page, 'Active/Inactive');
  const status = page.getByRole('switch', { name: 'Space status', includeHidden: true });
  for (const isOn of [false, true]) {
    await status.tap();
    await answer(page, 'Confirm');
    await expect(status).toBeChecked({ checked: isOn });
  }
  await expect(page.getByText('Space has been activated.')).toBeVisible();
  await expect(status).toBeChecked();
  await page.goBack();

  await page.getByRole('tab', { name: 'Content' }).tap();
  await expect(page.getByText('Motion', { exact: true })).toBeVisible();
  await button(page, 'Section').tap();
  await expect(button(page, 'Toolbox')).toBeVisible();
  await expect(button(page, 'Games')).toBeVisible();
  await button(page, 'Close').tap();
  await page.getByRole('tab', { name: 'Community' }).tap();
  // It also stands above the others.
  await expect(page.getByText('Good evening', { exact: true })).toHaveCount(2);

  const { data: post } = await askAs<{ data: object }>(world, 'admin', 'GET', '/v4/institutes/spaces/1/posts/101');
  expect(post).toMatchObject({
    content: expect.stringContaining('Good evening'),
    tags: [{ translations: [{ name: '질문' }] }],
    pinnedAt: expect.any(String),
  });
  const sections = await askAs<{ title: string; contents: object[] }[]>(
    world,
    'admin',
    'GET',
    '/v1/sections?spaceId=1',
  );
  expect(sections.map((section) => section.title)).toEqual(['역학', '에너지', '열', '현대 물리', 'Toolbox', 'Games']);
  expect(sections[0]?.contents[0]).toMatchObject({ title: 'Motion' });
  const [space] = await askAs<object[]>(world, 'admin', 'GET', '/v4/institutes/1/spaces?isIA=false');
  expect(space).toMatchObject({ name: physics, isActive: true });
});

test('a newcomer joins a space and makes another one, and finds each of them once', async ({ page, signIn, world }) => {
  await askAs(world, 'admin', 'POST', '/courses/1/invitation', [{ roleId: 12, email: 'new@example.com' }]);
  await signIn('new');
  await page.goto('/');
  await page.getByText("You've been invited to a Space as a Participant").waitFor();
  await button(page, 'Join Space').last().tap();
  await page.getByRole('tab', { name: 'Community' }).waitFor();
  await page.goBack();
  await button(page, 'Hanbit High School').tap();
  await expect(page.getByText(physics)).toHaveCount(1);

  await button(page, 'Create Space').last().tap();
  const free = page.getByRole('button', { name: /^Create Space in Free Organization/ });
  await free.tap();
  await page.getByRole('radio', { name: 'Academy' }).tap();
  await page.getByRole('textbox', { name: 'Space Name' }).fill('Chess club');
  await page.getByRole('radio', { name: 'Instructor' }).tap();
  await button(page, 'Create').tap();
  await world.request('POST', /^\/files$/);
  await page.goBack();
  await free.tap({ trial: true });
  await page.goBack();
  await page.getByRole('button', { name: 'Noah Bennett' }).tap();
  await expect(page.getByText('Chess club')).toBeVisible();
  expect(await askAs(world, 'new', 'GET', '/v4/institutes/summary')).toMatchObject([
    { name: 'Hanbit High School', spaceCount: 1 },
    { name: 'Noah Bennett', spaceCount: 1, logoUrl: expect.stringMatching(/^institute\/logo\/3\/.+\.png$/) },
  ]);
});
