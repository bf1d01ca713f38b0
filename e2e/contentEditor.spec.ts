import type { Page } from '@playwright/test';

import { getDataFromQuill } from '../src/services/text/richText';
import { askAs, button, expect, test, type World } from './fixtures';
import { answer, failure, openCoursework, physics, web } from './spaces';
import { tapBoth } from './touch';

const field = (page: Page, name: string) => page.getByPlaceholder(name);

async function pickFile(page: Page, opener: string, name: string) {
  const chooser = page.waitForEvent('filechooser');
  await button(page, opener).tap();
  await (await chooser).setFiles({ name, mimeType: 'application/pdf', buffer: Buffer.from('homework') });
}

const bodyOf = async (world: World, method: string) =>
  (await world.request(method, /^\/v2\/contents/)).body as Record<string, unknown> & { description: string };

async function editFirst(page: Page) {
  await page
    .getByRole('button', { name: /^More, / })
    .first()
    .tap();
  await button(page, 'Edit').tap();
}

test('a member writes a note with a file; a failed save keeps all of it', async ({ page, signIn, world }) => {
  await openCoursework(page, signIn, 'member', web);
  await button(page, 'Content').tap();
  await page.getByText('Get creative!').tap();
  await expect(button(page, 'Create')).toBeDisabled();
  await field(page, 'Enter title here').fill('What to read');
  await page.getByText('Add description here').tap();
  await field(page, 'Add description here').last().fill('Chapter 3 of example.com/book');
  await pickFile(page, 'Add a file', 'reading list.pdf');
  await button(page, 'Done').tap();
  await expect(page.getByText('reading list.pdf')).toBeVisible();

  const endFault = await world.fault({ path: '/uploads/**', status: 403 });
  await button(page, 'Create').tap();
  await expect(page.getByText(failure)).toBeVisible();
  expect(await world.requests('POST', /^\/v2\/contents/)).toEqual([]);
  await endFault();
  await button(page, 'Create').tap();
  await expect(page.getByText('New content has been added.')).toBeVisible();
  const { description, ...body } = await bodyOf(world, 'POST');
  expect(getDataFromQuill(description).plainTexts).toBe('Chapter 3 of example.com/book');
  expect(body).toEqual({
    title: 'What to read',
    sectionId: 201,
    isNotificationEnabled: true,
    lectureType: 'NOTE',
    isInstituteAdmin: false,
    attachments: [{ type: 'FILE', size: 8, url: expect.stringMatching(/^posts\/member-\d+\/reading list.pdf$/) }],
  });
  await expect(page).toHaveURL('/Content');
});

test('what is written on while a content is being created is saved too', async ({ page, signIn, world }) => {
  await openCoursework(page, signIn, 'member', web);
  await button(page, 'Content').tap();
  await page.getByText('Get creative!').tap();
  await field(page, 'Enter title here').fill('What to read');
  const arrive = await world.fault({ method: 'POST', path: '/v2/contents', hold: true });
  await button(page, 'Create').tap();
  await world.request('POST', /^\/v2\/contents/);
  await page.getByText('Add description here').tap();
  await field(page, 'Add description here').last().fill('Chapter 3');
  await arrive();
  await expect(page.getByText('New content has been added.')).toBeVisible();
  await button(page, 'Done').tap();
  await button(page, 'Save').tap();
  await expect(page.getByText('Content has been saved.')).toBeVisible();
  expect(getDataFromQuill((await bodyOf(world, 'PATCH')).description).plainTexts).toBe('Chapter 3');
});

test('when somebody else has deleted the section, another one is chosen', async ({ page, signIn, world }) => {
  await openCoursework(page, signIn, 'member', web);
  await button(page, 'Content').tap();
  await page.getByText('Get creative!').tap();
  await field(page, 'Enter title here').fill('What to read');
  await askAs(world, 'admin', 'DELETE', '/v1/sections/201');
  await button(page, 'Create').tap();
  await expect(page.getByRole('alert')).toContainText('This section has been deleted.');
  await page.getByRole('button', { name: /^Section,/ }).tap();
  await page.getByRole('radio', { name: 'JavaScript' }).tap();
  await button(page, 'Confirm').tap();
  await button(page, 'Create').tap();
  await expect(page.getByText('New content has been added.')).toBeVisible();
});

test('who edits a content that somebody else has deleted is told so', async ({ page, signIn, world }) => {
  await openCoursework(page, signIn, 'admin', physics);
  await editFirst(page);
  await expect(button(page, 'Save')).toBeVisible();
  await askAs(world, 'admin', 'DELETE', '/v1/contents/10000');
  await button(page, 'Save').tap();
  await expect(page.getByText('This content or chat has been deleted.')).toBeVisible();
});

