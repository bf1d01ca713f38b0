import { arrive, askAs, button, expect, test } from './fixtures';
import { physics, web } from './spaces';
import { drag } from './touch';

test.describe('with a new version', () => {
  test.use({ hasSeenTour: false });

  test('a tour leads through the home tabs, once', async ({ page, signIn }) => {
    await signIn('member');
    await page.goto('/');
    await page.getByRole('button', { name: 'Meet Now' }).tap();
    await expect(page.getByText('Newly improved Organization is here!')).toBeVisible();

    for (const tab of ['New Post', 'Notifications', 'More']) {
      await page.getByRole('button', { name: 'Next', exact: true }).tap();
      await expect(page.getByRole('tab', { name: tab, includeHidden: true })).toHaveAttribute('aria-selected', 'true');
    }
    await page.getByRole('button', { name: 'Got it' }).tap();
    await expect(page.getByText('4/4')).toBeHidden();

    await page.reload();
    await expect(page.getByText(web)).toBeVisible();
    await expect(page.getByRole('button', { name: 'Meet Now' })).toBeHidden();
  });

  test('whoever has gone on already is not disturbed', async ({ page, signIn, world }) => {
    await signIn('member');
    await page.goto('/');
    await page.getByRole('button', { name: 'Learn More' }).tap();
    const institutes = await world.fault({ path: '/v4/institutes/summary', hold: true });
    await page.reload();
    await page.getByText(web).tap();
    await expect(page).toHaveURL('/Community');
    const answered = page.waitForResponse(/summary$/);
    await institutes();
    await (await answered).finished();
    await page.evaluate(() => new Promise((resolve) => requestIdleCallback(resolve)));
    await page.goBack();
    await expect(page).toHaveURL('/My%20Space');
    await expect(page.getByRole('button', { name: 'Meet Now' })).toBeHidden();
  });

  test('a dialog makes way for what is opened from outside', async ({ page, signIn }) => {
    await signIn('member');
    await page.goto('/');
    await expect(page.getByRole('button', { name: 'Meet Now' })).toBeVisible();
    await arrive(page, 'link', 'https://quorvel.example/course/1/community/7');
    await expect(page).toHaveURL(/postIndex=7/);
    await expect(page.getByRole('button', { name: 'Meet Now' })).toBeHidden();
  });
});

const meeting = (courseName: string, liveSessionTitle: string) => ({
  data: { courseName, liveSessionTitle, meeting: { joinUrl: `https://meet.example/${courseName}` } },
});

test('a banner tells of live meetings until it is closed', async ({ page, world, signIn, platformCalls }) => {
  await signIn('member');
  const body = [meeting('Physics', 'Momentum'), meeting('Studio', 'Forms')];
  await world.fault({ path: '/users/me/events', status: 200, body });
  await page.goto('/');
  await expect(page.getByText('Physics: “Momentum”')).toBeVisible();
  await page.getByRole('button', { name: 'Next' }).tap();
  await expect(page.getByText('Studio: “Forms”')).toBeVisible();
  await page.getByRole('button', { name: 'Join' }).tap();
  expect(await platformCalls('links')).toMatchObject([{ args: ['https://meet.example/Studio'] }]);

  await page.getByText(web).tap();
  await expect(page).toHaveURL('/Community');
  await page.goBack();
  await page.getByRole('button', { name: 'Close' }).tap();
  await expect(page.getByText('A live session is happening')).toBeHidden();
});

test('whoever wants nothing to move reads on about a meeting with their finger', async ({ page, world, signIn }) => {
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await signIn('member');
  await world.fault({ path: '/users/me/events', status: 200, body: [meeting('Physics', 'Momentum')] });
  await page.goto('/');
  const title = page.getByText('Physics: “Momentum”');
  const join = (await button(page, 'Join').boundingBox())!;
  const end = async () => {
    const { x, width } = (await title.boundingBox())!;
    return x + width;
  };
  expect(await end()).toBeGreaterThan(join.x);
  await drag(page, [join.x - 20, join.y + 10], [0, join.y + 10]);
  await expect.poll(end).toBeLessThan(join.x);
});

test('whoever has no organisation is shown the ways in, and comes home once there is one', async ({
  page,
  signIn,
  world,
  platformCalls,
}) => {
  await page.clock.install();
  await signIn('new');
  await page.goto('/');
  await expect(page.getByRole('button', { name: 'Join Space' })).toBeVisible();
  await page.keyboard.press('Escape');
  expect(await platformCalls('backButton')).toMatchObject([{ call: 'leaveApp' }]);
  await page.getByRole('button', { name: 'Join Space' }).tap();
  await expect(page).toHaveURL('/CreateSpaceTypeCodeFullScreenModal');

  await askAs(world, 'new', 'POST', '/v3/courses/member', { entryCode: 'LEARN1', roleId: 12 });
  const asked = async () => (await world.requests('GET', /summary$/)).length;
  const before = await asked();
  await page.clock.runFor(31_000);
  await expect.poll(asked).toBeGreaterThan(before);
  await page.goBack();
  await expect(page).toHaveURL('/My%20Space');
  await expect(page.getByText(physics)).toBeVisible();
});

test('a newcomer joins the space that invites them, and the way back leads home', async ({ page, signIn, world }) => {
  await askAs(world, 'admin', 'POST', '/courses/1/invitation', [{ roleId: 12, email: 'new@example.com' }]);
  await signIn('new');
  await page.goto('/');
  await expect(page.getByText("You've been invited to a Space as a Participant")).toBeVisible();
  await page.getByRole('button', { name: 'Join Space' }).last().tap();
  await expect(page.getByRole('tab', { name: 'Community' })).toBeVisible();
  await expect(page.getByText('Shall we create a Space together?')).toHaveCount(0);
  await page.goBack();
  await expect(page).toHaveURL('/My%20Space');
  await expect(page.getByRole('button', { name: physics })).toBeVisible();
});
