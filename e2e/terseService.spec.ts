import type { Page } from '@playwright/test';

import { demoPassword } from '../service/demo/identities';
import type { ResultEnvelope } from '../src/wire/records/answers';
import { arrive, askAs, button, expect, test, type World } from './fixtures';
import { answer, open, openSpace, physics, postMenus, type SignIn } from './spaces';

const tab = (page: Page, name: string) => page.getByRole('tab', { name });

interface Person {
  page: Page;
  world: World;
  signIn: SignIn;
  platformCalls: (facility: string) => Promise<{ args: unknown[] }[]>;
}

/** The service has learnt of another kind of content since. */
const listOfContents = /\/v1\/(contents|sections)\?/;
const nameNewKind = (page: Page) =>
  page.route(listOfContents, async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, body: (await response.text()).replaceAll('"QUIZ"', '"PODCAST"') });
  });

async function walkAsMember({ page, world, signIn, platformCalls }: Person) {
  await signIn('member');
  await openSpace(page, 'member');

  await button(page, 'Start sharing your thoughts!').tap();
  await page.getByRole('textbox', { name: 'Start sharing' }).fill('To all');
  await button(page, 'Add Tag').tap();
  await button(page, 'Projects').last().tap();
  await button(page, 'Done').tap();
  await button(page, 'Send').tap();
  await page.getByRole('textbox', { name: "What's on your mind?" }).fill('Hello there');
  await button(page, 'Send').tap();
  await expect(page.getByText('Hello there', { exact: true })).toBeInViewport();
  await page.goBack();
  await button(page, 'Filter').tap();
  await answer(page, 'My Post');
  await postMenus(page).first().tap();
  await button(page, 'Edit Post').tap();
  await page.getByRole('textbox', { name: 'Title (Optional)' }).fill('New title');
  await button(page, 'Send').tap();
  await expect(page.getByText('Post has been edited.')).toBeVisible();
  await expect(page.getByText('New title').last()).toBeVisible();

  await page.goBack();
  await tab(page, 'Survey').tap();
  await page.getByText('How is our pace?').tap();
  await page.getByRole('radio', { name: 'just right' }).tap();
  await button(page, 'Submit').first().tap();
  await answer(page, 'Submit');
  await expect(page.getByText('Survey (Ongoing | Submitted)')).toBeVisible();

  await nameNewKind(page);
  await tab(page, 'Content').tap();
  await page.getByText('Semantic HTML', { exact: true }).and(page.locator(':visible')).first().tap();
  await button(page, 'Share your thoughts').tap();
  await page.unroute(listOfContents);
  await page.getByRole('textbox', { name: 'Share your thoughts' }).fill('I see');
  await button(page, 'Send').tap();
  await expect(page.getByText('I see', { exact: true })).toBeVisible();

  await arrive(page, 'link', 'https://quorvel.example/content/1/quiz/10011');
  await button(page, 'Start Quiz').tap();
  for (let question = 0; question < 3; question++) {
    await button(page, 'Next').last().tap();
    await expect(page.getByText(`${question + 1}/3`, { exact: true })).toBeInViewport({ ratio: 1 });
  }
  await button(page, 'Submit').tap();
  await answer(page, 'Submit');
  await expect(page.getByText('Submitted!')).toBeVisible();

  const meeting = { lectureType: 'ZOOM_EXTERNAL', sectionId: 101, title: 'Live now' };
  type Created = ResultEnvelope<{ content: { id: number } }>;
  const { content } = (await askAs<Created>(world, 'admin', 'POST', '/v2/contents', meeting)).data;
  await arrive(page, 'link', `https://quorvel.example/content/1/zoom/${content.id}`);
  await expect.poll(() => platformCalls('links')).toHaveLength(1);

  await page.goto('/');
  await tab(page, 'New Post').tap();
  await expect(page.getByText('New title').first()).toBeVisible();
  await tab(page, 'More').tap();
  await button(page, 'Account Settings').tap();
  await expect(button(page, 'Sign Out')).toBeVisible();
  await page.goBack();
  await tab(page, 'Notifications').tap();
  await tab(page, 'Priority').tap();
  await button(page, 'Accept').tap();
  await expect(page.getByText('Weekend Urban Ecology').last()).toBeVisible();
}

