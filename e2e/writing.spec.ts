import type { Page } from '@playwright/test';

import { arrive, askAs, button, expect, test, type World } from './fixtures';
import { photo } from './photo';
import {
  answer,
  failure,
  open,
  openCoursework,
  openHome,
  openSettings,
  openSpace,
  openSurveys,
  physics,
  postMenus,
  web,
  type SignIn,
} from './spaces';
import { composer } from './thread';

/** Wherever people write into a thread, by its link and the request that sends it. */
const threads = [
  { place: 'under a post', link: 'course/1/community/96', path: '/chats' },
  { place: 'in a feedback room', link: 'course/1/community/87', path: '/feedbacks/*/chats' },
  { place: 'beside a content', link: 'content/1/note/10000', path: '/v1/lectures/*/chats' },
] as const;

const field = (page: Page) => composer(page).or(page.getByRole('textbox', { name: 'Share your thoughts' }));
/** Beside a content the field opens with a touch; what waits there shows already. */
async function openField(page: Page, said = 'Share your thoughts') {
  const prompt = page.getByRole('button', { name: said });
  await field(page).or(prompt).first().waitFor();
  if (await prompt.isVisible()) await prompt.tap();
}
const follow = (page: Page, link: string) => arrive(page, 'link', `https://quorvel.example/${link}`);
async function openThread(page: Page, signIn: SignIn, link: string) {
  await openHome(page, signIn);
  await follow(page, link);
  await openField(page);
}

for (const { place, link, path } of threads) {
  test(`what somebody has written ${place} waits there when it is refused behind their back`, async ({
    page,
    signIn,
    world,
  }) => {
    await openThread(page, signIn, link);
    await field(page).fill('It matters');
    const release = await world.fault({ method: 'POST', path, hold: true, status: 500 });
    await button(page, 'Send').tap();
    await expect(button(page, 'Send')).toBeHidden();
    await field(page).pressSequentially('to me');
    await page.goBack();
    await expect(field(page)).toBeHidden();
    await release();
    await expect(page.getByRole('alert')).toContainText(failure);
    await follow(page, link);
    await openField(page, 'It matters to me');
    await expect(field(page)).toHaveValue('It matters\nto me');
    await button(page, 'Send').tap();
    await expect(page.getByText('It matters to me', { exact: true }).last()).toBeVisible();
  });

  if (place !== 'in a feedback room')
    test(`a comment ${place} whose answer was lost goes out once, and never under both names`, async ({
      page,
      signIn,
      world,
    }) => {
      await openThread(page, signIn, link);
      await field(page).fill('Guess who');
      const mend = await losingAnswers(page, world, /\/chats$/);
      await button(page, 'Send').tap();
      await expect(page.getByRole('alert')).toContainText(failure);
      await mend();
      await expect(page.getByRole('alert')).toBeHidden();
      const hide = page
        .getByRole('checkbox', { name: 'Anonymous' })
        .or(page.getByRole('button', { name: 'Switch between your name' }));
      await hide.tap();
      await button(page, 'Send').tap();
      await expect(page.getByText('already arrived under your other name')).toBeVisible();
      await expect(field(page)).toHaveValue('Guess who');
      await expect(page.getByRole('alert')).toBeHidden();
      await hide.tap();
      await button(page, 'Send').tap();
      await expect(field(page).filter({ hasText: 'Guess who' })).toHaveCount(0);
      await expect(page.getByText('Guess who', { exact: true })).toHaveCount(1);
      expect(await world.requests('POST', /\/chats$/)).toHaveLength(1);
      expect(await world.requests('DELETE')).toEqual([]);
    });
}

/** It arrives, but not the word of it; then the line is dead. What comes back mends it. */
async function losingAnswers(page: Page, world: World, path: RegExp, isLate?: () => Promise<void>) {
  let mend = () => Promise.resolve();
  await page.route(path, async (route) => {
    await route.fetch();
    mend = await world.fault({ method: 'GET', path: '**', drop: true });
    await isLate?.();
    await route.abort();
  });
  return async () => {
    await page.unroute(path);
    await mend();
  };
}

