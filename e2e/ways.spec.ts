import type { Page } from '@playwright/test';

import { plainPost } from '../service/demo/plainPost';
import { customToken } from '../service/token';
import { arrive, askAs, button, expect, tabBar, test, type World } from './fixtures';
import { answer, openHome, openSpace, web } from './spaces';
import { composer } from './thread';

const follow = (page: Page, path: string) => arrive(page, 'link', `https://quorvel.example/${path}`);

const QUIZ = 'content/1/quiz/10011';

async function beginQuiz(page: Page) {
  await button(page, 'Start Quiz').tap();
  await button(page, 'Next').last().tap();
  await page.getByRole('radio').first().tap();
  await expect(page.getByText('2/3', { exact: true })).toBeInViewport({ ratio: 1 });
}

test('a quiz is one screen, however it is reached, and another quiz is another one', async ({ page, signIn }) => {
  await openHome(page, signIn);
  await follow(page, QUIZ);
  await beginQuiz(page);
  await button(page, 'Next content').tap();
  await expect(page).toHaveURL(/ContentViewer/);
  await button(page, 'Previous content').tap();
  await expect(page).toHaveURL(/Quiz/);
  await expect(page.getByRole('radio', { checked: true })).toHaveCount(1);
  await button(page, 'Next').last().tap();
  await button(page, 'Submit').tap();
  await answer(page, 'Submit');
  await expect(page.getByText('Submitted!')).toBeVisible();

  await button(page, 'Next content').tap();
  await expect(page).toHaveURL(/ContentViewer/);
  await button(page, 'Back').tap();
  await expect(page).toHaveURL('/Content');
  await button(page, '에너지').tap();
  await button(page, '역학').last().tap();
  await page.goBack();
  await page.getByText('뉴턴 제2법칙').filter({ visible: true }).last().tap();
  await expect(page).toHaveURL(/contentId=10003/);
  await expect(page.getByText('Submitted!')).toBeHidden();
  await button(page, 'Back').tap();
  await expect(page).toHaveURL('/Content');
});

test('whoever would go on to a content that is still to begin reads so, and stays', async ({ page, signIn, world }) => {
  const create = async (title: string, reservedAt?: Date) => {
    const note = { title, reservedAt, description: '', lectureType: 'NOTE', isNotificationEnabled: false };
    type Created = { data: { content: { id: number } } };
    return (await askAs<Created>(world, 'admin', 'POST', '/v2/contents', { ...note, sectionId: 101 })).data.content.id;
  };
  const today = await create('Falling');
  await create('Flying', new Date(Date.now() + 86_400_000));
  await openHome(page, signIn);
  await follow(page, `content/1/note/${today}`);
  await expect(page.getByText('Falling')).toBeVisible();
  await button(page, 'Next content').tap();
  await expect(page.getByText("This content hasn't started yet")).toBeVisible();
  await expect(page.getByText('Falling')).toBeVisible();
});

test('whoever goes from the news to edit their post is in its space, and stays there', async ({
  page,
  signIn,
  world,
}) => {
  await askAs(world, 'member', 'POST', '/v4/institutes/spaces/2/posts', {
    ...plainPost,
    title: 'All my own words',
    tagNames: ['Projects'],
  });
  await openHome(page, signIn);
  await tabBar(page).getByRole('tab', { name: 'New Post' }).tap();
  await page.getByText('All my own words').tap();
  await expect(page).toHaveURL(/Detail/);
  await button(page, 'More').tap();
  await button(page, 'Edit Post').tap();
  await expect(page.getByRole('textbox', { name: 'Title (Optional)' })).toBeVisible();
  await button(page, 'Close').last().tap();
  await answer(page, 'Leave');
  await page.getByText('All my own words').last().tap();
  await expect(page).toHaveURL(/Detail/);
  await button(page, 'Close').tap();
  await expect(page).toHaveURL('/Community');
});

test('a space has its own links and hears of the visit, whichever of its tabs opens first', async ({
  page,
  signIn,
  world,
}) => {
  await signIn('member');
  await openSpace(page, 'member', web);
  await expect(button(page, 'Studio handbook')).toBeVisible();
  await page.goBack();
  await follow(page, 'course/1/survey/published/1');
  await expect(page).toHaveURL(/Survey/);
  await world.request('PATCH', /courses\/1\/visit/);
  await expect(button(page, 'Studio handbook')).toBeHidden();
});

test('a page that opens over a video stands upright, with nothing above it', async ({
  page,
  signIn,
  platformCalls,
}) => {
  await openHome(page, signIn);
  await follow(page, 'content/1/vod/10017');
  await expect(button(page, 'Pause')).toBeVisible();
  await button(page, 'Full screen').tap();
  await button(page, 'Quality and speed').tap();
  await expect(page.getByRole('dialog')).toBeVisible();
  await follow(page, 'main/search?entryCode=LEARN2');
  await expect(page).toHaveURL(/TypeCode/);
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect.poll(async () => (await platformCalls('orientation')).at(-1)).toMatchObject({ args: ['portrait'] });
});

const meeting = {
  id: 1,
  contentType: 'ZOOM_EXTERNAL',
  status: 'LECTURE_ON_AIR',
  lecturer: { id: 1 },
  zoomMeeting: { joinUrl: 'https://meet.example/join' },
};

