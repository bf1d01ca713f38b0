import type { Page } from '@playwright/test';

import { arrive, askAs, button, expect, test, type World } from './fixtures';
import { failure, openCoursework, openSpace, physics, web } from './spaces';
import { doubleTap, drag, showKeyboard } from './touch';

const cards = (page: Page) => page.getByRole('button', { name: /\S • \S/ });
const card = (page: Page, text: string | RegExp) => cards(page).filter({ hasText: text }).first();

/** What the first card says. */
const first = (page: Page) =>
  cards(page).evaluateAll((all) => {
    const top = (one: Element) => one.getBoundingClientRect().top;
    const [highest] = all.toSorted((a, b) => top(a) - top(b));
    return highest?.textContent;
  });

const asked = async (world: World) =>
  (await world.requests('GET', /^\/v1\/contents/)).map(({ url }) => url.split('?')[1]);

async function tapAll(page: Page, ...names: (string | RegExp)[]) {
  for (const name of names)
    await page
      .getByRole('button', { name, exact: true })
      .or(page.getByRole('radio', { name, exact: true }))
      .first()
      .tap();
}

const changed = 'Somebody else has changed it meanwhile.';
const failed = (page: Page) => page.getByText(failure).last();

test('a section is narrowed by kind and by what is left to do; a pull shows all of it again', async ({
  page,
  signIn,
  world,
}) => {
  await openCoursework(page, signIn, 'member', web);
  await expect(card(page, /^Semantic HTMLONGOINGLiam Foster • TeacherNo deadline.*Not yet started0$/)).toBeVisible();
  await expect(page.getByRole('button', { name: /^Note New Semantic HTML/ })).toBeVisible();
  await tapAll(page, 'Filter', 'VOD');
  await expect.poll(async () => (await asked(world)).at(-1)).toBe('type=VOD&sectionId=201&order=ASC&take=100');
  await expect(card(page, 'Flexbox')).toBeHidden();
  await tapAll(page, 'Filter', 'Incomplete');
  await expect.poll(async () => (await asked(world)).at(-1)).toMatch(/^inProgress=true&sectionId=201/);

  await expect(card(page, 'Flexbox')).toBeVisible();
  await drag(page, [200, 300], [200, 600]);
  await expect.poll(async () => (await asked(world)).at(-1)).toBe('sectionId=201&order=ASC&take=100');
  await expect(page.getByText('All content')).toBeVisible();

  await world.fault({ path: '/v1/contents', status: 500, times: 1 });
  await tapAll(page, 'Filter', 'Note');
  await expect(failed(page)).toBeVisible();
  await tapAll(page, 'Retry');
  await expect(card(page, 'Flexbox')).toBeVisible();
});

test('a link into another space never asks for the section or the kind that was open', async ({
  page,
  signIn,
  world,
}) => {
  await openCoursework(page, signIn, 'member', physics);
  await expect(cards(page).first()).toBeVisible();
  await tapAll(page, 'Filter', 'Link');
  await expect.poll(async () => (await asked(world)).length).toBe(2);
  await arrive(page, 'link', 'https://quorvel.example/content/2/note/20002');
  // Nor does one go on there by what the list was narrowed to.
  await expect(button(page, 'Next content')).toBeEnabled();
  await button(page, 'Back').tap();
  await page.getByRole('tab', { name: 'Content' }).tap();
  await expect(card(page, 'Flexbox')).toBeVisible();
  const query = 'order=ASC&take=100';
  expect(await asked(world)).toEqual(
    ['sectionId=101', 'type=URL&sectionId=101', 'sectionId=201'].map((of) => `${of}&${query}`),
  );
});

test('once somebody else has deleted the section, the first one shows with its contents', async ({
  page,
  signIn,
  world,
}) => {
  await openCoursework(page, signIn, 'member', web);
  await expect(card(page, 'Flexbox')).toBeVisible();
  await askAs(world, 'admin', 'DELETE', '/v1/sections/201');
  await drag(page, [200, 300], [200, 600]);
  await expect(button(page, 'JavaScript')).toBeVisible();
  await expect(card(page, 'Functions')).toBeVisible();
});

test('who waits before the list for a content to start gets in then', async ({ page, signIn, world }) => {
  const week = 7 * 86_400_000;
  await world.moveClock(-week);
  await openCoursework(page, signIn, 'member', web);
  await tapAll(page, 'Section', 'Projects', 'Close', 'Filter', 'Scheduled');
  await expect(card(page, 'Forms that forgive')).toBeVisible();
  await world.moveClock(week);
  await card(page, 'Forms that forgive').tap();
  await expect(page).toHaveURL(/SpaceCoursework.*Screen\?contentId=\d+/);
});