test('a photo that is picked again after a lost answer stands there once', async ({ page, signIn, world }) => {
  await openThread(page, signIn, 'content/1/note/10000');
  const pick = async () => {
    const chooser = page.waitForEvent('filechooser');
    await button(page, 'Add photos').tap();
    await (await chooser).setFiles([photo('lake.bmp', 4)]);
  };
  const mend = await losingAnswers(page, world, /\/chats$/);
  await pick();
  await expect(page.getByRole('alert')).toContainText(failure);
  await mend();
  await expect(page.getByRole('alert')).toBeHidden();
  await pick();
  await expect.poll(() => world.requests('PUT', /uploads/)).toHaveLength(2);
  await expect(button(page, 'Send')).toBeVisible();
  expect(await world.requests('POST', /\/chats$/)).toHaveLength(1);
});

const title = (page: Page) => page.getByRole('textbox', { name: 'Enter title here' });
async function beginNote(page: Page) {
  await page.getByRole('tab', { name: 'Content' }).tap();
  await button(page, 'Content').tap();
  await page.getByText('Get creative!').tap();
}

test('a note that was left without an answer waits in its own space, and is created once', async ({
  page,
  signIn,
  world,
}) => {
  await signIn('admin');
  await openSpace(page, 'admin', physics);
  await beginNote(page);
  await title(page).fill('For physics');
  const mend = await losingAnswers(page, world, /\/v2\/contents$/, () => expect(title(page)).toBeHidden());
  await button(page, 'Create').tap();
  await expect(button(page, 'Create')).toBeDisabled();
  await world.request('POST', /contents$/);
  await page.goBack();
  await expect(page.getByRole('alert')).toContainText(failure);
  await mend();

  await follow(page, 'course/2');
  await beginNote(page);
  await expect(title(page)).toHaveValue('');
  await follow(page, 'course/1');
  await beginNote(page);
  await expect(title(page)).toHaveValue('For physics');
  await button(page, 'Create').tap();
  await expect(page.getByText('New content has been added.')).toBeVisible();
  expect(await world.requests('POST', /contents$/)).toHaveLength(1);
});

test('what is refused of a note that is there waits in that note, and in no new one', async ({
  page,
  signIn,
  world,
}) => {
  // The new note is the last of its section.
  await page.setViewportSize({ width: 390, height: 3000 });
  await signIn('admin');
  await openSpace(page, 'admin', web);
  await beginNote(page);
  await title(page).fill('Forces');
  await button(page, 'Create').tap();
  const edit = async () => {
    await button(page, 'More, Forces').tap();
    await button(page, 'Edit').tap();
  };
  await edit();
  await title(page).fill('Forces and motion');
  const refuse = await world.fault({ method: 'PATCH', path: '/v2/contents/*', hold: true, status: 500 });
  await button(page, 'Save').tap();
  await world.request('PATCH', /contents/);
  await page.goBack();
  await refuse();
  await expect(page.getByRole('alert')).toContainText(failure);
  await beginNote(page);
  await expect(title(page)).toHaveValue('');
  await page.goBack();
  await page.goBack();
  await edit();
  await expect(title(page)).toHaveValue('Forces and motion');
});

test('a note that was given up without an answer keeps its words, whatever is written next', async ({
  page,
  signIn,
  world,
}) => {
  await openCoursework(page, signIn, 'member', web);
  await button(page, 'Content').tap();
  const create = async (title: string) => {
    await page.getByText('Get creative!').tap();
    await page.getByRole('textbox', { name: 'Enter title here' }).fill(title);
    await button(page, 'Create').tap();
  };
  const mend = await losingAnswers(page, world, /\/v2\/contents$/);
  await create('The first');
  await expect(page.getByRole('alert')).toContainText(failure);
  await mend();
  await button(page, 'Back').last().tap();
  await answer(page, 'Leave');
  await create('The second');
  await expect(page.getByText('New content has been added.')).toBeVisible();
  expect(await world.requests('PATCH', /contents/)).toEqual([]);
});

