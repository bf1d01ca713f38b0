import { customToken } from '../service/token';
import { arrive, button, expect, test } from './fixtures';
import { failure, openHome, web } from './spaces';

const ACCOUNT = { method: 'GET', path: '/users/current' };

const withoutProfile = { id: 2, email: 'member@example.com', language: 'en', isInactive: false, profile: null };
for (const [what, fault] of [
  ['is refused', { ...ACCOUNT, status: 401 }],
  ['comes without a record', { ...ACCOUNT, status: 200, body: null }],
  ['has lost its profile for a moment', { ...ACCOUNT, status: 200, body: withoutProfile }],
] as const)
  test(`a member whose account ${what} never sees the pages for newcomers`, async ({ page, world, signIn }) => {
    await page.clock.install();
    await openHome(page, signIn);
    const end = await world.fault(fault);
    // Else they would see their spaces again.
    await page.evaluate(() => localStorage.removeItem('LAST_HOME'));
    await page.reload();
    await expect(page.getByText("QUORVEL can't be reached")).toBeVisible();
    await page.clock.fastForward(9000);
    await expect(page).toHaveURL('/AuthLoginMainScreen');
    await end();
    await page.clock.fastForward(10_000);
    await expect(page.getByText(web)).toBeVisible();
  });

test('a mail that fails leaves the old password as it was', async ({ page, world }) => {
  await world.fault({ method: 'POST', path: '/users/reset-password', status: 503 });
  await page.goto('/');
  await button(page, 'Sign-in').click();
  await button(page, 'Forgot your password?').click();
  await expect(page.getByRole('heading', { name: 'Reset Password' })).toBeVisible();
  await page.getByRole('textbox', { name: 'Email' }).fill('member@example.com');
  await button(page, 'Next').click();
  await expect(page.getByText(failure)).toBeVisible();
  expect(await world.requests('DELETE', /salt/)).toEqual([]);
});

test('a screen that can not be drawn is reported, offers another try, and keeps nobody from the others', async ({
  page,
  signIn,
}) => {
  await page.addInitScript(() => {
    const reported: string[] = [];
    addEventListener('unhandledrejection', (event) => {
      event.preventDefault();
      reported.push(String(event.reason));
    });
    Object.assign(globalThis, { reported });
  });
  await page.route(/\/surveys\/v3\?/, async (route) => {
    const response = await route.fetch();
    const [survey] = await response.json();
    await route.fulfill({ response, json: [{ ...survey, questions: [null] }] });
  });
  await signIn('member');
  await page.goto('/');
  await page.getByText(web).tap();
  await page.getByRole('tab', { name: 'Survey' }).tap();
  await page.getByText('How is our pace?').tap();
  await expect(page.getByText(failure)).toBeVisible();
  const reports = () => page.evaluate(() => (globalThis as unknown as { reported: string[] }).reported.length);
  expect(await reports()).toBe(1);
  await button(page, 'Retry').tap();
  await expect.poll(reports).toBe(2);
  await button(page, 'Close').tap();
  await expect(page.getByText('Survey (Ongoing | Not Submitted)')).toBeVisible();
});

test('a post that cannot be drawn takes no other with it', async ({ page, signIn }) => {
  // The mistake is reported.
  await page.addInitScript(() => addEventListener('unhandledrejection', (event) => event.preventDefault()));
  await page.route(/\/posts\?(?!.*filter=pinned)/, async (route) => {
    const response = await route.fetch();
    const answer = await response.json();
    answer.data.list[0].attachments = [null];
    await route.fulfill({ response, json: answer });
  });
  await signIn('member');
  await page.goto('/');
  await page.getByText(web).tap();
  await expect(page.getByText('To read: Publishing a project')).toBeVisible();
  await expect(page.getByText('Pictures from our lesson')).toBeHidden();
});

test('a notification that could not be followed is tried again', async ({ page, world, signIn }) => {
  await openHome(page, signIn);
  const end = await world.fault({ path: '/v4/institutes/summary', status: 503 });
  await arrive(page, 'notification', { instituteId: '2', courseId: '4' });
  const question = page.getByRole('dialog');
  await expect(question).toBeVisible();
  await end();
  await question.getByRole('button', { name: 'Retry' }).click();
  await expect(page).toHaveURL('/Community');
});

test('whoever goes their own way is not fetched back by a link', async ({ page, world, signIn }) => {
  await openHome(page, signIn);
  const end = await world.fault({ path: '/v4/institutes/summary', hold: true });
  await arrive(page, 'link', 'https://quorvel.example/course/4');
  await world.request('GET', /^\/spaces\/4$/);
  await page.getByRole('tab', { name: 'More' }).click();
  await expect(page).toHaveURL('/More');
  await end();
  await expect.poll(async () => (await world.requests('GET', /summary/)).at(-1)?.status).toBe(200);
  await expect(page).toHaveURL('/More');
});

test('a link of an organisation asks before it changes the account', async ({ page, world, signIn }) => {
  await openHome(page, signIn);
  await page.evaluate(() => localStorage.setItem('NEXT_LINK', 'https://quorvel.example/course/9'));
  const link = `https://quorvel.example/auth/partner/connect?token=${customToken('new')}`;
  await arrive(page, 'link', link);
  await button(page, 'Cancel').click();
  await expect(page.getByRole('dialog')).toBeHidden();
  // Whoever has thought better of it follows it once more.
  await arrive(page, 'link', link);
  await page.getByRole('dialog').getByRole('button', { name: 'Sign-in' }).click();
  await expect(page).toHaveURL('/EmptyInstituteFullScreenModal');
  expect(await world.request('DELETE', /^\/users\/fcm$/)).toMatchObject({ user: 'member' });
  const kept = await page.evaluate(() => JSON.stringify(localStorage));
  expect(kept).not.toContain('partner/connect');
  expect(kept).not.toContain('course/9');
});

test('a link signs nobody in who has not asked for it', async ({ page }) => {
  await page.goto('/');
  await expect(page).toHaveURL('/AuthLoginMainScreen');
  await arrive(page, 'link', `quorvelapp://auth/partner/connect?token=${customToken('new')}`);
  const question = page.getByRole('dialog', { name: 'Sign-in with SSO' });
  await button(question, 'Cancel').tap();
  await expect(question).toBeHidden();
  await expect(page).toHaveURL('/AuthLoginMainScreen');
  await expect(button(page, 'Sign-in')).toBeVisible();
  expect(await page.evaluate(() => Object.keys(localStorage).join())).not.toContain('authUser');
});

test('an invitation that was accepted unheard leads into its space; declining asks once', async ({
  page,
  world,
  signIn,
}) => {
  await page.addInitScript(() => localStorage.setItem('WORKSPACE_ID', '2'));
  await signIn('member');
  await page.goto('/');
  await button(page, 'Check Invitation').click();
  await button(page, 'Decline').dblclick();
  await expect(page.getByRole('dialog')).toHaveCount(1);
  await button(page, 'Cancel').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  const end = await world.fault({ path: '/v4/institutes/summary', status: 503 });
  await button(page, 'Join Space').click();
  await expect(page.getByText(failure)).toBeVisible();
  await end();
  await expect(page.getByRole('alert')).toBeHidden();
  await button(page, 'Join Space').click();
  await expect(page).toHaveURL('/Community');
});
