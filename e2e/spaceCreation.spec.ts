import type { Page } from '@playwright/test';

import { arrive, button, expect, sessionKey, sessionOf, test, type Person, type World } from './fixtures';
import { answer, failure, open, physics, type SignIn } from './spaces';
import { tapBoth } from './touch';

/** Hands the phone to somebody else, who is signed in. */
async function handTo(page: Page, world: World, person: Person) {
  const session = [sessionKey, await sessionOf(world, person)] as const;
  await page.evaluate(([key, text]) => localStorage.setItem(key, text), session);
  await page.goto('/');
}

const club = 'Chess club';

async function writeSpace(page: Page, name = club) {
  await page.getByRole('textbox', { name: 'Space Name' }).fill(name);
  await page.getByRole('tab', { name: 'Role', exact: true }).tap();
  const role = page.getByRole('radio', { name: 'Instructor' });
  // The page is still on its way there, and a touch may only stop it.
  await expect(async () => {
    await role.tap();
    await expect(role).toBeChecked({ timeout: 500 });
  }).toPass();
}

/** Somebody without an organisation begins a space in a free one. */
async function beginFreeSpace(page: Page, signIn: SignIn) {
  await signIn('new');
  await page.goto('/');
  await button(page, 'Create Space').tap();
  await page.getByRole('button', { name: /^Create Space in Free Organization/ }).tap();
  await page.getByRole('radio', { name: 'Academy' }).tap();
}

test('a space is created, shared, joined by somebody else, left by them and deleted by its owner', async ({
  page,
  context,
  signIn,
  world,
}) => {
  test.slow();
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await beginFreeSpace(page, signIn);
  await writeSpace(page);
  // The service would refuse a space with a name that is nothing but a blank.
  await page.getByRole('textbox', { name: 'Enter the Participant Role name.' }).fill(' ');
  await page.getByRole('textbox', { name: 'Enter the Tag name here.' }).fill('Openings ');
  await tapBoth(page.getByRole('radio', { name: 'TA', exact: true }), button(page, 'Create'));
  await button(page, 'Invite via Code/Link').tap();
  expect((await world.request('POST', /^\/v3\/courses$/)).body).toMatchObject({
    instituteType: 'ACADEMY',
    instituteLogoUrl: expect.stringMatching(/^institute\/logo\/3\/.+\.png$/),
    translations: [{ name: club, representative: 'Noah Bennett', language: 'en' }],
    establisherRole: { permission: 'ADMIN', translations: [{ name: 'TA', language: 'en' }] },
    roles: expect.not.arrayContaining([expect.objectContaining({ translations: [{ name: ' ', language: 'en' }] })]),
    // It was written, though never added.
    categories: expect.arrayContaining([{ translations: [{ name: 'Openings', language: 'en' }] }]),
  });
  await open(page, 'Whoever uses it joins as Participant.');
  await button(page, 'Copy Participant Code/Link').tap();
  const copied = () => page.evaluate(() => navigator.clipboard.readText());
  await expect.poll(copied).toContain('Link');
  const link = (await copied()).split(' ').at(-1)!;

  await handTo(page, world, 'member');
  await page.getByRole('button', { name: 'Hanbit High School' }).tap();
  await open(page, 'Join Space');
  await page.getByRole('textbox', { name: 'Invitation Code' }).fill(link);
  await button(page, 'Next').tap();
  await expect(page.getByText('You are joining as a Participant')).toBeVisible();
  await button(page, 'Next').tap();
  await page.getByRole('radio', { name: 'Participant' }).tap();
  await button(page, 'Join Space').tap();
  await page.getByRole('tab', { name: 'Settings' }).tap();
  await button(page, 'Leave').tap();
  await answer(page, 'Leave');
  await expect(page.getByText(physics)).toBeVisible();

  await handTo(page, world, 'new');
  await page.getByText(club).tap();
  await page.getByRole('tab', { name: 'Settings' }).tap();
  await open(page, 'Manage Members');
  await expect(page.getByText('No Members')).toBeVisible();
  await page.goBack();
  await button(page, 'Delete').tap();
  await answer(page, 'Delete');
  await expect(page.getByRole('tab', { name: 'My Space' })).toBeVisible();
  await expect(page.getByText(club)).toBeHidden();
});