test('whoever signs out is asked about nothing that has arrived or was given up', async ({ page, signIn, world }) => {
  await openSettings(page, signIn, 'admin', web);
  await open(page, 'Invite Members');
  await page.getByRole('button', { name: 'Select Role' }).tap();
  await page.getByRole('radio', { name: 'Participant' }).tap();
  await answer(page, 'Done');
  await page.getByRole('textbox', { name: 'Email' }).fill('somebody@example.org');
  await button(page, 'Add').tap();
  const invite = await world.fault({ method: 'POST', path: '/courses/*/invitation', hold: true });
  await button(page, 'Confirm').tap();
  await world.request('POST', /invitation$/);
  await page.goBack();
  await invite();
  await expect(page.getByRole('alert')).toBeVisible();

  await page.getByRole('tab', { name: 'Community' }).tap();
  await button(page, 'All Tags').first().tap();
  await button(page, 'Add Tag').tap();
  await page.getByRole('textbox').last().fill('Ideas');
  const addTag = await world.fault({ method: 'POST', path: '/categories/', hold: true });
  await button(page, 'Done').tap();
  await world.request('POST', /categories\/$/);
  await page.goBack();
  const added = page.waitForResponse(/categories\/$/);
  await addTag();
  await (await added).finished();

  await button(page, 'Start sharing your thoughts!').tap();
  const body = page.getByRole('textbox', { name: 'Start sharing your thoughts!' });
  await body.fill('Good morning');
  await button(page, 'Add Tag').tap();
  await button(page, 'Projects').last().tap();
  await button(page, 'Done').tap();
  const refuse = await world.fault({ method: 'POST', path: '/v4/institutes/spaces/*/posts', hold: true, status: 500 });
  await button(page, 'Send').tap();
  await world.request('POST', /posts$/);
  const leaveSheet = () => page.touchscreen.tap(195, 20);
  await leaveSheet();
  await refuse();
  await expect(page.getByText('Failed to post. Please try again.')).toBeVisible();
  await button(page, 'Start sharing your thoughts!').tap();
  await answer(page, 'Continue Editing');
  await leaveSheet();
  await page.getByText('Delete', { exact: true }).tap();

  await button(page, 'Back').tap();
  await page.getByRole('tab', { name: 'More' }).tap();
  await button(page, 'Account Settings').tap();
  await button(page, 'Sign Out').tap();
  await expect(button(page, 'Sign-in')).toBeVisible();
});

test('a note that is begun while another one is on its way is one of its own, and neither loses a word', async ({
  page,
  signIn,
  world,
}) => {
  await signIn('admin');
  await openSpace(page, 'admin', physics);
  await beginNote(page);
  await title(page).fill('Forces');
  const refuse = await world.fault({ method: 'POST', path: '/v2/contents', hold: true, status: 500 });
  await button(page, 'Create').tap();
  await world.request('POST', /contents$/);
  await page.goBack();
  await page.getByText('Get creative!').tap();
  await expect(title(page)).toHaveValue('');
  await title(page).fill('Motion');
  await refuse();
  await expect(page.getByRole('alert')).toContainText(failure);
  await button(page, 'Create').tap();
  await expect(page.getByText('New content has been added.')).toBeVisible();
  await beginNote(page);
  await expect(title(page)).toHaveValue('Forces');
  await button(page, 'Create').tap();
  await expect.poll(() => world.requests('POST', /contents$/)).toHaveLength(3);
  expect(await world.requests('PATCH', /contents/)).toEqual([]);
});

test('a name that is taken back after a lost answer is taken back, and nobody is asked about their own words', async ({
  page,
  signIn,
  world,
}) => {
  await signIn('admin');
  await page.goto('/?screen=MyEditInstituteProfileScreen');
  const name = page.getByRole('textbox', { name: 'Name', exact: true });
  const before = await name.inputValue();
  await name.fill('Ada');
  const mend = await losingAnswers(page, world, /members\/profile$/);
  await button(page, 'Save').tap();
  await expect(page.getByRole('alert')).toContainText(failure);
  await mend();
  await expect(page.getByRole('alert')).toBeHidden();
  for (const text of [before, 'Ada Lovelace']) {
    await name.fill(text);
    await button(page, 'Save').tap();
    await expect(page.getByText('Profile has been edited.')).toBeVisible();
    await expect(page.getByRole('alert')).toBeHidden();
    expect((await world.request('PATCH', /members\/profile/)).body).toMatchObject({ displayName: text });
  }
});

/** Short names, which are written into a list. */
const names = [
  {
    what: 'section',
    path: /\/v1\/sections$/,
    async begin(page: Page, signIn: SignIn) {
      await openCoursework(page, signIn, 'admin', physics);
      await button(page, 'Section').tap();
      await button(page, 'Add section').tap();
    },
  },
  {
    what: 'tag',
    path: /\/categories\/?$/,
    async begin(page: Page, signIn: SignIn) {
      await signIn('admin');
      await openSpace(page, 'admin');
      await button(page, 'Studio handbook').waitFor();
      await button(page, 'All Tags').first().tap();
      await button(page, 'Add Tag').tap();
    },
  },
];
for (const { what, path, ...steps } of names)
  test(`a ${what} whose answer was lost stays beside the one that is written next`, async ({ page, signIn, world }) => {
    await steps.begin(page, signIn);
    const name = page.getByRole('textbox');
    await name.fill('Optiks');
    const mend = await losingAnswers(page, world, path);
    await button(page, 'Done').tap();
    await expect(page.getByRole('alert')).toContainText(failure);
    await mend();
    await expect(page.getByRole('alert')).toBeHidden();
    await name.fill('Optics');
    await button(page, 'Done').tap();
    for (const text of ['Optiks', 'Optics']) await expect(page.getByText(text, { exact: true }).last()).toBeVisible();
  });

