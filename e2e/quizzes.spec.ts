import type { Page } from '@playwright/test';

import { QuizVersionMismatchedError } from '../src/wire/errorCodes';
import type { ContentDetailQuizDto } from '../src/wire/records/contentDetails';
import type { QuizUpdateDto } from '../src/wire/records/quizBodies';
import type { QuizAnswerSubmittersReadDto, QuizSubmitterDto } from '../src/wire/records/quizzes';
import { watchDraws } from './draws';
import { arrive, askAs, button, expect, test, type World } from './fixtures';
import { answer, failure, openCoursework, physics, web } from './spaces';
import { drag, tapBoth } from './touch';

/** Open for weeks, with two questions that have one answer and a third that may have several. */
const QUIZ = 10011;

async function followToQuiz(page: Page) {
  await page.clock.install();
  await page.goto('/');
  await page.getByText(web).waitFor();
  await arrive(page, 'link', `https://quorvel.example/content/1/quiz/${QUIZ}`);
}

/** Chooses an option of a question that shows, and turns the page. */
async function answerQuestion(page: Page, number: number, ...options: number[]) {
  await expect(page.getByText(`${number}/3`, { exact: true })).toBeInViewport({ ratio: 1 });
  const choices = page.getByRole(number === 3 ? 'checkbox' : 'radio');
  const first = number === 2 ? 3 : 0;
  for (const option of options) {
    await choices.nth(first + option - 1).tap();
    await expect(choices.nth(first + option - 1)).toBeChecked();
  }
  if (number < 3) await button(page, 'Next').last().tap();
}

async function takeQuiz(page: Page) {
  await button(page, 'Start Quiz').tap();
  await button(page, 'Next').last().tap();
  for (const number of [1, 2, 3]) await answerQuestion(page, number, number);
}

async function submit(page: Page) {
  await button(page, 'Submit').tap();
  await answer(page, 'Submit');
}

/** Whoever leads the space changes it on the web. */
const changeOnWeb = (world: World, method: string, path: string, body?: object) =>
  askAs<void>(world, 'admin', method, path, body);

test('a member takes a quiz, reads the marked answers and steps on', async ({ page, signIn, world }) => {
  await signIn('member');
  await followToQuiz(page);
  await button(page, 'Start Quiz').tap();
  await expect(page.getByRole('progressbar')).toHaveAttribute('aria-valuenow', '25');
  await button(page, 'Next').last().tap();
  await answerQuestion(page, 1, 1);
  await expect(page.getByText('2/3', { exact: true })).toBeInViewport({ ratio: 1 });
  await button(page, 'Previous').tap();
  await answerQuestion(page, 1, 3);
  await answerQuestion(page, 2);
  await answerQuestion(page, 3, 1);

  // Nobody loses their answers by a wrong touch.
  await button(page, 'Back').tap();
  await expect(page.getByText('Leave the quiz?')).toBeVisible();
  await answer(page, 'Cancel');
  await tapBoth(page.getByRole('checkbox').nth(2), button(page, 'Submit'));
  await expect(page.getByText("You haven't solved all of the questions")).toBeVisible();
  const arriveAtLast = await world.fault({ path: '/v1/quiz/*/answer', hold: true });
  await answer(page, 'Submit');
  // What is on its way can't be changed.
  await page.getByRole('checkbox').nth(1).tap();
  await page.clock.runFor(1000);
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(2);
  await arriveAtLast();
  await expect(page.getByText('Submitted!')).toBeVisible();
  const { body } = await world.request('POST', /answer$/);
  expect(body).toEqual({
    version: 1,
    answers: [
      { questionId: 1, optionIds: [3] },
      { questionId: 3, optionIds: [21, 23] },
    ],
  });
  await button(page, 'Next content').tap();
  await expect(page).toHaveURL(/ContentViewer/);
  await page.goBack();
  await expect(page).toHaveURL(/Quiz/);

  await arrive(page, 'link', `https://quorvel.example/content/1/quiz/${QUIZ}`);
  await expect(page.getByText('You’re doing great')).toBeVisible();
  await expect(page.getByText('Correct Answer').first()).toBeVisible();
});

