import type { Page } from '@playwright/test';

import type { FcmData } from '../src/state/NotificationAtom';
import { expect, test } from './fixtures';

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
    what: 'a link to a post',
    link: '/course/1/community/7?roomId=3',
    screen: '/SpaceCommunityDetailScreen?postIndex=7&roomId=3',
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
    link: '/content/1/vod/345',
    screen: '/SpaceCourseworkContentViewerScreen?contentId=345',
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
    notification: { payload: '{"courseId":1,"contentId":"12","contentType":"QUIZ"}' },
    screen: '/SpaceCourseworkQuizTakingScreen?contentId=12',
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

test('notifications and links lead from anywhere to anywhere while the app runs', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByText('Web Programming Studio')).toBeVisible();
  for (const arrival of arrivals)
    await test.step(arrival.what, async () => {
      const { link, notification } = arrival;
      await page.evaluate(([type, detail]) => dispatchEvent(new CustomEvent(type, { detail })), [
        link ? 'link' : 'notification',
        link ? addressOf(link) : notification,
      ] as const);
      await expectToBeAt(page, arrival);
    });
});
