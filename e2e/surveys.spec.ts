import type { SurveyNewResponseDto } from '../src/wire/records/surveys';
import { watchDraws } from './draws';
import { arrive, askAs, button, expect, test, type World } from './fixtures';
import { answer, failure, openHome, openSurveys, physics, web } from './spaces';
import { tapBoth } from './touch';

test('a member answers a survey once, whatever the connection does, and reads it back', async ({
  page,
  signIn,
  world,
}) => {
  await openSurveys(page, signIn, 'member', web);
  await page.getByText('How is our pace?').tap();
  await page.getByRole('checkbox', { name: 'Videos' }).tap();
  await page.getByRole('checkbox', { name: 'Projects' }).tap();
  await page.getByRole('textbox', { name: 'Anything else?' }).fill('More lakes');
  await button(page, 'Submit').tap();
  await expect(page.getByText('Please fill in all required fields.')).toBeVisible();
  const choice = page.getByRole('radio', { name: 'just right' });
  await tapBoth(choice, choice);

  await button(page, 'Back').last().tap();
  await answer(page, 'Cancel');
  const submit = async () => {
    await button(page, 'Submit').first().tap();
    await answer(page, 'Submit');
  };
  const mend = await world.fault({ path: '/surveys/v3/*/answer', drop: true });
  await submit();
  await expect(page.getByText(failure)).toBeVisible();
  await mend();
  await expect(page.getByRole('textbox', { name: 'Anything else?' })).toHaveValue('More lakes');

  // The answers arrive, but not the word of it.
  await page.route(/\/answer$/, async (route) => {
    await route.fetch();
    await route.abort();
  });
  await world.fault({ method: 'GET', path: '/surveys/v3', status: 500 });
  await submit();
  await expect(page.getByText('#1 Survey submitted.')).toBeVisible();
  const { body } = await world.request('POST', /\/answer$/);
  expect(body).toEqual({
    answers: [
      { questionId: 2, choiceItemIds: [23, 20] },
      { questionId: 3, textAnswer: 'More lakes' },
      { questionId: 1, choiceItemIds: [11] },
    ],
  });

  await expect(page.getByText('Survey (Ongoing | Submitted)')).toBeVisible();
  await page.getByText('How is our pace?').tap();
  await expect(page.getByText(/^Submitted on/)).toBeVisible();
  await expect(page.getByText('More lakes')).toBeVisible();
  await expect(page.getByRole('radio', { name: 'just right' })).toBeChecked();
});

test('a word that the keyboard corrects as it closes is sent as it stands', async ({ page, signIn, world }) => {
  await openSurveys(page, signIn, 'member', web);
  await page.getByText('How is our pace?').tap();
  await page.getByRole('radio', { name: 'just right' }).tap();
  await page.getByRole('checkbox', { name: 'Videos' }).tap();
  await page.getByRole('textbox', { name: 'Anything else?' }).fill('More laeks');
  await button(page, 'Submit').tap();
  await expect(page.getByText("Responses can't be edited after submission.")).toBeVisible();
  await page.locator('textarea').evaluate((node: HTMLTextAreaElement) => {
    node.setRangeText('More lakes', 0, node.value.length);
    node.dispatchEvent(new InputEvent('input', { bubbles: true }));
  });
  await answer(page, 'Submit');
  const { body } = await world.request('POST', /\/answer$/);
  expect(body).toMatchObject({ answers: [{}, {}, { textAnswer: 'More lakes' }] });
});

const answers = { answers: [{ questionId: 1, choiceItemIds: [10] }] };
const over = 'This survey has ended. Your answers were not submitted.';
const meanwhile = [
  ['answered on another phone', 'member', 'POST', '/answer', 'You had already submitted answers. Only those count.'],
  ['ended', 'admin', 'PATCH', '/close', over],
  ['deleted', 'admin', 'DELETE', '', over],
] as const;
for (const [what, who, method, path, word] of meanwhile)
  test(`who answers a survey learns that it was ${what} meanwhile`, async ({ page, signIn, world }) => {
    await openSurveys(page, signIn, 'member', physics);
    await page.getByText('체험 학습 장소 정하기').tap();
    await page.getByRole('radio').nth(1).tap();
    await askAs(world, who, method, `/surveys/v3/102${path}`, who === 'member' ? answers : undefined);
    await button(page, 'Submit').tap();
    await answer(page, 'Submit');
    await expect(page.getByText(word)).toBeVisible();
    // Nobody is asked about answers that are of no use any more.
    if (word === over) await button(page, 'Back').last().tap();
    await expect(page).toHaveURL('/Survey');
  });