test('a long quiz draws a question shortly before it is reached, and once for each answer', async ({
  page,
  signIn,
}) => {
  const drawn = await watchDraws(page, 'chosen');
  await page.route(/\/contents\/10011$/, async (route) => {
    const response = await route.fetch();
    const { data }: { data: ContentDetailQuizDto } = await response.json();
    const [one] = data.quiz.questions;
    const questions = Array.from({ length: 50 }, (_, order) => ({ ...one!, id: order + 1, order }));
    await route.fulfill({ response, json: { success: true, data: { ...data, quiz: { ...data.quiz, questions } } } });
  });
  await signIn('member');
  await followToQuiz(page);
  await button(page, 'Start Quiz').tap();
  await expect(page.getByRole('progressbar')).toBeVisible();
  for (const number of [1, 2, 3]) {
    await drag(page, [195, 600], [195, 200]);
    await expect(page.getByText(`${number}/50`, { exact: true })).toBeInViewport({ ratio: 1 });
    await expect.poll(drawn).toBe(number + 2);
  }
  await page.getByRole('radio').nth(6).tap();
  await expect(page.getByRole('radio').nth(6)).toBeChecked();
  expect(await drawn()).toBe(6);
});

const edited: QuizUpdateDto['quiz'] = {
  title: 'New and better',
  description: '',
  scorePerQuestion: 5,
  version: 1,
  attachments: [],
  resetSubmitterScore: true,
  questions: ['One?', 'Two?'].map((text, order) => ({
    id: null,
    text,
    order,
    type: 'SingleSelect',
    attachments: [],
    options: ['Yes', 'No'].map((word, place) => ({ id: null, order: place, text: word, attachments: [] })),
  })),
};

test('who answers a quiz that its author edits begins anew with the new one', async ({ page, signIn, world }) => {
  await signIn('member');
  await followToQuiz(page);
  await takeQuiz(page);
  await changeOnWeb(world, 'PATCH', `/v1/quiz/${QUIZ}`, { quiz: edited });
  await submit(page);
  await answer(page, 'Retake');
  await expect(page.getByText('New and better')).toBeVisible();
  await button(page, 'Start Quiz').tap();
  await button(page, 'Next').last().tap();
  await expect(page.getByText('1/2', { exact: true })).toBeInViewport({ ratio: 1 });
  await expect(page.getByRole('radio', { checked: true })).toHaveCount(0);

  // It is edited once more, and then deleted.
  await page.getByRole('radio').first().tap();
  await button(page, 'Next').last().tap();
  await world.fault({ path: '/v1/quiz/*/answer', status: 400, body: QuizVersionMismatchedError });
  await changeOnWeb(world, 'DELETE', `/v1/contents/${QUIZ}`);
  await submit(page);
  await answer(page, 'Retake');
  await expect(page.getByText(/^The content you are looking for does not exist/)).toBeVisible();
  await expect(button(page, 'Submit')).toHaveCount(0);
});

test('who has left a quiz hears in passing that its author had edited it', async ({ page, signIn, world }) => {
  await signIn('member');
  await followToQuiz(page);
  await takeQuiz(page);
  const refuse = await world.fault({
    path: '/v1/quiz/*/answer',
    hold: true,
    status: 400,
    body: QuizVersionMismatchedError,
  });
  await submit(page);
  await world.request('POST', /answer$/);
  await page.goBack();
  await refuse();
  await expect(page.getByRole('alert')).toHaveText('The quiz has been edited');
  await expect(page.getByRole('dialog')).toBeHidden();
});

