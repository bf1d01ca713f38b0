import type { Page } from '@playwright/test';

import { arrive, button, expect, test, type Person } from './fixtures';
import { answer, failure, openCoursework, openSurveys, physics, web, type SignIn } from './spaces';
import { composer } from './thread';

/** Wherever people write into a thread, by its link and the request that sends it. */
const threads = [
  { place: 'under a post', person: 'member', link: 'course/1/community/96', path: '/chats' },
  { place: 'in a feedback room', person: 'member', link: 'course/1/community/87', path: '/feedbacks/*/chats' },
  { place: 'beside a content', person: 'member', link: 'content/1/note/10000', path: '/v1/lectures/*/chats' },
] as const satisfies { place: string; person: Person; link: string; path: string }[];

const field = (page: Page) => composer(page).or(page.getByRole('textbox', { name: 'Share your thoughts' }));
/** Beside a content the field opens with a touch; what waits there shows already. */
async function openField(page: Page, said = 'Share your thoughts') {
  const prompt = page.getByRole('button', { name: said });
  await field(page).or(prompt).first().waitFor();
  if (await prompt.isVisible()) await prompt.tap();
}
const follow = (page: Page, link: string) => arrive(page, 'link', `https://quorvel.example/${link}`);

for (const { place, person, link, path } of threads) {
  test(`what somebody has written ${place} waits there when it is refused behind their back`, async ({
    page,
    signIn,
    world,
  }) => {
    await signIn(person);
    await page.goto('/');
    await page.getByText(web).waitFor();
    await follow(page, link);
    await openField(page);
    await field(page).fill('It matters');
    const release = await world.fault({ method: 'POST', path, hold: true, status: 500 });
    await button(page, 'Send').tap();
    await expect(button(page, 'Send')).toBeHidden();
    await field(page).pressSequentially(' to me');
    await page.goBack();
    await expect(field(page)).toBeHidden();
    await release();
    await expect(page.getByRole('alert')).toContainText(failure);
    await follow(page, link);
    await openField(page, 'It matters to me');
    await expect(field(page)).toHaveValue('It matters to me');
    await button(page, 'Send').tap();
    await expect(page.getByText('It matters to me', { exact: true }).last()).toBeVisible();
  });

  if (place !== 'in a feedback room')
    test(`whoever hides their name after a lost answer ${place} stands there once, without it`, async ({
      page,
      signIn,
      world,
    }) => {
      await signIn(person);
      await page.goto('/');
      await page.getByText(web).waitFor();
      await follow(page, link);
      await openField(page);
      await field(page).fill('Guess who');
      // It arrives, but not the word of it; then the line is dead.
      await page.route(/\/chats$/, async (route) => {
        await route.fetch();
        await route.abort();
      });
      const mend = await world.fault({ method: 'GET', path: '**/chats', drop: true });
      await button(page, 'Send').tap();
      await expect(page.getByRole('alert')).toContainText(failure);
      await page.unroute(/\/chats$/);
      await mend();
      await page
        .getByRole('checkbox', { name: 'Anonymous' })
        .or(button(page, 'Switch between your name and a nickname'))
        .tap();
      await button(page, 'Send').tap();
      await expect(page.getByText('Guess who', { exact: true })).toHaveCount(1);
      await expect(page.getByText('김민준')).toHaveCount(0);
    });
}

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
  },
  {
    form: 'a new note',
    path: '/v2/contents',
    done: 'New content has been added.',
    async begin(page: Page, signIn: SignIn) {
      await openCoursework(page, signIn, 'member', web);
      await button(page, 'Content').tap();
    },
    open: (page: Page) => page.getByText('Get creative!').tap(),
    write: (page: Page) => page.getByRole('textbox', { name: 'Enter title here' }).fill('What to read'),
    isWritten: (page: Page) =>
      expect(page.getByRole('textbox', { name: 'Enter title here' })).toHaveValue('What to read'),
    send: (page: Page) => button(page, 'Create').tap(),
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
    const refuse = await world.fault({ method: 'POST', path, hold: true, status: 500 });
    await steps.send(page);
    await expect.poll(async () => (await world.requests('POST', /answer$|contents$/)).length).toBe(1);
    await page.goBack();
    await expect(page.getByRole('dialog')).toBeHidden();
    await refuse();
    await expect(page.getByRole('alert')).toContainText(failure);

    await steps.open(page);
    await steps.isWritten(page);
    const arriveAtLast = await world.fault({ method: 'POST', path, hold: true });
    await steps.send(page);
    await expect.poll(async () => (await world.requests('POST', /answer$|contents$/)).length).toBe(2);
    await page.goBack();
    await arriveAtLast();
    await expect(page.getByText(done)).toBeVisible();
  });