for (const [what, method, path, body] of [
  ['deleted', 'DELETE', '/v1/contents/10000', {}],
  ['put into another section', 'POST', '/v1/contents/10000/transition', { sectionIndex: 3, contentIndex: 0 }],
] as const)
  test(`a content that somebody else has ${what} leaves the list with the first press, and does not come back`, async ({
    page,
    signIn,
    world,
  }) => {
    await openCoursework(page, signIn, 'admin', physics);
    await expect.poll(() => first(page)).toContain('ONGOING');
    await askAs(world, 'admin', method, path, body);
    await tapAll(page, /^More, /, 'Move content down');
    await expect(page.getByText(changed)).toBeVisible();
    await expect.poll(() => first(page)).toContain('ENDED');
  });

test('moves go out one after the other, however quickly they are made', async ({ page, signIn, world }) => {
  await openCoursework(page, signIn, 'admin', physics);
  await expect.poll(() => first(page)).toContain('ONGOING');
  const order: string[] = [];
  const note = (what: string) => (one: { url: () => string }) =>
    void (one.url().endsWith('transition') && order.push(what));
  page.on('request', note('asked'));
  page.on('requestfinished', note('answered'));
  await world.fault({ method: 'POST', path: '/v1/contents/*/transition', delay: 2000, times: 1 });
  await tapAll(page, /^More, /, 'Move content down');
  await expect.poll(() => first(page)).toContain('ENDED');
  await tapAll(page, /^More, /, 'Move content down');
  await expect.poll(() => order).toEqual(['asked', 'answered', 'asked', 'answered']);
});

test('who may not open a content is told why', async ({ page, signIn, world }) => {
  // This week's exercises are still to come.
  await world.moveClock(-7 * 86_400_000);
  await openCoursework(page, signIn, 'member', web);
  await tapAll(page, 'Filter', 'VOD');
  await card(page, 'How we work').tap();
  await expect(page.getByText('Your video will appear shortly.')).toBeVisible();

  await tapAll(page, 'Section', 'Projects', 'Close');
  await expect(card(page, 'Forms that forgive')).toBeVisible();
  await tapAll(page, 'Filter', 'Scheduled');
  await card(page, 'Publishing a project').tap();
  await expect(page.getByText("This content hasn't started yet")).toBeVisible();
  await tapAll(page, 'Remove Scheduled');
  await card(page, /^Forms that forgiveONGOINGLiam Foster • TeacherNo deadline/).tap();
  await expect(page).toHaveURL(/SpaceCourseworkContentViewerScreen\?contentId=\d+/);
});

test('a deleted content has gone before the list is loaded anew', async ({ page, signIn, world }) => {
  await openCoursework(page, signIn, 'admin', physics);
  await expect.poll(() => first(page)).toContain('ONGOING');
  await tapAll(page, /^More, /, 'Delete');
  await world.fault({ method: 'GET', path: '/v1/**', hold: true });
  await button(page.getByRole('dialog', { name: 'Delete Content?' }), 'Delete').tap();
  await expect.poll(() => first(page)).toContain('ENDED');
});

test('a moved content stands at its new place at once, and at the old one again when that is refused', async ({
  page,
  signIn,
  world,
}) => {
  await openCoursework(page, signIn, 'admin', physics);
  await expect.poll(() => first(page)).toContain('ONGOING');
  const refuse = await world.fault({ path: '/v1/contents/*/transition', status: 500, hold: true });
  await tapAll(page, /^More, /, 'Move content down');
  await world.request('POST', /transition$/);
  await expect.poll(() => first(page)).toContain('ENDED');
  await refuse();
  await expect(failed(page)).toBeVisible();
  await expect.poll(() => first(page)).toContain('ONGOING');

  // The place counts in the whole section, also while only some of it is shown.
  await tapAll(page, 'Filter', 'Link', /^More, /, 'Move content up');
  await expect(page.getByText('The order of sections and content has been updated.')).toBeVisible();
  expect((await world.request('POST', /transition$/)).body).toEqual({ sectionIndex: 0, contentIndex: 4 });
  await expect(page.getByText('All content')).toBeVisible();
});

const quiz = 'More, 뉴턴 제2법칙';

test('who teaches a quiz hides it, and everybody copies its link', async ({ page, signIn, world }) => {
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await openCoursework(page, signIn, 'admin', physics);
  await tapAll(page, 'Filter', 'Quiz', quiz, '비공개');
  await expect(page.getByText('Content is now private.')).toBeVisible();
  expect((await world.request('PATCH', /setting$/)).body).toEqual({ isVisibleForParticipants: false });
  await tapAll(page, 'Filter', 'Quiz');
  await expect(card(page, 'PRIVATE')).toBeVisible();
  await tapAll(page, quiz, 'Copy Content Link');
  await expect(page.getByText('Link copied')).toBeVisible();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe(
    'https://quorvel.example/content/1/quiz/10003',
  );
});