test('what is written outlives a refused creation, a link and a press on back, which then leads home', async ({
  page,
  signIn,
  world,
}) => {
  await beginFreeSpace(page, signIn);
  await writeSpace(page);
  const endFault = await world.fault({ path: '/v3/courses', status: 500 });
  await button(page, 'Create').tap();
  await expect(page.getByText(failure)).toBeVisible();
  await endFault();
  await page.goBack();
  await answer(page, 'Cancel');
  await arrive(page, 'link', 'https://quorvel.example/main/search?entryCode=LEARN1');
  await expect(page.getByRole('textbox').last()).toHaveValue('LEARN1');
  await page.goBack();
  await expect(page.getByRole('textbox', { name: 'Space Name' })).toHaveValue(club);
  await button(page, 'Create').tap();
  await expect(page.getByText('to new space?')).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('tab', { name: 'My Space' })).toBeVisible();
  await expect(page.getByText(club)).toBeVisible();
});

test('whoever follows a link while their space is created stays there, and finds the space on the way back', async ({
  page,
  signIn,
  world,
}) => {
  await beginFreeSpace(page, signIn);
  await writeSpace(page);
  const create = await world.fault({ method: 'POST', path: '/v3/courses', hold: true });
  await button(page, 'Create').tap();
  await world.request('POST', /^\/v3\/courses$/);
  await arrive(page, 'link', 'https://quorvel.example/main/search?entryCode=LEARN1');
  const code = page.getByRole('textbox').last();
  await expect(code).toHaveValue('LEARN1');
  const created = page.waitForResponse(/\/v3\/courses$/);
  await create();
  await (await created).finished();
  await page.clock.runFor(1000);
  await expect(code).toHaveValue('LEARN1');
  await page.goBack();
  await expect(page.getByText('to new space?')).toBeVisible();
});

for (const isCorrected of [false, true])
  test(`a space whose answer was lost ${isCorrected ? 'stays beside what is written next' : 'is not created a second time'}`, async ({
    page,
    signIn,
    world,
  }) => {
    await beginFreeSpace(page, signIn);
    await writeSpace(page);
    let endOutage = () => Promise.resolve();
    await page.route(/\/v3\/courses$/, async (route) => {
      await route.fetch();
      // Nobody can be asked what has become of it.
      endOutage = await world.fault({ path: '/v4/institutes/summary', drop: true });
      await route.abort();
    });
    await button(page, 'Create').tap();
    await expect(page.getByText(failure)).toBeVisible();
    await endOutage();
    await page.unroute(/\/v3\/courses$/);
    if (isCorrected) {
      await page.getByRole('tab', { name: 'Space', exact: true }).tap();
      await page.getByRole('textbox', { name: 'Space Name' }).fill('Chess circle');
    }
    await button(page, 'Create').tap();
    await expect(page.getByText('to new space?')).toBeVisible();
    await button(page, 'Next Time').tap();
    await button(page, 'Back').tap();
    for (const name of isCorrected ? [club, 'Chess circle'] : [club]) await expect(page.getByText(name)).toHaveCount(1);
    expect(await world.requests('POST', /^\/v3\/courses$/)).toHaveLength(isCorrected ? 2 : 1);
  });

test('a space keeps a role for each level, and its founder one that is there', async ({ page, signIn }) => {
  await beginFreeSpace(page, signIn);
  // A star tells what is still to be filled in while the button rests.
  for (const asked of ['Where will you use the space?', 'Space Name', 'Representative Name', "What's my Role?"])
    await expect(page.getByText(asked, { exact: true }).locator('+ svg')).toBeAttached();
  await writeSpace(page);
  const role = page.getByRole('textbox', { name: 'Enter the Admin Role name.' });
  await role.fill('Tutor');
  await page
    .getByRole('button', { name: /^Add, / })
    .first()
    .tap();
  await expect(role).toHaveValue('');
  await page.getByRole('radio', { name: 'Tutor' }).tap();
  await expect(button(page, 'Create')).toBeEnabled();
  await button(page, 'Remove Tutor').tap();
  await expect(button(page, 'Create')).toBeDisabled();
  await tapBoth(button(page, 'Remove TA'), button(page, 'Remove Instructor'));
  await expect(button(page, 'Remove Instructor')).toBeHidden();
  await expect(button(page, 'Remove TA')).toBeHidden();
  await button(page, 'Remove Participant').tap();
  await expect(page.getByText('At least one role is needed per access level.')).toBeVisible();
});

