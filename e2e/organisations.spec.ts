import type { Page } from '@playwright/test';

import { arrive, button, expect, test } from './fixtures';
import { failure, openHome, web } from './spaces';

const [school, studio] = ['Hanbit High School', 'Riverside Learning Studio'];

async function choose(page: Page, from: string, to: string) {
  await page.getByRole('button', { name: from }).tap();
  await expect(page.getByRole('heading', { name: 'My Organization' })).toBeVisible();
  await page.getByRole('button', { name: to }).last().tap();
  await expect(page.getByRole('heading', { name: 'My Organization' })).toBeHidden();
}

test('another organisation shows its own name and nothing of the one before, also after the next start', async ({
  page,
  world,
  signIn,
}) => {
  await openHome(page, signIn);
  const arrive = await world.fault({ path: '/v4/institutes/2/spaces', hold: true });
  await choose(page, school, studio);
  await expect(page.getByRole('button', { name: studio })).toBeVisible();
  await expect(page.getByText(web)).toBeHidden();
  await arrive();
  await expect(page.getByText('Everyday English Club')).toBeVisible();

  const asked = async () => (await world.requests('GET', /\/institutes\/2\/spaces/)).length;
  const before = await asked();
  await choose(page, studio, studio);
  await expect.poll(asked).toBe(before + 1);

  await page.reload();
  await expect(page.getByText('Everyday English Club')).toBeVisible();
});

test('a link into another organisation does not change where the next start begins', async ({
  page,
  world,
  signIn,
}) => {
  await openHome(page, signIn);
  await arrive(page, 'link', 'https://quorvel.example/course/4');
  await expect(page).toHaveURL('/Community');
  await world.request('PATCH', /institutes\/2\/visit/);
  await world.fault({ path: '/v4/institutes/**', hold: true });
  await page.goto('/');
  await expect(page.getByText(web)).toBeVisible();
});

test('a list of organisations that comes late leads nobody back', async ({ page, world, signIn }) => {
  await openHome(page, signIn);
  const late = await world.fault({ path: '/v4/institutes/summary', hold: true, times: 1 });
  const asked = page.waitForRequest(/summary$/);
  await page.reload();
  await asked;
  await page.getByRole('button', { name: school }).tap();
  await button(page, 'Join Space').tap();
  await page.getByRole('textbox').fill('LEARN5');
  await button(page, 'Next').tap();
  await expect(page.getByText('Weekend Urban Ecology')).toBeVisible();
  await button(page, 'Next').last().tap();
  await page.getByRole('radio', { name: 'Student' }).tap();
  await button(page, 'Join Space').last().tap();
  await expect(page).toHaveURL('/Community');
  const answered = page.waitForResponse(/summary$/);
  await late();
  await (await answered).finished();
  await page.evaluate(() => new Promise((resolve) => requestIdleCallback(resolve)));
  await page.goBack();
  await expect(page.getByRole('button', { name: studio })).toBeVisible();
});

test('whoever has lost their last organisation finds the invitation into another', async ({ page, world, signIn }) => {
  await signIn('admin');
  await page.goto('/');
  await button(page, 'Later').tap();
  await world.fault({ path: '/v4/institutes/summary', status: 200, body: [] });
  await page.reload();
  await expect(page).toHaveURL('/HomeSpaceInvitationScreen');
});

test('an organisation that invites is looked at as a member', async ({ page, world, signIn }) => {
  await signIn('admin');
  await page.goto('/');
  await button(page, 'Check Now').tap();
  await expect(page.getByRole('heading', { name: 'My Organization' })).toBeVisible();
  await expect(button(page, 'Later')).toBeHidden();
  const endOutage = await world.fault({ path: '/v4/institutes/summary', status: 503 });
  await button(page, 'Check Now').tap();
  await expect(page.getByText(failure)).toBeVisible();
  await endOutage();
  // They are a member by now, though nobody has told them.
  await world.fault({ path: '/v4/institutes/2/members', status: 409 });
  await button(page, 'Check Now').tap();
  await expect(page.getByRole('button', { name: studio })).toBeVisible();
  await expect(button(page, 'Check Invitation')).toBeVisible();

  await page.reload();
  await page.getByRole('button', { name: studio }).tap();
  await expect(page.getByRole('button', { name: school })).toBeVisible();
  await expect(button(page, 'Check Now')).toBeHidden();
});

test('a declined organisation is gone, unless the service refuses', async ({ page, world, signIn }) => {
  await signIn('admin');
  await page.goto('/');
  await button(page, 'Check Now').tap();
  const decline = async () => {
    await button(page, 'Decline').tap();
    await page.getByRole('dialog').getByRole('button', { name: 'Decline' }).tap();
    await expect(page.getByRole('dialog')).toBeHidden();
  };
  const endRefusal = await world.fault({ path: '/v4/spaces/*/invitation/decline', status: 500 });
  await decline();
  await expect(page.getByText(failure)).toBeVisible();
  await endRefusal();
  await decline();
  await expect(page.getByText(studio)).toBeHidden();
  await expect.poll(async () => (await world.requests('POST', /5\/invitation\/decline$/)).at(-1)?.status).toBe(200);
});
