import type { Page } from '@playwright/test';

import { CourseDeactivateError } from '../src/wire/errorCodes';
import { arrive, askAs, button, expect, test } from './fixtures';
import { answer, failure, open, openSettings, physics, web } from './spaces';

/** The head of the tabs, which leads into another space. */
const head = (page: Page) => page.getByRole('button', { name: /Physics I/ }).last();

test('a participant leaves a space, also when the list can not be loaded afterwards', async ({
  page,
  signIn,
  world,
}) => {
  await openSettings(page, signIn, 'member', physics);
  await expect(page.getByText('Members', { exact: true })).toBeVisible();
  await expect(page.getByText('Roles')).toBeHidden();
  await expect(page.getByText('Delete Space')).toBeHidden();

  await button(page, 'Leave').tap();
  const dialog = page.getByRole('dialog', { name: 'Leave Space' });
  await expect(dialog).toContainText('All video view progress will be deleted.');
  const endFault = await world.fault({ path: '/courses/*/leave', status: 500 });
  await answer(page, 'Leave');
  await expect(page.getByText(failure)).toBeVisible();
  await endFault();

  await world.fault({ path: '/v4/institutes/**', drop: true });
  await button(page, 'Leave').tap();
  await answer(page, 'Leave');
  await expect(page.getByText(web)).toBeVisible();
  await expect(page.getByText(physics)).toBeHidden();
});

test('whoever leaves their only space does not see it again', async ({ page, signIn, world }) => {
  await askAs(world, 'new', 'POST', '/v3/courses/member', { entryCode: 'LEARN1', roleId: 12 });
  await openSettings(page, signIn, 'new', physics);
  await button(page, 'Leave').tap();
  await world.fault({ path: '/v4/institutes/**', hold: true });
  const restart = page.waitForEvent('load');
  await answer(page, 'Leave');
  await restart;
  await expect(page.getByRole('tab', { name: 'My Space' })).toBeVisible();
  await expect(page.getByText(physics)).toBeHidden();
});

test('the last owner can not leave, but delete the space', async ({ page, signIn, world }) => {
  await openSettings(page, signIn, 'admin', physics);
  await button(page, 'Leave').tap();
  await answer(page, 'Leave');
  await expect(page.getByText('At least one Owner needed.')).toBeVisible();

  await button(page, 'Delete').tap();
  await answer(page, 'Delete');
  await expect(page.getByText('Space deleted.')).toBeVisible();
  await expect(page.getByText(web)).toBeVisible();
  await expect(page.getByText(physics)).toBeHidden();
  await world.request('DELETE', /^\/courses\/1$/);
});

test('whoever was made a participant meanwhile no longer finds the settings of administrators', async ({
  page,
  signIn,
  world,
}) => {
  const setRole = (roleId: number) => askAs(world, 'admin', 'PATCH', '/courses/1/member/2', { isOwner: false, roleId });
  await setRole(11);
  await openSettings(page, signIn, 'member', physics);
  await open(page, 'Manage Members');
  await expect(page.getByText('Name (3)')).toBeVisible();
  await setRole(12);
  await page.goBack();
  await expect(page.getByText('Invite Members')).toBeHidden();
  await expect(page.getByText('Members', { exact: true })).toBeVisible();
});

test('what the service has done counts, though its answer was lost', async ({ page, signIn }) => {
  await openSettings(page, signIn, 'admin', physics);
  await page.route(/\/roles$|\/courses\/1$/, async (route) => {
    await route.fetch();
    await route.abort();
  });
  await open(page, 'Roles');
  await button(page, 'Add Role').tap();
  await page.getByRole('textbox', { name: 'Role Name (ko)' }).fill('조교');
  await page.getByRole('textbox', { name: 'Role Name (en)' }).fill('Tutor');
  await page.getByRole('button', { name: /^Access Level/ }).tap();
  await answer(page, 'Done');
  await button(page, 'Add Role').tap();
  await expect(button(page, 'Remove Tutor')).toBeVisible();
  await button(page, 'Back').tap();

  await open(page, 'Active/Inactive');
  await page.getByRole('switch').tap();
  await answer(page, 'Confirm');
  await expect(page.getByText('Space has been deactivated.')).toBeVisible();
  await expect(page.getByRole('switch')).not.toBeChecked();
  await button(page, 'Back').tap();

  await button(page, 'Delete').tap();
  await answer(page, 'Delete');
  await expect(page.getByText('Space deleted.')).toBeVisible();
  await expect(page.getByText(physics)).toBeHidden();
});