test('a member creates a space with the code of a premium organisation, which is kept for the next one', async ({
  page,
  signIn,
  world,
}) => {
  await signIn('new');
  await page.goto('/');
  await button(page, 'Create Space').tap();
  await page.getByRole('button', { name: /^Create Space in Premium Organization/ }).tap();
  const code = page.getByRole('textbox', { name: 'Space Creation Code' });
  await code.fill('nonsense');
  await button(page, 'Create Premium Space').tap();
  await expect(page.getByText('Invalid code.')).toBeVisible();
  const endFault = await world.fault({ path: '/institutes/preset', drop: true });
  await button(page, 'Create Premium Space').tap();
  await expect(page.getByText(failure)).toBeVisible();
  await endFault();
  await code.fill('hanbit27');
  await button(page, 'Create Premium Space').tap();

  await page.getByRole('textbox', { name: 'Space Name' }).fill(club);
  await page.getByRole('checkbox', { name: /Allow permission to upload content/ }).tap();
  await answer(page, 'Confirm');
  await page.getByRole('radio', { name: 'Assistant' }).tap();
  await button(page, 'Create').tap();
  await button(page, 'Next Time').tap();
  await expect(page.getByRole('tab', { name: 'Insights' })).toBeVisible();
  const { body } = await world.request('POST', /^\/v3\/courses\/premium$/);
  expect(body).toMatchObject({ instituteId: 1, code: 'HANBIT27', isCocreateActive: true });
  expect(JSON.stringify(body)).not.toContain('"id"');

  await page.getByRole('button', { name: 'Back' }).tap();
  await page.getByRole('button', { name: /Hanbit High School/ }).tap();
  await open(page, 'Create Space');
  await page.getByRole('button', { name: /^Hanbit High School, / }).tap();
  await expect(page.getByRole('textbox', { name: 'Space Name' })).toHaveValue('');
});

/** The way of a newcomer with a code to the last step into a space. */
async function chooseRole(page: Page, signIn: SignIn) {
  await signIn('new');
  await page.goto('/');
  await button(page, 'Join Space').tap();
  await page.getByRole('textbox', { name: 'Invitation Code' }).fill('learn1');
  await button(page, 'Next').tap();
  await page.getByText('You are joining as a Participant').waitFor();
  await button(page, 'Next').tap();
  await page.getByRole('radio', { name: 'Student' }).tap();
}

async function writeFreeSpace(page: Page, signIn: SignIn) {
  await beginFreeSpace(page, signIn);
  await writeSpace(page);
}

const firstSpaces = [
  ['Join Space', '/v3/courses/member', physics, chooseRole],
  ['Create', '/v3/courses', club, writeFreeSpace],
] as const;
for (const [last, path, space, goThere] of firstSpaces)
  test(`a newcomer who leaves after "${last}" is not welcomed once more, but finds the space`, async ({
    page,
    signIn,
    world,
  }) => {
    await goThere(page, signIn);
    const arrive = await world.fault({ method: 'POST', path, hold: true });
    await button(page, last).tap();
    await world.request('POST', new RegExp(`^${path}$`));
    await expect(async () => {
      await page.goBack();
      await expect(page).toHaveURL(/EmptyInstitute/, { timeout: 500 });
    }).toPass();
    await arrive();
    await expect(page.getByText(space)).toBeVisible();
    await expect(page).not.toHaveURL(/EmptyInstitute/);
  });

test('a saved code that the organisation has changed is replaced by the new one', async ({ page, signIn, world }) => {
  await chooseRole(page, signIn);
  await button(page, 'Join Space').tap();
  await page.getByRole('tab', { name: 'Community' }).waitFor();

  const saved = { id: 1, instituteId: 1, code: 'OLD1', isCodeActive: true, isExpired: false, translations: [] };
  const institute = { ...saved, logoUrl: '', translations: [{ language: 'en', name: 'Hanbit High School' }] };
  await world.fault({ method: 'GET', path: '/users/premium-history', status: 200, body: [institute] });
  await page.goto('/');
  await page.getByRole('button', { name: /Hanbit High School/ }).tap();
  await open(page, 'Create Space');
  await page.getByRole('button', { name: /^Hanbit High School, / }).tap();
  await expect(page.getByRole('heading', { name: 'Change Space Creation Code' })).toBeVisible();
  await answer(page, 'Reset');
  await page.getByRole('textbox', { name: 'Space Creation Code' }).fill('HANBIT27');
  await button(page, 'Reset').tap();
  await expect(page.getByRole('textbox', { name: 'Space Name' })).toBeVisible();
  expect((await world.request('POST', /^\/users\/premium-history$/)).body).toEqual({
    instituteId: 1,
    code: 'HANBIT27',
  });
});