async function walkAsAdministrator({ page, world }: Person) {
  await page.goto('/');
  await button(page, 'Sign-in').tap();
  await page.getByLabel('Email').fill('admin@example.com');
  await page.getByLabel('Password', { exact: true }).fill(demoPassword);
  await button(page, 'Sign-in').last().tap();
  await button(page, 'Later').tap();
  await page.getByText(physics).tap();
  await tab(page, 'Settings').tap();
  await open(page, 'Manage Members');
  await button(page, 'Edit').tap();
  await tab(page, 'Participant').tap();
  await button(page, 'Remove Liam Foster').tap();
  await answer(page, 'Confirm');
  await tab(page, 'Pending').tap();
  await button(page, 'Remove Chloe Nguyen').tap();
  await answer(page, 'Confirm');
  await world.request('DELETE', /invitation/);
  await page.goBack();
  await open(page, 'Blocked Members');
  await button(page, 'Unblock, Liam Foster').tap();
  await answer(page, 'Confirm');
  await expect(page.getByText('No Blocked Members.')).toBeVisible();
  await page.goBack();
  await open(page, 'Space Information');
  await page.getByRole('textbox', { name: 'Space Name' }).first().fill('Physics II');
  await button(page, 'Save').tap();
  await expect(page.getByText('Saved')).toBeVisible();
  await page.goBack();

  await tab(page, 'Survey').tap();
  await page.getByText('체험 학습 장소 정하기').tap();
  await expect(page.getByText(/out of 23 submitted/)).toBeVisible();
  await page.goBack();

  await tab(page, 'Content').tap();
  await page
    .getByRole('button', { name: /^More, / })
    .first()
    .tap();
  await button(page, 'Edit').tap();
  await page.getByPlaceholder('Enter title here').fill('Speed');
  await button(page, 'Save').tap();
  await expect(page.getByText('Content has been saved.')).toBeVisible();

  await arrive(page, 'link', 'https://quorvel.example/content/1/quiz/10011');
  await expect(page.getByText('13 of 23 participants completed')).toBeVisible();

  await page.goto('/');
  await page.getByRole('button', { name: 'Hanbit High School' }).tap();
  await open(page, 'Create Space');
  await page.getByRole('button', { name: /^Hanbit High School, / }).tap();
  await expect(page.getByRole('textbox', { name: 'Space Name' })).toBeVisible();
}

async function walkAsNewcomer({ page, world }: Person) {
  const email = 'ada@example.com';
  await page.goto('/');
  await button(page, 'Sign-up').tap();
  await page.getByLabel('Email').fill(email);
  await page.getByLabel('Password', { exact: true }).fill('Correct-horse');
  await page.getByLabel('Confirm Password').fill('Correct-horse');
  await button(page, 'Sign-up').tap();
  const verified = button(page, 'Verification Complete');
  await expect(verified).toBeVisible();
  await page.reload();
  await expect(verified).toBeVisible();
  await page.request.get(await world.mail(email));
  await verified.tap();
  await expect(button(page, 'Agree')).toBeVisible();
  await page.reload();
  await page.getByRole('checkbox', { name: /all of the following/ }).tap();
  await button(page, 'Agree').tap();
  await page.getByLabel('First Name').fill('Ada');
  await page.getByLabel('Last Name').fill('Lovelace');
  await button(page, 'Confirm').tap();
  await button(page, 'Join Space').tap();
  await page.getByRole('textbox', { name: 'Invitation Code' }).fill('LEARN1');
  await button(page, 'Next').tap();
  await expect(page.getByText('You are joining')).toBeVisible();
  await button(page, 'Next').tap();
  await page.getByRole('radio', { name: 'Student' }).tap();
  await button(page, 'Join Space').tap();
  await expect(tab(page, 'Community')).toBeVisible();
}

/** What may be refused altogether: the codes of organisations, the profile in one, and what it counts. */
const spare = ['/users/premium-history', '/v4/institutes', '/v4/institutes/*/activities'];

const roads = { member: walkAsMember, administrator: walkAsAdministrator, newcomer: walkAsNewcomer };

/** What these roads can't do without. Whatever else the service says may be missing. */
const needed = `
  id data success list content index text title name displayName translations language
  email profile firstName lastName userRecord author role roles permission
  members userId myMemberInfo isOwner isAdmin isActive isCourseworkActive institute course roleType
  contents lectureType contentType status provider joinUrl post tags chats mainLanguage representative
  quiz questions options version order choiceItems answerType hasAnswer submitter
  items participantCount participantSubmitCount totalParticipants buttons value target courseId instituteId type
`.split(/\s+/);

for (const [who, walk] of Object.entries(roads))
  for (const [asNull, way] of [
    [false, 'says less'],
    [true, 'sends null instead'],
  ] as const)
    test(`a service that ${way} stops no ${who}`, async ({ page, world, signIn, platformCalls }) => {
      test.slow();
      for (const path of spare) await world.fault({ path, status: 422 });
      await world.fault({ path: '/**', only: needed, asNull, refusal: 422 });
      await walk({ page, world, signIn, platformCalls });
    });
