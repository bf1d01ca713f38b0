import type { Page } from '@playwright/test';

import type { FcmData } from '../src/state/NotificationAtom';
import { arrive, expect, test } from './fixtures';
import { web } from './spaces';

const inPhysics = { InstituteId: 1, CourseId: 1 };
const inEnglishClub = { InstituteId: 2, CourseId: 4 };

interface Arrival {
  what: string;
  link?: string;
  notification?: FcmData;
  /** The address of the screen that shows then, and the organisation and space that are open. */
  screen: string;
  place: Partial<typeof inPhysics>;
}

/** In an order in which each one has to leave the place of the one before. */
const arrivals: Arrival[] = [
  { what: 'a link to a space', link: '/course/4', screen: '/Community', place: inEnglishClub },
  {
    what: 'a link to a feedback room',
    link: '/course/1/community/7?roomId=3',
    screen: '/SpaceCommunityFeedbackChatScreen?postIndex=7&roomId=3',
    place: inPhysics,
  },
  {
    what: 'a notification of a post',
    notification: { notificationType: 'NEW_NOTE', instituteId: '2', courseId: '4', postIndex: '2' },
    screen: '/SpaceCommunityDetailScreen?postIndex=2',
    place: inEnglishClub,
  },
  {
    what: 'a link to a video',
    link: '/content/1/vod/10001',
    screen: '/SpaceCourseworkContentViewerScreen?contentId=10001',
    place: inPhysics,
  },
  {
    what: 'a notification of a survey',
    notification: {
      notificationType: 'OPEN_SURVEY_NEW_TO_PARTICIPANTS',
      instituteId: '2',
      courseId: '4',
      surveyId: '9',
    },
    screen: '/Survey?surveyId=9',
    place: inEnglishClub,
  },
  {
    what: 'a notification of a quiz',
    notification: { payload: '{"courseId":1,"contentId":"10011","contentType":"QUIZ"}' },
    screen: '/SpaceCourseworkQuizTakingScreen?contentId=10011',
    place: inPhysics,
  },
  {
    what: 'a link to a survey',
    link: '/course/4/survey/published/9',
    screen: '/Survey?surveyId=9',
    place: inEnglishClub,
  },
  {
    what: 'an invitation',
    notification: { notificationType: 'COURSE_INVITATION', instituteId: '2', courseId: '5' },
    screen: '/HomeSpaceInvitationScreen',
    place: { InstituteId: 2 },
  },
  {
    what: 'an invitation that was accepted elsewhere',
    notification: { notificationType: 'COURSE_INVITATION', instituteId: '1', courseId: '1' },
    screen: '/Community',
    place: inPhysics,
  },
  {
    what: 'a link with an entry code',
    link: '/main/search?entryCode=LEARN2',
    screen: '/CreateSpaceTypeCodeScreen?defaultEntryCode=LEARN2',
    place: {},
  },
];

/** The organisation and the space of the last screen, as analytics hears of them. */
async function expectToBeAt(page: Page, { screen, place }: Arrival) {
  await expect(page).toHaveURL(screen);
  const last = () =>
    page.evaluate(() => globalThis.platformCalls?.findLast(({ call }) => call === 'setUserProperties')?.args[1]);
  await expect.poll(last).toMatchObject(place);
}

const addressOf = (link: string) => `https://quorvel.example${link}`;

test.beforeEach(({ signIn }) => signIn('member'));

for (const arrival of arrivals)
  test(`${arrival.what} starts the app where it leads`, async ({ page }) => {
    const { link, notification } = arrival;
    const query = new URLSearchParams(
      link ? { link: addressOf(link) } : { notification: JSON.stringify(notification) },
    );
    await page.goto(`/?${query}`);
    await expectToBeAt(page, arrival);
  });

const openWhileRunning = (page: Page, { link, notification }: Pick<Arrival, 'link' | 'notification'>) =>
  link ? arrive(page, 'link', addressOf(link)) : arrive(page, 'notification', notification);

async function startAtHome(page: Page) {
  await page.goto('/');
  await expect(page.getByText(web)).toBeVisible();
}

test('notifications and links lead from anywhere to anywhere while the app runs', async ({ page }) => {
  await startAtHome(page);
  for (const arrival of arrivals)
    await test.step(arrival.what, async () => {
      await openWhileRunning(page, arrival);
      await expectToBeAt(page, arrival);
    });
});

test('what leads out of the app or nowhere leaves people where they are', async ({ page, platformCalls }) => {
  await startAtHome(page);
  await openWhileRunning(page, { notification: { payload: '{"link":"https://example.com/news"}' } });
  await openWhileRunning(page, { notification: { courseId: '1', joinUrl: 'https://meet.example/1' } });
  await expect
    .poll(() => platformCalls('links'))
    .toMatchObject([
      { call: 'openInApp', args: ['https://example.com/news'] },
      { call: 'open', args: ['https://meet.example/1'] },
    ]);
  await openWhileRunning(page, { link: '/course/999/community/1' });
  await expect(page.getByText('You are not participating in that space.')).toBeVisible();
  await expect(page).toHaveURL('/My%20Space');
});

const MEMBER = 2;
const urls = { startUrl: 'https://meet.example/start', joinUrl: 'https://meet.example/join' };
const meetings = [
  { what: 'A running meeting', status: 'LECTURE_ON_AIR', opens: urls.joinUrl },
  { what: 'A meeting to come', status: 'LECTURE_RESERVED', says: /hasn't started yet/ },
  {
    what: 'A meeting to come that the service keeps back',
    errCode: 'content/NOT_RESERVED',
    says: /hasn't started yet/,
  },
  { what: 'A meeting that is over', status: 'LECTURE_ENDED', says: 'Content has ended.' },
  { what: 'A deleted meeting', status: 'LECTURE_ON_AIR', deletedAt: '2027-01-01', says: /has been deleted/ },
  { what: 'The own meeting', status: 'LECTURE_ON_AIR', host: MEMBER, opens: urls.startUrl },
  { what: 'The own meeting to come', status: 'LECTURE_RESERVED', host: MEMBER, says: 'Notify Participants?' },
];
for (const { what, host = 1, opens, says, errCode, ...content } of meetings)
  test(`${what} ${opens ? 'opens' : 'says so'}`, async ({ page, world, platformCalls }) => {
    const lecturer = { id: host };
    const data = { id: 10007, contentType: 'ZOOM_EXTERNAL', isNotificationEnabled: true, lecturer, zoomMeeting: urls };
    const body = errCode ? { success: false, errCode } : { success: true, data: { ...data, ...content } };
    await world.fault({ path: '/v4/institutes/spaces/1/contents/10007', status: 200, body });
    await startAtHome(page);
    await openWhileRunning(page, { notification: { courseId: '1', instituteId: '1', contentId: '10007' } });
    if (says) await expect(page.getByText(says)).toBeVisible();
    const expected = opens ? [{ call: 'open', args: [opens] }] : [];
    await expect.poll(() => platformCalls('links')).toMatchObject(expected);
  });

test('any screen opens by its name, in the space that it belongs to', async ({ page, signIn }) => {
  await signIn('member');
  await page.goto('/?screen=SpaceSettingsInviteIntroScreen&link=https://quorvel.example/course/4');
  await expect(page).toHaveURL('/SpaceSettingsInviteIntroScreen');
  await page.goBack();
  await expect(page).toHaveURL('/Community');
});