test('a participant who could not join as an administrator is not let in as one', async ({ page, signIn, world }) => {
  await signIn('member');
  await page.goto('/');
  await expect(page.getByText(physics)).toBeVisible();
  await arrive(page, 'link', 'https://quorvel.example/main/search?entryCode=TEACH1');
  await button(page, 'Next').tap();
  await expect(page.getByText('You are joining as an Admin')).toBeVisible();
  await button(page, 'Next').tap();
  await page.getByRole('radio', { name: 'Teacher' }).tap();
  await world.fault({ method: 'POST', path: '/v3/courses/member', status: 500 });
  await button(page, 'Join Space').tap();
  await expect(page.getByRole('alert')).toContainText(failure);
});

test('the owner of an organisation creates a space in it without a code', async ({ page, signIn, world }) => {
  await signIn('admin');
  await page.goto('/');
  await button(page, 'Later').tap();
  await page.getByRole('button', { name: /Hanbit High School/ }).tap();
  await open(page, 'Create Space');
  await page.getByRole('button', { name: /^Hanbit High School, / }).tap();
  await writeSpace(page);
  await button(page, 'Create').tap();
  await button(page, 'Invite via Email').tap();
  await expect(page.getByRole('textbox', { name: 'Email' })).toBeVisible();
  await button(page, 'Back').tap();
  await expect(page.getByRole('button', { name: club })).toBeVisible();
  expect((await world.request('POST', /^\/v3\/courses\/premium$/)).body).toMatchObject({ instituteId: 1 });
});

test('a link with a code fills the field, and so does a second one from further on', async ({ page, signIn }) => {
  await signIn('new');
  await page.goto('/');
  await expect(button(page, 'Join Space')).toBeVisible();
  const code = page.getByRole('textbox', { name: 'Invitation Code' });
  await arrive(page, 'link', 'https://quorvel.example/main/search?entryCode=TEACH1');
  await expect(code).toHaveValue('TEACH1');
  await button(page, 'Next').tap();
  await expect(page.getByText('You are joining as an Admin')).toBeVisible();
  await arrive(page, 'link', 'https://quorvel.example/main/search?entryCode=LEARN4');
  await expect(code).toHaveValue('LEARN4');
  await code.fill('wrong');
  await arrive(page, 'link', 'https://quorvel.example/main/search?entryCode=LEARN4');
  await expect(code).toHaveValue('LEARN4');
});

test('who has joined is in, though the answer is lost and the lists can not be loaded at first', async ({
  page,
  signIn,
  world,
}) => {
  await signIn('new');
  await page.goto('/');
  await button(page, 'Join Space').tap();
  await page.getByRole('textbox', { name: 'Invitation Code' }).fill('learn1');
  const endOutage = await world.fault({ path: '/courses/v3/**', drop: true });
  await button(page, 'Next').tap();
  await expect(page.getByText(failure)).toBeVisible();
  await endOutage();
  await button(page, 'Next').tap();
  await page.getByText('You are joining as a Participant').waitFor();
  await button(page, 'Next').tap();
  await page.getByRole('radio', { name: 'Student' }).tap();
  await page.route('**/v3/courses/member', async (route) => {
    await route.fetch();
    await route.abort('connectionreset');
  });
  const endFault = await world.fault({ path: '/v4/institutes/summary', status: 500 });
  await expect(page.getByText(failure)).toBeHidden();
  await button(page, 'Join Space').tap();
  await expect(page.getByText(failure)).toBeVisible();
  expect(await world.requests('POST', /^\/v3\/courses\/member$/)).toHaveLength(1);
  await endFault();
  await button(page, 'Join Space').tap();
  await expect(page.getByRole('tab', { name: 'Community' })).toBeVisible();
});