test('a question of a kind that this version does not know leaves the others to be answered, once they show', async ({
  page,
  signIn,
  world,
}) => {
  await page.route(/\/surveys\/v3\?/, async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, body: (await response.text()).replaceAll('"SELECT"', '"SCALE"') });
  });
  await openSurveys(page, signIn, 'member', web);
  const release = await world.fault({ method: 'GET', path: '/surveys/v3/*/answer', hold: true });
  await page.getByText('How is our pace?').tap();
  await expect(page.getByRole('heading', { name: 'My Response' })).toBeVisible();
  await expect(button(page, 'Submit')).toBeHidden();
  await release();
  await expect(page.getByRole('checkbox')).not.toHaveCount(0);
  await expect(page.getByRole('radio')).toHaveCount(0);
  await button(page, 'Submit').tap();
  await answer(page, 'Cancel');

  // Nothing is left of these words that anybody could lose.
  const field = page.getByRole('textbox', { name: 'Anything else?' });
  await field.fill('No');
  await field.fill('');
  await button(page, 'Back').last().tap();
  await expect(page).toHaveURL('/Survey');
});

test('addresses in a survey, its questions and its answers lead there', async ({
  page,
  signIn,
  world,
  platformCalls,
}) => {
  await page.route(/\/surveys\/v3\?/, async (route) => {
    const response = await route.fetch();
    const text = await response.text();
    const body = text.replace('Say what you', 'https://a.example').replace('Anything', 'https://b.example');
    await route.fulfill({ response, body });
  });
  await askAs(world, 'member', 'POST', '/surveys/v3/201/answer', {
    answers: [...answers.answers, { questionId: 3, textAnswer: 'https://c.example' }],
  });
  await openSurveys(page, signIn, 'member', web);
  await page.getByText('How is our pace?').tap();
  const addresses = ['https://a.example', 'https://b.example', 'https://c.example'];
  for (const address of addresses) await page.getByRole('link', { name: address }).tap();
  await expect.poll(async () => (await platformCalls('links')).flatMap(({ args }) => args)).toEqual(addresses);
});

test('a letter draws one of fifty questions', async ({ page, signIn }) => {
  const drawn = await watchDraws(page, 'number');
  await page.route(/\/surveys\/v3\?/, async (route) => {
    const response = await route.fetch();
    const [survey, ...others]: SurveyNewResponseDto[] = await response.json();
    const questions = Array.from({ length: 50 }, (_, place) => ({
      ...survey!.questions[place % 3]!,
      id: place + 1,
      title: `Question ${place + 1}`,
    }));
    await route.fulfill({ response, json: [{ ...survey, questions }, ...others] });
  });
  await openSurveys(page, signIn, 'member', web);
  await page.getByText('How is our pace?').tap();
  const field = page.getByRole('textbox', { name: 'Question 48' });
  await field.fill('A');
  const before = await drawn();
  expect(before).toBeGreaterThanOrEqual(50);
  await field.pressSequentially(' walk');
  expect(await drawn()).toBe(before + 5);
});

test('an administrator follows a survey, reads the answers of one and ends it', async ({ page, signIn, world }) => {
  await openSurveys(page, signIn, 'admin', physics);
  await page.getByText('체험 학습 장소 정하기').tap();
  await expect(page.getByText('7 out of 24 submitted. (29%)')).toBeVisible();
  const rows = page.getByText(/@example\.com/);
  await expect(rows).toHaveCount(10);
  const arriveAtLast = await world.fault({ path: '/surveys/v3/*/answer/submit', hold: true });
  await button(page, 'Next').tap();
  await expect(rows).toHaveCount(0);
  await arriveAtLast();
  await expect(page.getByText('/  3')).toBeVisible();
  await expect(button(page, 'Page, 2')).toBeVisible();
  await page
    .getByRole('button', { name: /example\.com Submitted/ })
    .first()
    .tap();
  await expect(page.getByRole('radio', { checked: true })).toHaveCount(1);
  await button(page, 'Back').last().tap();

  // The service ends it, but the word of that is lost.
  await page.route(/\/close$/, async (route) => {
    await route.fetch();
    await route.abort();
  });
  await button(page, 'End Survey').tap();
  await answer(page, 'End');
  await expect(page.getByText('Survey has ended.')).toBeVisible();
  await expect(page.getByText('Survey (Ended)')).toHaveCount(2);
});

test('an author publishes a draft and deletes a survey', async ({ page, signIn }) => {
  await openSurveys(page, signIn, 'admin', physics);
  await page.getByRole('tab', { name: 'Drafts' }).tap();
  await page.getByText('학기 말 설문').tap();
  await button(page, 'Publish').tap();
  await answer(page, 'Publish');
  await expect(page.getByText('Survey has been published.')).toBeVisible();
  await expect(page.getByText(/^Nothing here!/)).toBeVisible();
  await expect(page.getByText('Only available on desktop.')).toBeVisible();

  await page.getByRole('tab', { name: 'Published' }).tap();
  await expect(page.getByText('학기 말 설문')).toBeVisible();
  await page
    .getByRole('button', { name: /^More, / })
    .first()
    .tap();
  await page.getByRole('dialog', { name: 'More' }).getByText('Delete', { exact: true }).tap();
  await answer(page, 'Delete');
  await expect(page.getByText('Survey has been deleted.')).toBeVisible();
  await expect(page.getByText('수업 속도는 어떤가요?')).toHaveCount(0);
});