test('a link asks before it takes something away, and only then', async ({ page, signIn, world, platformCalls }) => {
  await openHome(page, signIn);
  await follow(page, QUIZ);
  await button(page, 'Start Quiz').waitFor();
  const release = await world.fault({ path: '/v4/institutes/summary', hold: true });
  await follow(page, 'course/2');
  await beginQuiz(page);
  await release();
  await expect(page.getByText('Leave the quiz?')).toBeVisible();
  await answer(page, 'Cancel');
  await expect(page.getByRole('radio', { checked: true })).toHaveCount(1);

  await arrive(page, 'notification', { payload: '{"link":"https://example.com/news"}' });
  await world.fault({
    path: '/v4/institutes/spaces/2/contents/1',
    status: 200,
    body: { success: true, data: meeting },
  });
  await arrive(page, 'notification', { payload: '{"instituteId":1,"courseId":2,"contentId":1}' });
  await expect.poll(async () => (await platformCalls('links')).length).toBe(2);
  await expect(page.getByRole('dialog')).toBeHidden();
  await button(page, 'Back').tap();
  await answer(page, 'Cancel');

  await follow(page, 'main/search?entryCode=LEARN5');
  await button(page, 'Next').last().tap();
  await expect(page.getByText('You are joining as a Participant')).toBeVisible();
  await button(page, 'Next').last().tap();
  await expect(button(page, 'Join Space')).toBeVisible();
  await page.getByRole('radio').last().tap();
  await button(page, 'Join Space').tap();
  await answer(page, 'Leave');
  await expect(page).toHaveURL('/Community');
  await expect(page.getByText('Weekend Urban Ecology').last()).toBeVisible();
});

/** What starts the app anew because somebody has chosen it. */
const restarts: [what: string, choose: (page: Page, world: World) => Promise<void>][] = [
  [
    'signing out',
    async (page) => {
      await tabBar(page).getByRole('tab', { name: 'More' }).tap();
      await button(page, 'Account Settings').tap();
      await button(page, 'Sign Out').tap();
    },
  ],
  [
    'another language',
    async (page) => {
      await tabBar(page).getByRole('tab', { name: 'More' }).tap();
      await button(page, 'Account Settings').tap();
      await button(page, 'Language').tap();
      await page.getByRole('radio', { name: '한국어' }).tap();
      await button(page, 'Save').tap();
    },
  ],
  [
    "a partner's link",
    async (page) => {
      await follow(page, `welcome/partners/signin?token=${encodeURIComponent(customToken('partner'))}`);
      await answer(page, 'Sign-in');
    },
  ],
  [
    'declining the only space',
    async (page, world) => {
      await world.fault({ path: '/v4/institutes/2/spaces', status: 200, body: [] });
      await arrive(page, 'notification', { notificationType: 'COURSE_INVITATION', courseId: '5' });
      await button(page, 'Decline').tap();
      await answer(page, 'Decline');
    },
  ],
];
for (const [what, choose] of restarts)
  test(`${what} takes no words along without a question`, async ({ page, signIn, world }) => {
    await openHome(page, signIn);
    await follow(page, 'course/1/community/93');
    await composer(page).fill('Where is the key?');
    await button(page, 'Close').tap();
    await button(page, 'Back').tap();
    await expect(page).toHaveURL('/My%20Space');
    await choose(page, world);
    await expect(page.getByText('Leave without saving?')).toBeVisible();
    await answer(page, 'Cancel');
    await expect(page).not.toHaveURL(/Invitation/);
    await follow(page, 'course/1/community/93');
    await expect(composer(page)).toHaveValue('Where is the key?');
  });

test('what is begun while a sign-out waits is asked about too', async ({ page, signIn, world }) => {
  await openHome(page, signIn);
  await follow(page, 'course/1/community/93');
  await composer(page).fill('Where is the key?');
  const release = await world.fault({ method: 'POST', path: '/chats', hold: true });
  await button(page, 'Send').tap();
  await button(page, 'Close').tap();
  await button(page, 'Back').tap();
  await restarts[0]![1](page, world);
  await expect(page.getByRole('alert')).toHaveText('Still sending, one moment.');
  await follow(page, QUIZ);
  await beginQuiz(page);
  await release();
  await expect(page.getByText('Leave the quiz?')).toBeVisible();
  await answer(page, 'Cancel');
  await expect(page.getByRole('radio', { checked: true })).toHaveCount(1);
});

test.describe('a newcomer who is invited twice', () => {
  test.beforeEach(async ({ page, signIn, world }) => {
    await page.clock.install();
    for (const space of [1, 2])
      await askAs(world, 'admin', 'POST', `/courses/${space}/invitation`, [
        { roleId: space * 10 + 2, email: 'new@example.com' },
      ]);
    await signIn('new');
  });

  test('joins the space whose notification has brought them', async ({ page, world }) => {
    const release = await world.fault({ path: '/v4/institutes/1/spaces', hold: true });
    const notification = JSON.stringify({ notificationType: 'COURSE_INVITATION', courseId: '2' });
    await page.goto(`/?${new URLSearchParams({ notification })}`);
    await world.request('GET', /institutes\/1\/spaces/);
    await page.clock.runFor(1000);
    await release();
    await expect(page.getByText(web)).toBeVisible();
  });

  test('fills in a form in peace', async ({ page, world }) => {
    const release = await world.fault({ path: '/v4/spaces/invitation', hold: true });
    await page.goto('/');
    await button(page, 'Join Space').tap();
    await page.getByRole('textbox').fill('LEARN1');
    const invited = page.waitForResponse(/spaces\/invitation$/);
    await release();
    await (await invited).finished();
    await page.clock.runFor(1000);
    await expect(page).toHaveURL('/CreateSpaceTypeCodeFullScreenModal');
  });
});