test('what is written of a content is not left without a question', async ({ page, signIn }) => {
  await openCoursework(page, signIn, 'member', web);
  await button(page, 'Content').tap();
  await page.getByText('Get creative!').tap();
  const question = page.getByRole('dialog', { name: 'Leave without saving?' });
  const answer = async (opener: string, text: string) => {
    await button(page, opener).last().tap();
    await button(question, text).tap();
    await expect(question).toBeHidden();
  };
  await page.getByText('Add description here').tap();
  await field(page, 'Add description here').last().fill('Chapter 3');
  await answer('Close', 'Cancel');
  await expect(field(page, 'Add description here').last()).toHaveValue('Chapter 3');
  await button(page, 'Done').tap();
  await answer('Back', 'Cancel');
  await expect(page.getByText('Chapter 3')).toBeVisible();
  await answer('Back', 'Leave');
  await expect(page.getByText('Get creative!')).toBeVisible();
});

test('a note is edited later: what a phone can not write goes back as it came', async ({ page, signIn, world }) => {
  await openCoursework(page, signIn, 'admin', physics);
  await editFirst(page);
  await page.getByText('속도가 일정하게 늘어나면').tap();
  await page.getByText('속도가 일정하게 늘어나면').last().tap();
  await expect(page.getByText("Can't be edited with LaTeX formulas or code blocks")).toBeVisible();
  await page.getByRole('button', { name: /^Remove 10000/ }).tap();
  await button(page, 'Done').tap();
  await field(page, 'Enter title here').fill('가속도');
  await button(page, 'Save').tap();
  await expect(page.getByText('Content has been saved.')).toBeVisible();
  const { description, ...body } = await bodyOf(world, 'PATCH');
  expect(getDataFromQuill(description).formulaTexts).toEqual(['s = v_0 t + \\frac{1}{2} a t^2']);
  expect(body).toEqual({ title: '가속도', sectionId: 101, isNotificationEnabled: true, attachments: [] });

  await button(page, 'Delete').tap();
  await button(page.getByRole('dialog', { name: 'Delete Content?' }), 'Delete').tap();
  await expect(page.getByText('Content has been deleted.')).toBeVisible();
  await expect(page).toHaveURL('/Content');
});

test('what only the web can write of a content outlives an edit', async ({ page, signIn, world }) => {
  await signIn('admin');
  const form = { insert: 'the form', attributes: { link: 'https://forms.example/7' } };
  const urls = ['https://example.com/1', 'https://example.com/2'];
  const settings = { autoRecording: 'cloud', autoCreateVod: false };
  const description = JSON.stringify({ ops: [{ insert: 'Fill in ' }, form, { insert: ' todday\n' }] });
  const written = { title: 'Trip', sectionId: 101, isNotificationEnabled: false, isInstituteAdmin: false };
  for (const special of [
    { lectureType: 'URL', urls, description },
    { lectureType: 'ZOOM_EXTERNAL', settings },
  ]) {
    const { data } = await askAs<{ data: { content: { id: number } } }>(world, 'admin', 'POST', '/v2/contents', {
      ...written,
      ...special,
    });
    await page.goto(
      `/?screen=SpaceCourseworkContentEditorScreen&isEditingFlow=true&contentId=${data.content.id}&contentType=${special.lectureType}&link=https://quorvel.example/course/1`,
    );
    await field(page, 'Enter title here').fill('Our trip');
    if (special.description) {
      await page.getByText('Fill in the form todday').tap();
      await page.getByRole('textbox', { name: 'Description' }).fill('Fill in the form today');
      await button(page, 'Done').tap();
    }
    await button(page, 'Save').tap();
    await expect(page.getByText('Content has been saved.')).toBeVisible();
    const body = await bodyOf(world, 'PATCH');
    expect(body).toMatchObject(special.urls ? { urls } : { settings });
    if (special.description)
      expect(JSON.parse(body.description)).toMatchObject({ ops: [{}, form, { insert: ' today\n' }] });
  }
});