test('the tags that were chosen for a post wait there when they are refused', async ({ page, signIn, world }) => {
  await signIn('admin');
  await openSpace(page, 'admin');
  const choose = async () => {
    await postMenus(page).first().tap();
    await button(page, 'Change Tag').tap();
  };
  await choose();
  await button(page, 'Add Tag').tap();
  await button(page, 'JavaScript').last().tap();
  const mend = await world.fault({ method: 'PATCH', path: '/v4/institutes/spaces/*/posts/*', status: 500 });
  await button(page, 'Apply').tap();
  await expect(page.getByRole('alert')).toContainText(failure);
  await mend();
  await expect(page.getByRole('alert')).toBeHidden();
  await choose();
  await expect(button(page, 'Remove JavaScript')).toBeVisible();
});

test('a link asks once for all that it would take away, and nothing of that is gone for who stays', async ({
  page,
  signIn,
}) => {
  await signIn('admin');
  await openSpace(page, 'admin', physics);
  await beginNote(page);
  await title(page).fill('Forces');
  await page.getByText('Add description here').tap();
  const description = page.getByRole('textbox', { name: 'Description' });
  await description.fill('All of them');
  await follow(page, 'course/2');
  await answer(page, 'Cancel');
  await button(page, 'Done').tap();
  await expect(description).toBeHidden();
  await page.goBack();
  await answer(page, 'Cancel');
  await expect(title(page)).toHaveValue('Forces');
  await page.getByText('All of them').tap();
  await description.fill('Some of them');
  await follow(page, 'course/2');
  await answer(page, 'Leave');
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(page.getByText(web).last()).toBeVisible();
});

test('the first words for a participant wait in the room that they have opened meanwhile', async ({
  page,
  signIn,
  world,
}) => {
  await signIn('admin');
  await openSpace(page, 'admin');
  await follow(page, 'course/1/community/87');
  await button(page, 'Got it').tap();
  await button(page, 'Create chatroom').tap();
  await page.getByRole('radio', { name: /김민준/ }).tap();
  await button(page, 'Create').tap();
  await composer(page).fill('I have read your');
  await page.goBack();
  await page.goBack();
  const content = JSON.stringify({ ops: [{ insert: 'Are you there?\n' }] });
  const message = { content, nicknameId: null, files: [], images: [], isInstituteAdmin: false };
  await askAs(world, 'member', 'POST', '/feedbacks/1087/chats', message);
  await page.getByText('Are you there?').tap();
  await expect(composer(page)).toHaveValue('I have read your');
});

/** Where a picture may still be made ready when somebody goes on. */
const pictures = [
  {
    what: 'a post',
    begin: async (page: Page, signIn: SignIn) => {
      await signIn('member');
      await openSpace(page, 'member');
      await button(page, 'Start sharing your thoughts!').tap();
      await page.getByRole('textbox', { name: 'Start sharing your thoughts!' }).fill('Look at this');
      await button(page, 'Add Tag').tap();
      await button(page, 'Projects').last().tap();
      await button(page, 'Done').tap();
      await button(page, 'Attach').tap();
    },
    pick: 'Image',
    goOn: 'Send',
  },
  {
    what: 'a comment on a content',
    begin: async (page: Page, signIn: SignIn) => {
      await openThread(page, signIn, 'content/1/note/10000');
      await field(page).fill('Look at this');
    },
    pick: 'Add photos',
    goOn: 'Send',
  },
  {
    what: 'a description',
    begin: async (page: Page, signIn: SignIn) => {
      await openCoursework(page, signIn, 'member', web);
      await button(page, 'Content').tap();
      await page.getByText('Get creative!').tap();
      await page.getByRole('textbox', { name: 'Enter title here' }).fill('Look at this');
      await page.getByText('Add description here').tap();
      await page.getByRole('textbox', { name: 'Description' }).fill('All of it');
    },
    pick: 'Add photos',
    goOn: 'Done',
    end: (page: Page) => button(page, 'Create').tap(),
  },
  {
    what: 'a space',
    begin: async (page: Page, signIn: SignIn) => {
      await openSettings(page, signIn, 'admin', physics);
      await open(page, 'Space Information');
    },
    pick: 'Logo of the space',
    goOn: 'Save',
  },
];

