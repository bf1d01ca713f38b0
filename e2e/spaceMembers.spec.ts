import type { Page } from '@playwright/test';

import { NoPermission } from '../src/wire/errorCodes';
import type { CourseMembersDto } from '../src/wire/records/spaceMembers';
import { askAs, button, expect, test } from './fixtures';
import { answer, failure, open, openSettings, physics } from './spaces';
import { drag } from './touch';

/** The control that shows a person's level. */
const level = (page: Page, name: string) => page.getByRole('button', { name: new RegExp(`, ${name}$`) });

async function choose(page: Page, ...items: string[]) {
  const sheet = page.getByRole('dialog', { name: 'Access Level', exact: true });
  for (const name of items) {
    await sheet.getByRole('radio', { name, exact: true }).tap();
    await expect(sheet.getByRole('radio', { name, exact: true })).toBeChecked();
  }
  await sheet.getByRole('button', { name: 'Done' }).tap();
  await expect(sheet).toBeHidden();
}

test.beforeEach(async ({ page, signIn, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await openSettings(page, signIn, 'admin', physics);
});

test('an owner raises and removes people, and takes back an invitation', async ({ page, world }) => {
  await open(page, 'Manage Members');
  await button(page, 'Edit').tap();
  await page.getByRole('tab', { name: 'Participant' }).tap();
  await expect(page.getByText('Name (24)')).toBeVisible();
  await level(page, '김민준').tap();
  await choose(page, 'Admin');
  await expect(page.getByText('Name (23)')).toBeVisible();
  expect((await world.request('PATCH', /^\/courses\/1\/member\/2$/)).body).toEqual({ isOwner: false, roleId: 11 });

  await button(page, 'Remove 이서연').tap();
  await answer(page, 'Confirm');
  await expect(page.getByText('Name (22)')).toBeVisible();
  await page.getByRole('tab', { name: 'Pending' }).tap();
  await button(page, 'Remove Chloe Nguyen').tap();
  await answer(page, 'Confirm');
  await expect(page.getByText('Name (1)')).toBeVisible();
});

test('an invitation that was accepted meanwhile does not look taken back', async ({ page, world }) => {
  await askAs(world, 'admin', 'POST', '/courses/1/invitation', [{ userId: 3, email: 'new@example.com', roleId: 12 }]);
  // They had no account yet when the list was loaded.
  await page.route(/status=WAITING/, async (route) => {
    const response = await route.fetch();
    const list = (await response.json()) as CourseMembersDto;
    await route.fulfill({ json: { ...list, members: list.members.map((member) => ({ ...member, userId: null })) } });
  });
  await open(page, 'Manage Members');
  await button(page, 'Edit').tap();
  await page.getByRole('tab', { name: 'Pending' }).tap();
  await button(page, 'Remove new@example.com').waitFor();
  await askAs(world, 'new', 'POST', '/v4/spaces/1/invitation/accept');
  await button(page, 'Remove new@example.com').tap();
  await answer(page, 'Confirm');
  await expect(page.getByText('Somebody else has changed it meanwhile.')).toBeVisible();
  await page.getByRole('tab', { name: 'Participant' }).tap();
  await expect(page.getByText('Name (25)')).toBeVisible();
});

test('the members of a large space come page by page, and every tab begins at its top', async ({ page, world }) => {
  const everybody = 'permission=PARTICIPANT&status=PARTICIPATING';
  // The first page is a short one.
  await page.route(/members\?(?!.*skip)/, (route) =>
    route.continue({
      url: route.request().url().replace('take=80', 'take=16').replace('status=WAITING', everybody),
    }),
  );
  // Before the next one comes somebody is removed, and all others move up.
  await page.route(/members\?.*skip/, async (route) => {
    await askAs(world, 'admin', 'PATCH', '/courses/1/member/2', { status: 'BANNED' });
    await route.continue();
  });
  await open(page, 'Manage Members');
  await page.getByRole('tab', { name: 'Participant' }).tap();
  await expect(async () => {
    await drag(page, [200, 700], [200, 300]);
    await expect(page.getByText('송은서', { exact: true })).toBeInViewport({ timeout: 500 });
  }).toPass();
  // Waits until the list stands still.
  await page.getByText('송은서', { exact: true }).tap({ trial: true });
  await expect(page.getByText('서건우', { exact: true })).toBeInViewport();
  await expect(page.getByText('Name (23)')).toBeVisible();
  await page.getByRole('tab', { name: 'Pending' }).tap();
  await expect(page.getByText('이서연', { exact: true })).toBeInViewport();
});

test('whom somebody else has raised meanwhile is not changed from an old list', async ({ page, world }) => {
  await open(page, 'Manage Members');
  await button(page, 'Edit').tap();
  await page.getByRole('tab', { name: 'Participant' }).tap();
  await level(page, '김민준').tap();
  await askAs(world, 'admin', 'PATCH', '/courses/1/member/2', { isOwner: true, roleId: 11 });
  await choose(page, 'Admin');
  await expect(page.getByText('Somebody else has changed it meanwhile.')).toBeVisible();
  await page.getByRole('tab', { name: 'Admin' }).tap();
  await expect(level(page, '김민준')).toHaveText('Owner');
  expect(await world.requests('PATCH', /member\/2$/)).toHaveLength(1);
});

test('an owner steps down only once there is another one', async ({ page }) => {
  await open(page, 'Manage Members');
  await button(page, 'Edit').tap();
  const stepDown = async () => {
    await level(page, 'Emma Carter').tap();
    await choose(page, 'Participant');
    await answer(page, 'Confirm');
  };
  await stepDown();
  await expect(page.getByText('At least one Owner needed.')).toBeVisible();
  await level(page, 'Emma Carter').tap();
  await choose(page, 'Owner');
  await expect(page.getByText('If you switch from Owner to Owner')).toBeVisible();
  await answer(page, 'Cancel');
  await button(page, 'Edit').tap();
  await level(page, '박지호').tap();
  await choose(page, 'Owner');
  await stepDown();
  await expect(page.getByRole('heading', { name: 'Members', exact: true })).toBeVisible();
  await expect(button(page, 'Edit')).toBeHidden();
  await page.goBack();
  await expect(page.getByText('Delete Space')).toBeHidden();
});

test('who is no longer an administrator loses the buttons with the first refusal', async ({ page, world }) => {
  await open(page, 'Manage Members');
  await button(page, 'Edit').tap();
  await page.getByRole('tab', { name: 'Participant' }).tap();
  await askAs(world, 'admin', 'PATCH', '/courses/1/member/2', { isOwner: true, roleId: 11 });
  await askAs(world, 'member', 'PATCH', '/courses/1/member/1', { isOwner: false, roleId: 12 });
  // The demo's administrator also leads the organisation, which would do.
  await world.fault({ method: 'PATCH', path: '/courses/1/member/*', status: 403, body: NoPermission });
  await button(page, 'Remove 이서연').tap();
  await answer(page, 'Confirm');
  await expect(page.getByText(failure)).toBeVisible();
  await expect(button(page, 'Remove 이서연')).toBeHidden();
  await expect(page.getByText('이서연')).toBeVisible();
});

test('people are invited by their addresses, each with a role', async ({ page, world }) => {
  await open(page, 'Invite Members');
  const address = page.getByRole('textbox', { name: 'Email' });
  await address.fill('new@example.com');
  await page.goBack();
  await answer(page, 'Cancel');
  const add = async (email: string, standing?: string) => {
    if (standing) {
      await page.getByRole('button', { name: 'Select Role' }).tap();
      await choose(page, standing);
    }
    await address.fill(email);
    await button(page, 'Add').tap();
  };
  // Whose address it is can't be told at first.
  const endOutage = await world.fault({ path: '/users/search-by-email', status: 500 });
  await add('new@example.com');
  await expect(page.getByText('Select access level.')).toBeVisible();
  await endOutage();
  await add('new@example.com', 'Admin');
  await expect(address).toHaveValue('');
  await add('New@Example.com', 'Participant');
  await expect(page.getByText('User already invited.')).toBeVisible();
  await add('member@example.com');
  await expect(page.getByText('Member already exists.')).toBeVisible();
  // Whoever goes on without adding an address has not invited it yet.
  await address.fill('somebody@example,org');
  await button(page, 'Confirm').tap();
  await expect(page.getByText('Please enter a valid email address.')).toBeVisible();
  await address.fill('somebody@example.org');
  await button(page, 'Confirm').tap();
  await expect(button(page, 'Remove somebody@example.org')).toBeVisible();
  // The next one gets what the last one got, unless something else is chosen.
  await page.getByRole('button', { name: 'Select Role' }).tap();
  await choose(page);
  await expect(page.getByText('Student (Participant)')).toBeVisible();

  await page.goBack();
  await answer(page, 'Cancel');
  const endFault = await world.fault({ path: '/courses/1/invitation', status: 500 });
  await button(page, 'Confirm').tap();
  await expect(page.getByText(failure)).toBeVisible();
  await endFault();
  await button(page, 'Confirm').tap();
  await expect(page.getByText('Added Member List')).toBeHidden();
  expect((await world.request('POST', /^\/courses\/1\/invitation$/)).body).toEqual([
    { email: 'somebody@example.org', roleId: 12 },
    { email: 'new@example.com', roleId: 11, userId: 3 },
  ]);
});

test('whoever was to get a role that somebody else has deleted is invited with another one', async ({
  page,
  world,
}) => {
  const role = { courseId: 1, permission: 'PARTICIPANT', translations: [{ name: 'Tutor', language: 'en' }] };
  const { id } = await askAs<{ id: number }>(world, 'admin', 'POST', '/roles', role);
  await open(page, 'Invite Members');
  await page.getByRole('button', { name: 'Select Role' }).tap();
  await choose(page, 'Participant', 'Tutor');
  await page.getByRole('textbox', { name: 'Email' }).fill('new@example.com');
  await button(page, 'Add').tap();
  await expect(page.getByText('Tutor', { exact: true })).toBeVisible();
  await askAs(world, 'admin', 'DELETE', `/roles/${id}`);
  await button(page, 'Confirm').tap();
  await expect(page.getByText('Student', { exact: true })).toBeVisible();
  await button(page, 'Confirm').tap();
  await expect(page.getByText('Added Member List')).toBeHidden();
  expect((await world.request('POST', /invitation$/)).body).toMatchObject([{ roleId: 12 }]);
});

test('a look-up that is answered late does not name the wrong person', async ({ page, world }) => {
  await open(page, 'Invite Members');
  await world.fault({ path: '/users/search-by-email', reorder: true });
  const address = page.getByRole('textbox', { name: 'Email' });
  await address.fill('person11@example.com');
  await world.request('GET', /search-by-email.*person11/);
  await address.fill('person14@example.com');
  await expect(page.getByRole('button', { name: /^Lucas Meyer/ })).toBeVisible();
  await expect(page.getByRole('button', { name: /^Ava Hughes/ })).toBeHidden();
});

test('a blocked member is let in again', async ({ page, world }) => {
  // It is done, but the word of it gets lost.
  await page.route(/member\/8$/, async (route) => {
    await route.fetch();
    await route.abort();
  });
  await open(page, 'Manage Members');
  await button(page, 'Edit').tap();
  await page.getByRole('tab', { name: 'Participant' }).tap();
  await button(page, 'Remove Liam Foster').tap();
  await answer(page, 'Confirm');
  await expect(page.getByText('Liam Foster', { exact: true })).toBeHidden();
  await page.goBack();

  await open(page, 'Blocked Members');
  await page.getByRole('button', { name: 'Unblock, Liam Foster' }).tap();
  await answer(page, 'Confirm');
  await expect(page.getByText('No Blocked Members.')).toBeVisible();
  await expect(page.getByText(failure)).toBeHidden();
  expect((await world.request('PATCH', /^\/courses\/1\/member\/8$/)).body).toEqual({ status: 'LEFT' });
});

test('whom somebody else has let in again meanwhile stays in', async ({ page, world }) => {
  const give = (status: string) => askAs(world, 'admin', 'PATCH', '/courses/1/member/2', { status });
  await give('BANNED');
  await open(page, 'Blocked Members');
  const unblock = page.getByRole('button', { name: 'Unblock, 김민준' });
  await unblock.waitFor();
  await give('PARTICIPATING');
  await unblock.tap();
  await answer(page, 'Confirm');
  await expect(page.getByText('Successfully unblocked.')).toBeVisible();
  expect(await world.requests('PATCH', /member\/2$/)).toHaveLength(2);
});

test('a code is copied with its link, replaced and switched off, but never only seems off', async ({ page, world }) => {
  await open(page, 'Invitation Code/Link');
  await open(page, 'Share Admin Code/Link');
  await button(page, 'Copy Admin Code/Link').tap();
  await expect(page.getByText('Code/Link Copied')).toBeVisible();
  const copied = () => page.evaluate(() => navigator.clipboard.readText());
  expect(await copied()).toBe('Admin Code: TEACH1\nAdmin Link: quorvel.example/TEACH1');

  await button(page, 'Reset code').tap();
  await answer(page, 'Confirm');
  await expect(page.getByText('TEACH1')).toHaveCount(0);
  await world.request('PATCH', /^\/courses\/1\/entry-code\/ADMIN$/);

  const active = page.getByRole('switch', { name: 'Activate Code/Link' });
  const endFault = await world.fault({ path: '/courses/1/entry-code', status: 500 });
  await active.tap();
  await expect(page.getByText(failure)).toBeVisible();
  await expect(active).toBeChecked();
  await endFault();
  await active.tap();
  await expect(button(page, 'Copy Admin Code/Link')).toBeHidden();
  expect((await world.request('PATCH', /^\/courses\/1\/entry-code$/)).body).toEqual({
    permission: 'ADMIN',
    isActive: false,
  });

  // Somebody else replaces it meanwhile.
  const code = await askAs<string>(world, 'admin', 'PATCH', '/courses/1/entry-code/ADMIN');
  await active.tap();
  await expect(page.getByText(code).first()).toBeVisible();
  const newer = await askAs<string>(world, 'admin', 'PATCH', '/courses/1/entry-code/ADMIN');
  await button(page, 'Copy Admin Code/Link').tap();
  await expect.poll(copied).toContain(`Admin Code: ${newer}`);
  await expect(page.getByText(newer).first()).toBeVisible();

  // Both have heard of the leak, and the other one has handed on the new code already.
  const safe = await askAs<string>(world, 'admin', 'PATCH', '/courses/1/entry-code/ADMIN');
  await button(page, 'Reset code').tap();
  await answer(page, 'Confirm');
  await expect(page.getByText('Somebody else has changed it meanwhile.')).toBeVisible();
  await expect(page.getByText(safe).first()).toBeVisible();
});

test('a role that is begun while another one is on its way keeps its words', async ({ page, world }) => {
  await open(page, 'Roles');
  const name = page.getByRole('textbox', { name: 'Role Name (en)' });
  await button(page, 'Add Role').tap();
  await button(page, 'Access Level').tap();
  await choose(page, 'Participant');
  await page.getByRole('textbox', { name: 'Role Name (ko)' }).fill('조교');
  await name.fill('Tutor');
  const arrive = await world.fault({ method: 'POST', path: '/roles', hold: true });
  await button(page, 'Add Role').tap();
  await world.request('POST', /^\/roles$/);
  await button(page, 'Close').tap();
  await button(page, 'Add Role').tap();
  await expect(name).toHaveValue('');
  await name.fill('Coach');
  await arrive();
  await expect(page.getByText('Tutor', { exact: true })).toBeVisible();
  await expect(name).toHaveValue('Coach');
});

test('whoever is refused sees what somebody else has done to the roles', async ({ page, world }) => {
  const role = { courseId: 1, permission: 'PARTICIPANT', translations: [{ name: 'Tutor', language: 'en' }] };
  const tutor = await askAs<{ id: number }>(world, 'admin', 'POST', '/roles', role);
  await open(page, 'Roles');
  await button(page, 'Remove Tutor').waitFor();
  await askAs(world, 'admin', 'DELETE', `/roles/${tutor.id}`);
  await button(page, 'Remove Student').tap();
  await expect(page.getByText('Someone is assigned to the role.')).toBeVisible();
  await expect(button(page, 'Remove Tutor')).toBeHidden();
});

test('a new role stands in its list also when nothing can be loaded after it; one in use stays', async ({
  page,
  world,
}) => {
  await open(page, 'Roles');
  await expect(page.getByText('Student', { exact: true })).toBeVisible();
  await world.fault({ method: 'GET', path: '/spaces/1', status: 500 });
  await button(page, 'Add Role').tap();
  await button(page, 'Access Level').tap();
  await choose(page, 'Participant');
  await button(page, 'Close').tap();
  await button(page, 'Add Role').tap();
  await expect(button(page, 'Access Level, Participant')).toBeVisible();
  await page.getByRole('textbox', { name: 'Role Name (ko)' }).fill('조교');
  await page.getByRole('textbox', { name: 'Role Name (en)' }).fill('Tutor');
  await button(page, 'Add Role').tap();
  await expect(page.getByText('Tutor')).toBeVisible();
  await expect(page.getByRole('textbox')).toHaveCount(0);

  await button(page, 'Remove Student').tap();
  const refusal = page.getByText('Someone is assigned to the role.');
  await expect(refusal).toBeVisible();
  // Right after the first tap the next one would count as that of a nervous finger.
  await expect(refusal).toBeHidden();
  await expect(page.getByText('Student', { exact: true })).toBeVisible();
  // Somebody else is faster.
  await page.route(/\/roles\/\d+$/, async (route) => {
    await route.fetch();
    await route.continue();
  });
  await button(page, 'Remove Tutor').tap();
  await expect(page.getByText('Tutor')).toBeHidden();
  await expect.poll(async () => (await world.requests('DELETE', /^\/roles\/\d+$/)).at(-1)?.status).toBe(404);
  await expect(page.getByText('Tutor')).toBeHidden();
});