for (const timezoneId of ['Asia/Seoul', 'America/Los_Angeles'])
  test.describe(timezoneId, () => {
    test.use({ timezoneId });

    test(`in ${timezoneId} a link is open on the days that were chosen`, async ({ page, signIn, world }) => {
      await page.clock.install({ time: new Date('2027-03-10T02:30:00Z') });
      await openCoursework(page, signIn, 'admin', physics);
      await button(page, 'Content').tap();
      await page.getByText('You can easily upload your link.').tap();
      await field(page, 'Enter title here').fill('Today');
      await field(page, 'Paste a link here').fill('https://example.com/today');
      await page.getByText('Set start time & deadline').tap();

      const pick = async (box: RegExp, typed: string) => {
        await page.getByRole('button', { name: box }).tap();
        await page.locator('dialog input').fill(typed);
        await page.locator('dialog').getByRole('button', { name: 'Confirm' }).tap();
      };
      await pick(/^Start time, \d\d-/, '2027-03-20');
      await pick(/^Start time, \d+:/, '08:30');
      await pick(/^Deadline, \d\d-/, '2027-03-21');
      await pick(/^Deadline, \d+:/, '09:00');
      await expect(button(page, 'Start time, 03-20-2027')).toBeVisible();
      await expect(button(page, 'Deadline, 9:00 AM')).toBeVisible();
      await button(page, 'Create').tap();
      const hours = timezoneId === 'Asia/Seoul' ? '2027-03-19T23:30' : '2027-03-20T15:30';
      expect(await bodyOf(world, 'POST')).toMatchObject({
        reservedAt: `${hours}:00.000Z`,
        duration: 24 * 60 + 30,
        urls: ['https://example.com/today'],
      });
    });
  });

test('who has written a content edits and deletes it and sees who has read it, without leading the space', async ({
  page,
  signIn,
}) => {
  await openCoursework(page, signIn, 'member', web);
  await button(page, 'Content').tap();
  await page.getByText('You can easily upload your link.').tap();
  await field(page, 'Enter title here').fill('Today');
  await field(page, 'Paste a link here').fill('[News] A leaf today https://example.com/today');
  await button(page, 'Create').tap();
  await button(page, 'Filter').tap();
  await answer(page, 'Link');
  await button(page, 'More, Today').tap();
  const menu = page.getByRole('dialog').getByRole('button');
  await expect(menu).toHaveText(['Edit', 'Move content up', 'Copy Content Link', 'Delete']);
  await button(page, 'Edit').tap();
  await expect(field(page, 'Paste a link here')).toHaveValue('https://example.com/today');
  await expect(field(page, 'Paste a link here')).not.toBeEditable();
  // It also looks so: whoever wants to mend a link sees that they can't.
  await expect(field(page, 'Paste a link here')).toHaveCSS('background-color', 'rgb(239, 240, 243)');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(button(page, 'Delete')).toBeVisible();
  await button(page, 'Editor View').tap();
  await button(page, 'In Progress').tap();
  await button(page, 'Dashboard').tap();
  await expect(page.getByRole('tab', { name: 'Completed (1)' })).toBeVisible();
});

test('a meeting needs an account, and opens for its host when it is due', async ({
  page,
  signIn,
  world,
  platformCalls,
}) => {
  await openCoursework(page, signIn, 'admin', physics);
  await button(page, 'Content').tap();
  const meeting = page.getByText('Set up and launch your Zoom session');
  await meeting.tap();
  await button(page.getByRole('dialog', { name: 'Go Live on QUORVEL!' }), 'Cancel').tap();
  await world.fault({ path: '/courses/*/integrations', status: 200, body: { myData: { isLicensed: false } } });
  await meeting.tap();
  await field(page, 'Enter title here').fill('Questions');
  const mute = page.getByRole('checkbox', { name: /^Mute/ });
  await tapBoth(page.getByRole('checkbox', { name: /waiting room/ }), mute);
  await expect(mute).toBeChecked();
  await button(page, 'Create').tap();
  await expect(page.getByText('New content has been added.')).toBeVisible();
  expect(await bodyOf(world, 'POST')).toMatchObject({
    lectureType: 'ZOOM_EXTERNAL',
    settings: { waitingRoom: true, muteUponEntry: true, autoRecording: 'none', autoCreateVod: false },
  });
  await expect
    .poll(() => platformCalls('links'))
    .toMatchObject([{ call: 'open', args: [expect.stringContaining('meet.example.com/start/')] }]);
});

test('what a participant has made no administrator writes anew, neither from its card nor from itself', async ({
  page,
  signIn,
  world,
}) => {
  type Section = { id: number; contents: { id: number }[] };
  const [section] = await askAs<[Section]>(world, 'admin', 'GET', '/v1/sections?spaceId=2');
  for (const { id } of section.contents) await askAs(world, 'admin', 'DELETE', `/v1/contents/${id}`);
  const note = { title: 'My garden', description: '', lectureType: 'NOTE', isNotificationEnabled: false };
  await askAs(world, 'member', 'POST', '/v2/contents', { ...note, sectionId: section.id });
  await openCoursework(page, signIn, 'admin', web);
  const refusal = page.getByText('you cannot edit contents uploaded by other participants');
  await editFirst(page);
  await expect(refusal).toBeVisible();
  await expect(refusal).toBeHidden();
  await page.getByText('My garden').tap();
  await button(page, 'In Progress').tap();
  await button(page, 'Editor View').tap();
  await expect(refusal).toBeVisible();
});