test('a content goes to the end of another section, and is deleted there', async ({ page, signIn, world }) => {
  await openCoursework(page, signIn, 'admin', physics);
  await tapAll(page, 'Filter', 'Quiz', quiz, 'Move Section', 'Confirm');
  await expect(button(page, 'Confirm')).toBeHidden();
  await tapAll(page, quiz, 'Move Section', '열');
  // The service counts the sections, and somebody else has put this one first.
  await askAs(world, 'admin', 'POST', '/v1/sections/103/transition', { index: 0 });
  await tapAll(page, 'Confirm');
  await expect(page.getByText('The section location of the content has been changed.')).toBeVisible();
  await expect(card(page, '열과 온도')).toBeVisible();
  const moves = await world.requests('POST', /^\/v1\/contents\/.*transition$/);
  expect(moves.map(({ body }) => body)).toEqual([{ sectionIndex: 0, contentIndex: 4 }]);

  await tapAll(page, 'Filter', 'Quiz', quiz, 'Delete');
  // Somebody else is faster, which is as good.
  await askAs(world, 'admin', 'DELETE', '/v1/contents/10003');
  await button(page.getByRole('dialog', { name: 'Delete Content?' }), 'Delete').tap();
  await expect(page.getByText('Content has been deleted.')).toBeVisible();
  expect(await world.requests('DELETE', /^\/v1\/contents\/10003$/)).toHaveLength(2);
});