/** Something happens while the phone lies in a pocket. */
async function comeBackAfter(page: Page, happen: () => Promise<unknown>) {
  const see = (visibilityState: string) =>
    page.evaluate((value) => {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, visibilityState);
  await see('hidden');
  await happen();
  await page.clock.fastForward(60_000);
  await see('visible');
}

test('who has begun a quiz here and handed it in on a tablet finds the result', async ({ page, signIn, world }) => {
  await signIn('member');
  await followToQuiz(page);
  await takeQuiz(page);
  await comeBackAfter(page, () =>
    askAs(world, 'member', 'POST', `/v1/quiz/${QUIZ}/answer`, { version: 1, answers: [] }),
  );
  await expect(page.getByText('You’re doing great')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('who comes back to the app hears that their quiz was edited meanwhile', async ({ page, signIn, world }) => {
  await signIn('member');
  await followToQuiz(page);
  await takeQuiz(page);
  await comeBackAfter(page, () => changeOnWeb(world, 'PATCH', `/v1/quiz/${QUIZ}`, { quiz: edited }));
  await expect(page.getByRole('alert')).toHaveText('The quiz has been edited');
  await expect(page.getByText('New and better')).toBeVisible();
});

test('who is reminded of a quiz, and given more time for it, goes on with their answers', async ({
  page,
  signIn,
  world,
}) => {
  await signIn('member');
  await followToQuiz(page);
  await takeQuiz(page);
  await arrive(page, 'notification', { payload: `{"courseId":1,"contentId":"${QUIZ}","contentType":"QUIZ"}` });
  await world.moveClock(60 * 86_400_000);
  await submit(page);
  await expect(page.getByText('Quiz deadline has passed.')).toBeVisible();
  await changeOnWeb(world, 'PATCH', `/v2/contents/${QUIZ}`, { title: 'Longer', duration: 300 * 24 * 60 });
  await button(page, 'Back').last().tap();
  await expect(page).not.toHaveURL(/Quiz/);
  await arrive(page, 'link', `https://quorvel.example/content/1/quiz/${QUIZ}`);
  for (const number of [1, 2, 3]) {
    await button(page, 'Next').last().tap();
    await expect(page.getByText(`${number}/3`, { exact: true })).toBeInViewport({ ratio: 1 });
  }
  await submit(page);
  await expect(page.getByText('30', { exact: true })).toBeVisible();

  // The author finds a mistake, and all have to take it once more.
  await comeBackAfter(page, () => changeOnWeb(world, 'PATCH', `/v1/quiz/${QUIZ}`, { quiz: edited }));
  await expect(page.getByText('New and better')).toBeVisible();
});

const others = 'You had already submitted answers. Only those count.';
/** What may happen to a quiz meanwhile, what is said of it, and what shows where it was. */
const ends: [what: string, change: (world: World) => Promise<void>, word: string, left: string][] = [
  [
    'hidden',
    (world) => changeOnWeb(world, 'PATCH', `/v1/contents/${QUIZ}/setting`, { isVisibleForParticipants: false }),
    'The quiz has been set to private.',
    web,
  ],
  ['deleted', (world) => changeOnWeb(world, 'DELETE', `/v1/contents/${QUIZ}`), 'The quiz has been deleted', web],
  ['over', (world) => world.moveClock(60 * 86_400_000), 'Quiz has ended', 'Quiz deadline has passed.'],
  [
    'taken',
    (world) => askAs(world, 'member', 'POST', `/v1/quiz/${QUIZ}/answer`, { version: 1, answers: [] }),
    others,
    'Submitted!',
  ],
];
for (const [what, change, word] of ends)
  test(`who answers a quiz learns that it is ${what}`, async ({ page, signIn, world }) => {
    await signIn('member');
    await followToQuiz(page);
    await takeQuiz(page);
    await change(world);
    await submit(page);
    await expect(page.getByText(word, { exact: true })).toBeVisible();
    if (what === 'over' || what === 'taken') return;
    await answer(page, 'Cancel');
    await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(1);
    await submit(page);
    await answer(page, 'Confirm');
    await expect(button(page, 'Submit')).toHaveCount(0);
  });

for (const [what, change, word, left] of ends)
  test(`who reads on hears that the quiz is ${what}, and finds it so`, async ({ page, signIn, world }) => {
    await signIn('member');
    await followToQuiz(page);
    await takeQuiz(page);
    await change(world);
    const refuse = await world.fault({ path: '/v1/quiz/*/answer', hold: true });
    await submit(page);
    await button(page, 'Next content').tap();
    await expect(page).toHaveURL(/ContentViewer/);
    await refuse();
    await expect(page.getByRole('alert')).toHaveText(word);
    await page.goBack();
    await expect(page.getByText(left)).toBeVisible();
  });

test('answers outlive a cut connection, and count once', async ({ page, signIn, world }) => {
  await signIn('member');
  await followToQuiz(page);
  await takeQuiz(page);
  const mend = await world.fault({ path: '/v1/quiz/**', drop: true });
  await submit(page);
  await expect(page.getByText(failure)).toBeVisible();
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(1);
  await mend();

  // The answers arrive, but not the word of it.
  await page.route(/\/answer$/, async (route) => {
    await route.fetch();
    await route.abort();
  });
  const tried = (await world.requests('POST', /answer$/)).length;
  await submit(page);
  await expect(page.getByText('Submitted!')).toBeVisible();
  await expect(page.getByText('30', { exact: true })).toBeVisible();
  await expect(page.getByText(others)).toHaveCount(0);
  expect(await world.requests('POST', /answer$/)).toHaveLength(tried + 1);
});

test('the card of a quiz tells the score, also when the list of contents fails', async ({ page, signIn, world }) => {
  await openCoursework(page, signIn, 'member', physics);
  await button(page, '역학').tap();
  await button(page, '에너지').tap();
  await button(page, 'Close').tap();
  const card = page.getByRole('button', { name: /일과 일률.*Teacher/ }).nth(1);
  await expect(card).toBeVisible();
  await card.tap();
  await takeQuiz(page);
  await world.fault({ method: 'GET', path: '/v1/contents', status: 500 });
  await submit(page);
  await expect(page.getByText('Submitted!')).toBeVisible();
  await button(page, 'Back').last().tap();
  await expect(page.getByText('Score : 30')).toBeVisible();
});

test('an administrator sees who has taken a quiz, reminds the others and reads the answers of one', async ({
  page,
  signIn,
  world,
}) => {
  await signIn('admin');
  const mend = await world.fault({ path: '/v1/quiz/*/answer/submit', drop: true });
  await followToQuiz(page);
  // Nobody reads that none of none have taken it.
  await expect(page.getByText(failure)).toBeVisible();
  await expect(page.getByText('participants completed')).toHaveCount(0);
  await mend();
  await button(page, 'Retry').tap();
  await expect(page.getByText('13 of 24 participants completed')).toBeVisible();
  await page.getByRole('tab', { name: 'Incomplete (11)' }).tap();
  const remind = button(page, 'Renotify Incomplete Participants');
  await remind.tap();
  await expect(page.getByText('Notification has been sent to Incomplete Participants.')).toBeVisible();
  await remind.tap();
  await expect(page.getByText('Notification was just sent. Please try again later.')).toBeVisible();
  expect(await world.requests('POST', /renotice$/)).toHaveLength(1);

  await page.getByRole('tab', { name: 'Completed (13)' }).tap();
  await expect(remind).toBeHidden();
  await button(page, 'Score').tap();
  await expect(page.getByRole('button', { name: /Student/ }).first()).toContainText('30');
  await button(page, 'Search').tap();
  // Keyboards put a blank behind the names that they suggest.
  await page.getByRole('textbox', { name: 'Search' }).fill('신유나 ');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('button', { name: /Student/ })).toHaveCount(1);
  await page.getByRole('button', { name: /신유나.*Student/ }).tap();
  await expect(page.getByText('person22@example.com')).toBeVisible();
  await expect(page.getByText('Question 1')).toBeVisible();
});

/** A large space: so many members, and how many of them take part. */
const [members, participants] = [200, 143];

test('two hundred members have their pages', async ({ page, signIn }) => {
  await signIn('admin');
  let one: QuizSubmitterDto | undefined;
  await page.route(/\/answer\/submit\?/, async (route) => {
    const asked = new URL(route.request().url()).searchParams;
    const count = asked.get('showParticipantsOnly') ? participants : members;
    const [skip, take] = [Number(asked.get('skip')), Number(asked.get('take'))];
    const original = await route.fetch();
    const { data }: { data: QuizAnswerSubmittersReadDto } = await original.json();
    one ??= data.items[0];
    const items = Array.from({ length: Math.max(Math.min(take, count - skip), 0) }, (_, place) => ({
      ...one!,
      user: { ...one!.user, id: skip + place, displayName: `Member ${skip + place + 1}` },
    }));
    await route.fulfill({
      response: original,
      json: { success: true, data: { ...data, items, totalItemCount: count } },
    });
  });
  await followToQuiz(page);
  await page.getByRole('checkbox', { name: 'All Members' }).tap();
  await page.getByRole('button', { name: /^per page/ }).tap();
  await page.getByRole('dialog').getByText('50', { exact: true }).tap();
  await button(page, 'Done').tap();
  await expect(page.getByText('of 4 pages')).toBeVisible();
  await expect(page.getByText(/^Member \d+$/)).toHaveCount(50);
  for (const last of [100, 150, 200]) {
    await button(page, 'Next').tap();
    await expect(page.getByText(`Member ${last}`, { exact: true })).toBeAttached();
  }
  await expect(button(page, 'Next')).toBeDisabled();

  // There is no fourth page any more.
  await page.getByRole('checkbox', { name: 'All Members' }).tap();
  await expect(page.getByText('of 3 pages')).toBeVisible();
  await expect(page.getByText(`Member ${participants}`, { exact: true })).toBeAttached();
});

test.describe('on a small phone', () => {
  test.use({ viewport: { width: 320, height: 568 } });

  test('the search for a member stands above the keyboard', async ({ page, signIn }) => {
    await signIn('admin');
    await followToQuiz(page);
    await button(page, 'Search').tap();
    const field = page.getByRole('textbox', { name: 'Search' });
    await expect.poll(async () => (await field.boundingBox())?.y).toBeLessThan(200);
  });
});
