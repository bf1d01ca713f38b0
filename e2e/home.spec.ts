import { demoPassword } from '../service/demo/identities';
import { expect, test } from './fixtures';
import { physics, web } from './spaces';
import { drag } from './touch';

test('signs in with an e-mail address, and an outage takes nothing away', async ({ page, world }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Sign-in' }).tap();
  await page.getByRole('textbox', { name: 'Email' }).fill('member@example.com');
  await page.getByRole('textbox', { name: 'Password' }).fill(demoPassword);
  await page.getByRole('button', { name: 'Sign-in', exact: true }).tap();
  await expect(page.getByRole('tab', { name: 'My Space' })).toBeVisible();
  for (const name of [physics, web]) await expect(page.getByText(name)).toBeVisible();

  const endOutage = await world.fault({ path: '/**', drop: true });
  const asked = async () => (await world.requests('GET', /\/spaces\?isIA/)).length;
  const before = await asked();
  await drag(page, [200, 300], [200, 600]);
  // The browser asks again by itself when a connection breaks.
  await expect.poll(asked).toBeGreaterThan(before);
  await expect(page.getByLabel('refresh')).toBeHidden();
  await expect(page.getByText(physics)).toBeVisible();

  await endOutage();
  await drag(page, [200, 300], [200, 600]);
  await expect.poll(async () => (await world.requests('GET', /\/spaces\?isIA/)).at(-1)?.status).toBe(200);
  await page.getByText(physics).tap();
  await expect(page.getByRole('tab', { name: 'Community' })).toBeVisible();
});

test('a nervous finger opens a space once', async ({ page, signIn, world }) => {
  await signIn('member');
  await page.goto('/');
  await page.getByText(web).evaluate((row: HTMLElement) => {
    row.click();
    setTimeout(() => row.click());
  });
  await expect(page.getByText('Your task: Publishing a project')).toBeVisible();
  expect(await world.requests('GET', /^\/spaces\/2\/shortcuts$/)).toHaveLength(1);
});

test('an invitation into the open organisation is read and declined', async ({ page, signIn, world }) => {
  await signIn('member');
  await page.addInitScript(() => localStorage.setItem('WORKSPACE_ID', '2'));
  await page.goto('/');
  await page.getByRole('button', { name: 'Check Invitation' }).tap();
  await expect(page.getByText("You've been invited to a Space as a Participant")).toBeVisible();
  await page.getByRole('button', { name: 'Decline' }).tap();
  await page.getByRole('dialog').getByRole('button', { name: 'Decline' }).tap();
  await expect(page.getByText("You've been invited to a new Space!")).toBeHidden();
  await expect(page.getByText('Everyday English Club')).toBeVisible();
  expect(await world.request('POST', /invitation\/decline$/)).toMatchObject({ url: '/v4/spaces/5/invitation/decline' });
});

test('an invitation into another organisation is announced once', async ({ page, signIn, world }) => {
  await signIn('admin');
  const meeting = { courseName: 'Physics', liveSessionTitle: 'Momentum', meeting: { joinUrl: 'https://meet.example' } };
  await world.fault({ path: '/users/me/events', status: 200, body: [{ data: meeting }] });
  await page.goto('/');
  await expect(page.getByText('Physics: “Momentum”')).toBeVisible();
  await expect(page.getByText("You've been invited!")).toBeVisible();
  // It leaves the way to the organisations free.
  await page.getByRole('button', { name: 'Hanbit High School' }).tap({ trial: true });
  await page.getByRole('button', { name: 'Later' }).tap();
  await expect(page.getByText("You've been invited!")).toBeHidden();
  expect((await world.request('PATCH', /check-time$/)).body).toEqual({ ids: [expect.any(Number)] });
  await page.reload();
  await expect(page.getByText(physics)).toBeVisible();
  await expect(page.getByText("You've been invited!")).toBeHidden();
});

test.describe('on the smallest phone', () => {
  test.use({ viewport: { width: 320, height: 568 } });

  test('the texts of the tabs keep apart, also with the five of an administrator', async ({ page, signIn }) => {
    const smallestGap = async (texts: string[]) => {
      const boxes = await Promise.all(
        texts.map((text) => page.getByRole('tab', { name: text }).getByText(text, { exact: true }).boundingBox()),
      );
      return Math.min(...boxes.slice(1).map((box, index) => box!.x - boxes[index]!.x - boxes[index]!.width));
    };
    await signIn('admin');
    await page.goto('/');
    await page.getByRole('button', { name: 'Later' }).tap();
    expect(await smallestGap(['My Space', 'New Post', 'Notifications', 'More'])).toBeGreaterThan(4);
    await page.getByText(physics).tap();
    await expect(page.getByRole('tab', { name: 'Insights' })).toBeVisible();
    expect(await smallestGap(['Community', 'Content', 'Survey', 'Insights', 'Settings'])).toBeGreaterThan(4);
  });

  test('a title beside a long button is not broken within a word', async ({ page, signIn }) => {
    await signIn('member');
    await page.goto('/?screen=MySettingsScreen');
    const heightOf = async (title: string) => (await page.getByText(title, { exact: true }).boundingBox())!.height;
    await expect(page.getByText('Using Latest Version')).toBeVisible();
    expect(await heightOf('Version')).toBe(await heightOf('Language'));
  });
});