test.describe('the sections', () => {
  test.beforeEach(async ({ page, signIn }) => {
    await openCoursework(page, signIn, 'admin', physics);
    await tapAll(page, 'Section');
  });

  const title = (page: Page) => page.getByRole('textbox', { name: 'Section' });

  test('are added and renamed once, whatever ends the writing', async ({ page, world }) => {
    const added = () => world.requests('POST', /^\/v1\/sections$/);
    await doubleTap(page, button(page, 'Add section'));
    await expect(title(page)).toBeFocused();
    expect(await added()).toEqual([]);
    await title(page).fill('Optics');
    await tapAll(page, 'Cancel', 'Add section');
    await title(page).fill('Optics');
    const endFault = await world.fault({ method: 'POST', path: '/v1/sections', status: 500 });
    await tapAll(page, 'Done');
    await expect(failed(page)).toBeVisible();
    await endFault();
    // What was written is still there.
    await expect(title(page)).toHaveValue('Optics');
    // Now it arrives, but not the word of it.
    await page.route(/\/v1\/sections$/, async (route) => {
      await route.fetch();
      await route.abort();
    });
    await title(page).press('Enter');
    await expect(page.getByText('New section has been added.')).toBeVisible();
    expect((await added()).map(({ body }) => body)).toEqual([
      { title: 'Optics', spaceId: 1 },
      { title: 'Optics', spaceId: 1 },
    ]);

    await tapAll(page, 'More, Optics', 'Rename section');
    await expect(title(page)).toHaveValue('Optics');
    await expect(button(page, 'Done')).toBeDisabled();
    await title(page).fill('Light, and all that follows it');
    await expect(page.getByText('You can write up to 30 characters.')).toBeVisible();
    await tapAll(page, 'Done');
    await expect(page.getByText('Section has been renamed.')).toBeVisible();
    await tapAll(page, 'Close');
    await expect(button(page, 'Light, and all that follows it')).toBeVisible();
    await expect(page.getByText('Make your own content!')).toBeVisible();
  });

  test('the chosen one shows also when one goes back', async ({ page }) => {
    await tapAll(page, '에너지');
    await page.goBack();
    await expect(card(page, '일과 일률')).toBeVisible();
  });

  test('a new one that comes late takes nobody from the one that they read by then', async ({ page, world }) => {
    const arrive = await world.fault({ method: 'POST', path: '/v1/sections', hold: true });
    await tapAll(page, 'Add section', 'Done');
    await world.request('POST', /^\/v1\/sections$/);
    await tapAll(page, '에너지', 'Close');
    await arrive();
    await expect(page.getByText('New section has been added.')).toBeVisible();
    await expect(card(page, '일과 일률')).toBeVisible();
  });

  test('one that somebody else deletes while it gets a new title asks for none any more', async ({ page, world }) => {
    await tapAll(page, 'More, 에너지', 'Rename section');
    await title(page).fill('Energy');
    await askAs(world, 'admin', 'DELETE', '/v1/sections/102');
    await tapAll(page, 'Done');
    await expect(failed(page)).toBeVisible();
    await expect(button(page, 'Add section')).toBeVisible();
    await expect(button(page, '에너지')).toBeHidden();
  });

  test('one far down gets its new title above the keyboard', async ({ page }) => {
    await tapAll(page, 'Show what is in 역학', 'More, 현대 물리', 'Rename section');
    await expect(title(page)).toBeFocused();
    const top = async () => (await title(page).boundingBox())!.y;
    await expect.poll(top).toBeGreaterThan(500);
    await showKeyboard(page, 400);
    await expect.poll(top).toBeLessThan(400);
  });

  test('are dragged into another order; the moved one is then shown', async ({ page, world }) => {
    await tapAll(page, 'Reorder');
    await expect(button(page, 'Done')).toBeVisible();
    const place = async (name: string) => {
      const { x, y, height } = (await button(page, name).boundingBox())!;
      return [x + 20, y + height / 2] as const;
    };
    await drag(page, await place('열'), await place('역학'), { hold: 300 });
    expect((await world.request('POST', /^\/v1\/sections\/103\/transition$/)).body).toEqual({ index: 0 });
    await tapAll(page, 'Done');
    expect((await place('열'))[1]).toBeLessThan((await place('역학'))[1]);
    await page.goBack();
    await expect(card(page, '열과 온도')).toBeVisible();
  });

  test('one is not deleted with what somebody else has just put into it', async ({ page, world }) => {
    const remove = async () => {
      await tapAll(page, 'Delete');
      await button(page.getByRole('dialog', { name: 'Delete Section?' }), 'Delete').tap();
    };
    await tapAll(page, 'More, 현대 물리');
    await askAs(world, 'admin', 'POST', '/v1/contents/10000/transition', { sectionIndex: 3, contentIndex: 0 });
    await remove();
    await expect(page.getByText(changed)).toBeVisible();
    expect(await world.requests('DELETE', /sections/)).toEqual([]);
    // By now they can see what is in it.
    await tapAll(page, 'More, 현대 물리');
    await remove();
    await expect(page.getByText('Section has been deleted.')).toBeVisible();
  });

  test('one that is deleted has left the tab, also when one goes back at once', async ({ page, world }) => {
    const refuse = await world.fault({ method: 'DELETE', path: '/v1/sections/*', status: 500, hold: true });
    const remove = async () => {
      await tapAll(page, 'More, 역학', 'Delete');
      await button(page.getByRole('dialog', { name: 'Delete Section?' }), 'Delete').tap();
    };
    await remove();
    await world.request('DELETE', /^\/v1\/sections\/101$/);
    await expect(button(page, '에너지')).toBeVisible();
    await expect(button(page, '역학')).toBeHidden();
    await refuse();
    await expect(button(page, '역학')).toBeVisible();
    await remove();
    await expect(page.getByText('Section has been deleted.')).toBeVisible();
    await page.goBack();
    await expect(button(page, '에너지')).toBeVisible();
    await expect(card(page, '일과 일률')).toBeVisible();
  });
});

test('a member deletes a section of their own, and none in which others have written', async ({
  page,
  signIn,
  world,
}) => {
  await askAs(world, 'member', 'POST', '/v1/sections', { spaceId: 2, title: 'Mine' });
  await openCoursework(page, signIn, 'member', web);
  await tapAll(page, 'Section', 'More, JavaScript', 'Delete');
  await button(page.getByRole('dialog', { name: 'There are content made by other people!' }), 'Confirm').tap();
  await tapAll(page, 'More, Mine', 'Delete');
  await button(page.getByRole('dialog', { name: 'Delete Section?' }), 'Delete').tap();
  await expect(page.getByText('Section has been deleted.')).toBeVisible();
});

test('an administrator of a basic space reads what coursework offers', async ({ page, signIn }) => {
  await page.route('**/v4/institutes/*/spaces?*', async (route) => {
    const response = await route.fetch();
    const spaces = (await response.json()) as object[];
    await route.fulfill({ response, json: spaces.map((space) => ({ ...space, plan: 'BASIC' })) });
  });
  await signIn('admin');
  await openSpace(page, 'admin', physics);
  await page.getByRole('tab', { name: 'Content' }).tap();
  await expect(page.getByText('How to use Content!')).toBeVisible();
  await expect(page.getByText('Content is available in Premium spaces.')).toBeVisible();
  await tapAll(page, 'Close');
  await expect(page.getByRole('tab', { name: 'Community', selected: true })).toBeVisible();
});