test('a switch turns at once; a no of the person or the service turns it back', async ({ page, signIn, world }) => {
  await openSettings(page, signIn, 'admin', physics);
  await open(page, 'Active/Inactive');
  const status = page.getByRole('switch', { name: 'Space status', includeHidden: true });
  await status.tap();
  await expect(status).not.toBeChecked();
  await answer(page, 'Cancel');
  await expect(status).toBeChecked();

  const endFault = await world.fault({ path: '/v3/courses/1', status: 500 });
  await status.tap();
  await answer(page, 'Confirm');
  await expect(page.getByText(failure)).toBeVisible();
  await expect(status).toBeChecked();
  await expect(page.getByText('Space is active.')).toBeVisible();
  await endFault();

  // Another administrator is teaching.
  const endSession = await world.fault({ path: '/v3/courses/1', status: 400, body: CourseDeactivateError });
  await status.tap();
  await answer(page, 'Confirm');
  await expect(page.getByText('Please end the ongoing live session first.')).toBeVisible();
  await endSession();

  await status.tap();
  await answer(page, 'Confirm');
  await expect(page.getByText('Space has been deactivated.')).toBeVisible();
  expect((await world.request('PATCH', /^\/v3\/courses\/1$/)).body).toEqual({ isActive: false });
  await page.goBack();
  await expect(head(page)).toBeDisabled();
});

test('what is still on its way for one space changes no other that is open by then', async ({
  page,
  signIn,
  world,
}) => {
  await openSettings(page, signIn, 'admin', physics);
  await open(page, 'Active/Inactive');
  const release = await world.fault({ method: 'PATCH', path: '/v3/courses/1', hold: true });
  await page.getByRole('switch', { name: 'Space status' }).tap();
  await answer(page, 'Confirm');
  await world.request('PATCH', /^\/v3\/courses\/1$/);
  await arrive(page, 'link', 'https://quorvel.example/course/2');
  const next = page.getByRole('button', { name: web }).last();
  await expect(next).toBeEnabled();
  await release();
  await expect(page.getByText('Space has been deactivated.')).toBeVisible();
  await expect(next).toBeEnabled();
});

test('contents and surveys go with their tabs, and come back unasked', async ({ page, signIn }) => {
  await openSettings(page, signIn, 'admin', physics);
  await open(page, 'Additional Features');
  const feature = page.getByRole('switch', { name: 'Add Content & Survey' });
  await feature.tap();
  await answer(page, 'OFF');
  await expect(page.getByText('This feature is deactivated.')).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('tab', { name: 'Survey' })).toBeHidden();

  await open(page, 'Additional Features');
  await feature.tap();
  await page.goBack();
  await expect(page.getByRole('tab', { name: 'Survey' })).toBeVisible();
});

test('participants may upload once somebody has written that they want it', async ({ page, signIn, world }) => {
  await openSettings(page, signIn, 'admin', physics);
  await open(page, 'Participant Permissions');
  await button(page, 'Allow').tap();
  const sheet = page.getByRole('dialog', { name: 'Allow Permission' });
  const grant = sheet.getByRole('button', { name: 'Allow Permission' });
  await sheet.getByRole('textbox').fill('allow permission');
  await expect(grant).toBeDisabled();
  await sheet.getByRole('textbox').fill('Allow Permission');
  const arriveAtLast = await world.fault({ method: 'PATCH', path: '/v3/courses/1', hold: true });
  await grant.tap();
  await expect(button(page, 'Allowed')).toBeDisabled();

  // The settings load the space before the service has heard of it.
  const before = (await world.requests('GET', /spaces\?isIA/)).length;
  await page.goBack();
  await expect.poll(async () => (await world.requests('GET', /spaces\?isIA/)).length).toBeGreaterThan(before);
  await arriveAtLast();
  await open(page, 'Participant Permissions');
  await expect(button(page, 'Allowed')).toBeDisabled();
  expect((await world.request('PATCH', /^\/v3\/courses\/1$/)).body).toEqual({ isCocreateActive: true });
});

