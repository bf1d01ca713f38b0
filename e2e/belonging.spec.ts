import type { Page } from '@playwright/test';

import { arrive, askAs, button, expect, test, type World } from './fixtures';
import { failure, openSpace, physics, web } from './spaces';
import { composer, followToPost, waitForNews } from './thread';

const MEMBER = 2;
const remove = (world: World) => askAs(world, 'admin', 'PATCH', `/courses/1/member/${MEMBER}`, { status: 'BANNED' });

for (const [what, happen] of [
  ['whoever was removed from a space', remove],
  ['whoever is in a space that was deleted', (world: World) => askAs(world, 'admin', 'DELETE', '/courses/1')],
] as const)
  test(`${what} is led back to the others`, async ({ page, world, signIn }) => {
    await signIn('member');
    // What is half written elsewhere holds nobody up.
    await followToPost(page, 96);
    await composer(page).fill('To be continued');
    await arrive(page, 'link', 'https://quorvel.example/course/1/community/93');
    await expect(composer(page)).toHaveValue('');
    await button(page, 'More').tap();
    await happen(world);
    await waitForNews(page);
    await expect(page.getByText('You are not participating in that space.')).toBeVisible();
    await expect(page.getByRole('tab', { name: 'My Space' })).toBeVisible();
    await expect(page.getByRole('dialog')).toBeHidden();
    await expect(page.getByText(web)).toBeVisible();
    await expect(page.getByText(physics)).toBeHidden();
  });

/** What another phone or the support does to the sign-in. */
async function changeSignIn(world: World, action: 'update' | 'delete', change: object = {}) {
  const accounts = `${world.signIn}/identitytoolkit.googleapis.com/v1/projects/demo-quorvel/accounts:${action}`;
  const body = JSON.stringify({ localId: 'member', ...change });
  const headers = { authorization: 'Bearer owner', 'content-type': 'application/json' };
  expect((await fetch(accounts, { method: 'POST', headers, body })).ok).toBe(true);
}

async function deleteAccount(world: World) {
  await askAs(world, 'member', 'DELETE', '/users/', { requestDeleteUser: [] });
  await changeSignIn(world, 'delete');
}

async function endSession(world: World) {
  await changeSignIn(world, 'update', { disableUser: true });
  await world.fault({ path: '/**', status: 401 });
}

for (const [what, happen] of [
  ['account was deleted on another phone', deleteAccount],
  ['session has ended', endSession],
] as const)
  test(`whose ${what} gets to the sign-in, and loses no word without being asked`, async ({ page, world, signIn }) => {
    await signIn('member');
    await followToPost(page, 93);
    await composer(page).fill('Where is the key?');
    await happen(world);
    await waitForNews(page);
    const question = page.getByRole('dialog', { name: "Sign in again to confirm that it's you." });
    await button(question, 'Sign-in').tap();
    await button(page, 'Cancel').tap();
    await expect(composer(page)).toHaveValue('Where is the key?');

    await page.clock.runFor(60_000);
    await button(question, 'Sign-in').tap();
    await button(page, 'Leave').tap();
    await expect(page).toHaveURL('/AuthLoginMainScreen');
    await button(page, 'Sign-in').tap();
    await expect(page.getByLabel('Email')).toBeVisible();
  });

async function removeWhileWriting(page: Page, world: World) {
  await followToPost(page, 93);
  await composer(page).fill('Where is the key?');
  await remove(world);
  await waitForNews(page);
  await expect(page.getByText('You are not participating in that space.')).toBeVisible();
}

test('who is writing in a space that they were removed from is led out once they go on', async ({
  page,
  world,
  signIn,
}) => {
  await signIn('member');
  await removeWhileWriting(page, world);
  await page.clock.runFor(5000);
  // Nobody may have looked by then.
  await button(page, 'Send').tap();
  await expect(page.getByText('You are not participating in that space.')).toBeVisible();
  await expect(composer(page)).toHaveValue('Where is the key?');
  await page.goBack();
  await page.clock.runFor(5000);
  await expect(page.getByRole('tab', { name: 'My Space' })).toBeVisible();
});

test('who is let in again before they have gone on stays', async ({ page, world, signIn }) => {
  await signIn('member');
  await removeWhileWriting(page, world);
  await askAs(world, 'admin', 'PATCH', `/courses/1/member/${MEMBER}`, { status: 'PARTICIPATING' });
  const spaces = async () => (await world.requests('GET', /^\/v4\/institutes\/1\/spaces/)).length;
  const before = await spaces();
  await composer(page).fill('');
  await page.clock.runFor(5000);
  await expect.poll(spaces).toBeGreaterThan(before);
  await composer(page).fill('Here it is');
  await button(page, 'Send').tap();
  await expect(page.getByText('Here it is', { exact: true }).last()).toBeVisible();
});

test('whoever has gone home from a space hears no more of it', async ({ page, world, signIn }) => {
  await signIn('member');
  await openSpace(page, 'member', physics);
  await button(page, 'Back').tap();
  await page.getByRole('tab', { name: 'More' }).tap();
  await remove(world);
  const asked = async () => (await world.requests('GET', /^\/users\/current$/)).length;
  const before = await asked();
  await world.fault({ path: '/users/*/provider', status: 404 });
  await button(page, 'Account Settings').tap();
  await expect.poll(asked).toBe(before + 1);
  await button(page, 'Account Information').tap();
  await expect(page).toHaveURL('/MySettingsAccountInfoScreen');
  await expect(page.getByText('You are not participating in that space.')).toHaveCount(0);
});

test('one refused thing and an outage lead nobody out, and are asked about once', async ({ page, world, signIn }) => {
  await signIn('member');
  await followToPost(page, 93);
  const spaces = /^\/v4\/institutes\/1\/spaces/;
  const before = (await world.requests('GET', spaces)).length;
  await world.fault({ method: 'POST', path: '/chats', status: 403 });
  for (const text of ['One', 'Two']) {
    await composer(page).fill(text);
    await button(page, 'Send').tap();
    await page.clock.runFor(1000);
    await expect(page.getByText(failure)).toBeVisible();
    await page.clock.runFor(5000);
  }
  expect((await world.requests('GET', spaces)).length - before).toBe(1);

  await page.clock.runFor(60_000);
  await world.fault({ path: '/v4/institutes/**', status: 503 });
  await button(page, 'Send').tap();
  await expect.poll(async () => (await world.requests('GET', spaces)).length - before).toBe(2);
  await page.clock.runFor(1000);
  await expect(composer(page)).toHaveValue('Two');
});

test('whoever no longer leads a space learns it by the first refusal, and can still send what they wrote', async ({
  page,
  world,
  signIn,
}) => {
  const play = (roleId: number) => askAs(world, 'admin', 'PATCH', `/courses/1/member/${MEMBER}`, { roleId });
  await play(11);
  await signIn('member');
  await openSpace(page, 'member', physics);
  await button(page, 'Start sharing your thoughts!').tap();
  await page.getByRole('textbox', { name: 'Start sharing your thoughts!' }).fill('Hello');
  await button(page, 'Add Tag').tap();
  await button(page, '질문').last().tap();
  await button(page, 'Done').tap();
  await page.getByRole('checkbox', { name: 'Pin' }).tap();
  await play(12);
  await button(page, 'Send').tap();
  await expect(page.getByRole('checkbox', { name: 'Anonymous' })).toBeVisible();
  await button(page, 'Send').tap();
  await expect(page.getByText('Post has been created')).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('tab', { name: 'Insights' })).toBeHidden();
});