for (const { what, begin, pick, goOn, end } of pictures)
  test(`the picture of ${what} comes along, though it was not ready yet`, async ({ page, signIn, world }) => {
    await begin(page, signIn);
    const ready = await page.evaluateHandle(() => {
      const read = createImageBitmap;
      let letGo = () => {};
      const isReady = new Promise<void>((resolve) => (letGo = resolve));
      globalThis.createImageBitmap = async (file: ImageBitmapSource) => {
        await isReady;
        return read(file);
      };
      return { letGo };
    });
    const chooser = page.waitForEvent('filechooser');
    await button(page, pick).tap();
    await (await chooser).setFiles([photo('lake.bmp', 4)]);
    await button(page, goOn).tap();
    await ready.evaluate(({ letGo }) => letGo());
    await end?.(page);
    const sent = async () =>
      JSON.stringify((await world.requests()).map(({ method, body }) => method !== 'GET' && body));
    await expect.poll(sent).toMatch(/Url":"[^"]+lake\.jpg|"url":"[^"]+lake\.jpg/);
  });

/** The next question of a quiz. */
async function turnTo(page: Page, number: number) {
  await button(page, 'Next').last().tap();
  await expect(page.getByText(`${number}/3`, { exact: true })).toBeInViewport({ ratio: 1 });
}

/** Forms that are left while they are on their way, and what is said once they have arrived. */
const forms = [
  {
    form: 'a survey',
    path: '/surveys/v3/*/answer',
    done: '#1 Survey submitted.',
    begin: (page: Page, signIn: SignIn) => openSurveys(page, signIn, 'member', web),
    open: (page: Page) => page.getByText('How is our pace?').tap(),
    async write(page: Page) {
      await page.getByRole('checkbox', { name: 'Videos' }).tap();
      await page.getByRole('radio', { name: 'just right' }).tap();
    },
    isWritten: (page: Page) => expect(page.getByRole('radio', { name: 'just right' })).toBeChecked(),
    async send(page: Page) {
      await button(page, 'Submit').first().tap();
      await answer(page, 'Submit');
    },
    isOver: (page: Page) => expect(button(page, 'Submit')).toBeHidden(),
  },
  {
    form: 'a quiz',
    path: '/v1/quiz/*/answer',
    done: /^.+ Submitted!$/,
    begin: (page: Page, signIn: SignIn) => openCoursework(page, signIn, 'member', physics),
    open: (page: Page) => arrive(page, 'link', 'https://quorvel.example/content/1/quiz/10011'),
    async write(page: Page) {
      await button(page, 'Start Quiz').tap();
      await turnTo(page, 1);
      await page.getByRole('radio').first().tap();
    },
    async isWritten(page: Page) {
      await turnTo(page, 1);
      await expect(page.getByRole('radio').first()).toBeChecked();
    },
    async send(page: Page) {
      for (const number of [2, 3]) await turnTo(page, number);
      await button(page, 'Submit').tap();
      await answer(page, 'Submit');
    },
    isOver: (page: Page) => expect(button(page, 'Next')).toBeHidden(),
  },
];

for (const { form, path, done, ...steps } of forms)
  test(`whoever leaves ${form} on its way hears what has come of it, and loses no word`, async ({
    page,
    signIn,
    world,
  }) => {
    await steps.begin(page, signIn);
    await steps.open(page);
    await steps.write(page);
    const send = async () => {
      const before = (await world.requests('POST', /answer$|contents$/)).length;
      await steps.send(page);
      await expect.poll(async () => (await world.requests('POST', /answer$|contents$/)).length).toBe(before + 1);
      await page.goBack();
      await expect(page.getByRole('dialog')).toBeHidden();
    };
    for (const isBackEarly of [false, true]) {
      const refuse = await world.fault({ method: 'POST', path, hold: true, status: 500 });
      await send();
      if (isBackEarly) await steps.open(page);
      await refuse();
      await expect(page.getByRole('alert')).toContainText(failure);
      if (!isBackEarly) await steps.open(page);
      await steps.isWritten(page);
    }
    const arriveAtLast = await world.fault({ method: 'POST', path, hold: true });
    await send();
    await steps.open(page);
    await arriveAtLast();
    await expect(page.getByText(done)).toBeVisible();
    await steps.isOver(page);
  });