test('name and logo are saved in the language that is shown, and a logo that got lost does not look saved', async ({
  page,
  signIn,
  world,
}) => {
  await openSettings(page, signIn, 'admin', physics);
  await open(page, 'Space Information');
  const name = page.getByRole('textbox', { name: 'Space Name' });
  await expect(name).toHaveValue(physics);
  const logo = button(page, 'Logo of the space').locator('img');
  const before = await logo.getAttribute('src');
  const pick = async () => {
    const chooser = page.waitForEvent('filechooser');
    await button(page, 'Logo of the space').tap();
    await (await chooser).setFiles('config/notification.png');
    await expect(logo).not.toHaveAttribute('src', before ?? '');
  };

  const endFault = await world.fault({ method: 'PUT', path: '/uploads/**', status: 403 });
  await pick();
  await name.fill('Physics II');
  await button(page, 'Save').tap();
  await expect(page.getByText(failure)).toBeVisible();
  await expect(logo).toHaveAttribute('src', before ?? '');
  const saved = { translations: [{ name: 'Physics II', representative: 'Emma Carter', language: 'en' }] };
  expect((await world.request('PATCH', /^\/v3\/courses\/1$/)).body).toEqual(saved);
  await endFault();

  await pick();
  await button(page, 'Save').tap();
  await expect(page.getByText('Saved')).toBeVisible();
  expect((await world.request('PATCH', /^\/v3\/courses\/1$/)).body).toEqual({
    ...saved,
    logoUrl: expect.stringMatching(/^space\/1-\d{13}\/notification\.png$/),
  });
});

test('a name that another administrator has changed meanwhile is not changed back', async ({ page, signIn, world }) => {
  await openSettings(page, signIn, 'admin', physics);
  await open(page, 'Space Information');
  const name = page.getByRole('textbox', { name: 'Space Name' });
  await expect(name).toHaveValue(physics);
  await page.goBack();
  const renamed = { name: 'Physics II', representative: '박지호', language: 'en' };
  await askAs(world, 'partner', 'PATCH', '/v3/courses/1', { translations: [renamed] });

  await open(page, 'Space Information');
  await expect(name).toHaveValue('Physics II');
  await page.getByRole('textbox', { name: 'Representative Name' }).fill('Emma');
  await button(page, 'Save').tap();
  await expect(page.getByText('Saved')).toBeVisible();
  expect((await world.request('PATCH', /^\/v3\/courses\/1$/)).body).toEqual({
    translations: [{ ...renamed, representative: 'Emma' }],
  });
});

test('a participant looks at the space, but changes nothing', async ({ page, signIn }) => {
  await openSettings(page, signIn, 'member', physics);
  await open(page, 'Space Information');
  await expect(page.getByRole('textbox', { name: 'Space Name' })).not.toBeEditable();
  await expect(button(page, 'Save')).toBeHidden();
  await page.goBack();
  await open(page, 'Members');
  await expect(page.getByText('박지호')).toBeVisible();
  await expect(page.getByText('partner@example.com')).toBeHidden();
  await expect(page.getByRole('tab', { name: 'Pending' })).toBeHidden();
  await expect(button(page, 'Edit')).toBeHidden();
});

test('what belongs to the space before never shows in the next one', async ({ page, signIn, world }) => {
  await openSettings(page, signIn, 'admin', physics);
  await open(page, 'Space Information');
  await expect(page.getByRole('textbox', { name: 'Space Name' })).toHaveValue(physics);
  await page.goBack();
  await expect(page.getByRole('textbox')).toBeHidden();
  await head(page).tap();
  const endFault = await world.fault({ method: 'GET', path: '/spaces/2', status: 500 });
  await page.getByRole('button', { name: web }).tap();
  await page.getByRole('tab', { name: 'Settings' }).tap();
  await open(page, 'Space Information');
  await expect(page.getByText(failure)).toBeVisible();
  await expect(page.getByRole('textbox')).toBeHidden();
  await endFault();
  await button(page, 'Retry').tap();
  await expect(page.getByRole('textbox', { name: 'Space Name' })).toHaveValue(web);
});

test('an account at the meeting service is connected in the browser, and disconnected', async ({
  page,
  signIn,
  world,
  platformCalls,
}) => {
  await openSettings(page, signIn, 'admin', physics);
  await open(page, 'Live Sessions');
  await button(page, 'Connect').tap();
  await expect.poll(() => platformCalls('links')).toHaveLength(1);
  const [call] = await platformCalls('links');
  await arrive(page, 'link', 'quorvelapp://zoom?zoomOAuthSuccess=false&code=403');
  await expect(page.getByText('connected to a different QUORVEL account')).toBeVisible();

  const back = await fetch(String(call?.args[0]), { redirect: 'follow' });
  expect(back.ok).toBe(true);
  await arrive(page, 'link', 'quorvelapp://zoom?zoomOAuthSuccess=true');
  await expect(page.getByText('connected on, ')).toBeVisible();

  await button(page, 'Disconnect').tap();
  await expect(button(page, 'Connect')).toBeVisible();
  await world.request('DELETE', /^\/courses\/1\/integrations$/);
});