/** Makes a member an administrator of the physics space, or a student again. */
const setRole = (world: World, roleId: 11 | 12) =>
  askAs(world, 'admin', 'PATCH', '/courses/1/member/2', { isOwner: false, roleId });

test('an administrator sees a survey whose answers are kept from them', async ({ page, signIn, world }) => {
  await setRole(world, 11);
  await page.route(/\/surveys\/v3\?/, async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, body: (await response.text()).replaceAll('"VIEW_TOGETHER"', '"AUTHOR"') });
  });
  await world.fault({ path: '/surveys/v3/*/answer/submit', status: 403 });
  await openSurveys(page, signIn, 'member', physics);
  await page.getByText('체험 학습 장소 정하기').tap();
  await expect(page.getByRole('heading', { name: '체험 학습 장소 정하기' })).toBeVisible();
  await expect(page.getByText(/^Only the Survey owner/)).toBeVisible();
});

test('who stops leading a space while the drafts show finds the published surveys', async ({ page, signIn, world }) => {
  await setRole(world, 11);
  await openSurveys(page, signIn, 'member', physics);
  await page.getByRole('tab', { name: 'Drafts' }).tap();
  await expect(page.getByText('학기 말 설문')).toBeVisible();
  await setRole(world, 12);
  await page.getByRole('tab', { name: 'Settings' }).tap();
  await expect(page.getByText('Invite Members')).toBeHidden();
  await page.getByRole('tab', { name: 'Survey' }).tap();
  await expect(page.getByText('수업 속도는 어떤가요?')).toBeVisible();
});

test('a space with the basic plan publishes two surveys for free', async ({ page, signIn, world, platformCalls }) => {
  await page.route(/\/institutes\/1\/spaces/, async (route) => {
    const response = await route.fetch();
    const body = (await response.text()).replaceAll('"PREMIUM"', '"BASIC"');
    await route.fulfill({ response, body });
  });
  const opened = async () => (await platformCalls('links')).map(({ args }) => args[0]);
  const pricing = 'https://quorvel.example/en/pricing';
  const draft = page.getByText('학기 말 설문');
  await openSurveys(page, signIn, 'admin', physics);
  await expect(page.getByText('You can create 0 Free Survey!')).toBeVisible();
  await page.getByRole('tab', { name: 'Drafts' }).tap();
  await draft.tap();
  await button(page, 'Go Premium').tap();
  await expect.poll(opened).toEqual([pricing]);

  for (const id of [102, 103]) await askAs(world, 'admin', 'DELETE', `/surveys/v3/${id}`);
  await button(page, 'Back').last().tap();
  await expect(page.getByText('You can create 1 Free Survey!')).toBeVisible();
  const publish = async () => {
    await page.getByRole('button', { name: /^More, / }).tap();
    await page.getByRole('dialog', { name: 'More' }).getByText('Publish', { exact: true }).tap();
    await expect(page.getByRole('dialog', { name: 'More' })).toBeHidden();
    await answer(page, 'Publish');
  };
  // Somebody else has published the last one meanwhile.
  const refusal = { message: 'Not enough free survey count' };
  const mend = await world.fault({ method: 'PATCH', path: '/surveys/v3/*/open', status: 400, body: refusal });
  await publish();
  await expect.poll(opened).toEqual([pricing, `${pricing}/`]);
  await mend();
  const tried = async () => (await world.requests('PATCH', /open$/)).length;
  const before = await tried();
  const arriveAtLast = await world.fault({ method: 'PATCH', path: '/surveys/v3/*/open', hold: true });
  for (const _ of 'ab') await publish();
  await arriveAtLast();
  await expect(page.getByText('Survey has been published.')).toBeVisible();
  expect(await tried()).toBe(before + 1);
  await expect(page.getByText('You can create 0 Free Survey!')).toBeVisible();
});

test('each survey that a notification names opens, and none of them in another space', async ({ page, signIn }) => {
  await openHome(page, signIn);
  for (const [id, title] of [
    [101, '수업 속도는 어떤가요?'],
    [102, '체험 학습 장소 정하기'],
  ] as const) {
    await arrive(page, 'link', `https://quorvel.example/course/1/survey/published/${id}`);
    await expect(page).toHaveURL(/SurveyViewerScreen/);
    await expect(page.getByRole('heading', { name: title })).toBeVisible();
  }
  // Nobody has seen the list behind them yet: its head stands where it belongs.
  await button(page, 'Back').last().tap();
  await button(page, 'Back').last().tap();
  await expect(page.getByRole('tab', { name: 'My Space' })).toBeVisible();
  await arrive(page, 'link', 'https://quorvel.example/course/2');
  await page.getByRole('tab', { name: 'Survey' }).tap();
  await expect(page.getByText('How is our pace?')).toBeVisible();
  await expect(page).toHaveURL(/\/Survey/);
});
