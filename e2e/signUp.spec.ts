import type { Page } from '@playwright/test';

import { button, expect, tabBar, test } from './fixtures';
import { failure } from './spaces';

/** The signed-in app greets a user without any organisation here. */
const inside = /EmptyInstituteFullScreenModal/;

async function register(page: Page, email: string) {
  await page.getByLabel('Email').fill(email);
  await page.getByLabel('Password', { exact: true }).fill('Correct-horse');
  await page.getByLabel('Confirm Password').fill('Correct-horse');
  await button(page, 'Sign-up').click();
}

test('from an address to the signed-in app', async ({ page, world }) => {
  const email = 'ada@example.com';
  await page.goto('/');
  await button(page, 'Sign-up').click();
  await expect(page.getByRole('heading', { name: 'Sign-up' })).toBeVisible();

  // Capital and small letters are one kind.
  const kinds = page.getByText('Mix at least two of these');
  await page.getByLabel('Password', { exact: true }).fill('CorrectHorse');
  await expect(kinds).toBeVisible();
  // Nobody sees what they type here.
  const mismatch = page.getByText('Password does not match.');
  await page.getByLabel('Password', { exact: true }).fill('Correct-horse');
  await expect(kinds).toBeHidden();
  await page.getByLabel('Confirm Password').fill('Correct-house');
  await expect(mismatch).toBeVisible();
  await page.getByLabel('Confirm Password').fill('Correct-ho');
  await expect(mismatch).toBeHidden();

  await register(page, 'member@example.com');
  await expect(page.getByText('Registered email address.')).toBeVisible();
  await page.getByLabel('Email').fill(email);
  await expect(page.getByText('Registered email address.')).toBeHidden();
  await register(page, email);

  const verified = button(page, 'Verification Complete');
  await expect(verified).toBeVisible();
  await page.goBack();
  await button(page, 'Sign-up').click();
  await verified.click();
  await expect(page.getByText("Email hasn't been verified.")).toBeVisible();
  await page.request.get(await world.mail(email));
  await verified.click();

  const agree = button(page, 'Agree');
  await expect(agree).toBeDisabled();
  for (const term of await page.getByRole('checkbox', { name: /^\(Required\)/ }).all()) await term.click();
  await agree.click();

  // The way back and a new start both lead here again.
  const firstName = page.getByLabel('First Name');
  await expect(firstName).toBeVisible();
  await page.goBack();
  await agree.click();
  await expect(firstName).toBeVisible();
  await page.reload();
  await firstName.fill(' Ada ');
  await expect(button(page, 'Confirm')).toBeDisabled();
  await page.getByLabel('Last Name').fill('Lovelace');
  await page.getByLabel('Last Name').press('Enter');
  await expect(page).toHaveURL(inside);

  const account = (await world.request('POST', /^\/users$/)).body;
  const terms = ['SERVICE', 'PRIVACY', 'PERSONAL_INFORMATION', 'AGE'].map((topic) => ({ topic, version: 1 }));
  expect(account).toMatchObject({ email, platform: 'app', language: 'en', terms });
  const profile = (await world.request('POST', /^\/users\/profile$/)).body;
  expect(profile).toEqual({ firstName: 'Ada', lastName: 'Lovelace', pictureUrl: expect.stringMatching(/^\d+$/) });
});

/** The service gets the first of these requests, but its answer never arrives. */
async function loseAnswer(page: Page, address: string) {
  let isLost = false;
  await page.route(address, async (route) => {
    if (isLost || route.request().method() !== 'POST') return route.fallback();
    isLost = true;
    await route.fetch();
    return route.abort();
  });
}

test('who was registered without hearing of it goes on with a second press', async ({ page }) => {
  await loseAnswer(page, '**/auth/register');
  await page.goto('/');
  await button(page, 'Sign-up').click();
  await register(page, 'ada@example.com');
  await expect(page.getByText(failure)).toBeVisible();
  await button(page, 'Sign-up').click();
  await expect(button(page, 'Verification Complete')).toBeVisible();
});

test("somebody else's address stays taken, however often it is tried", async ({ page, world }) => {
  const endOutage = await world.fault({ path: '/auth/register', drop: true });
  await page.goto('/');
  await button(page, 'Sign-up').click();
  await register(page, 'member@example.com');
  await expect(page.getByText(failure)).toBeVisible();
  await endOutage();
  await button(page, 'Sign-up').click();
  await expect(page.getByText('Registered email address.')).toBeVisible();
});

test('who is led to the terms, but has an account, keeps their name', async ({ page, world, signIn }) => {
  await signIn('member');
  const endFault = await world.fault({ method: 'GET', path: '/users/current', status: 404 });
  await page.goto('/');
  await page.getByRole('checkbox', { name: 'I have read and agree to all of the following.' }).click();
  await endFault();
  await button(page, 'Agree').click();
  await expect(tabBar(page)).toBeVisible();
});

test('a name that was saved without an answer is not asked for again', async ({ page, world, signIn }) => {
  await signIn('new');
  const account = { id: 3, email: 'new@example.com', language: 'en', isInactive: false, profile: null };
  const endFault = await world.fault({ method: 'GET', path: '/users/current', status: 200, body: account });
  await loseAnswer(page, '**/users/profile');
  await page.goto('/');
  await page.getByLabel('First Name').fill('Ada');
  await page.getByLabel('Last Name').fill('Lovelace');
  await endFault();
  await button(page, 'Confirm').click();
  await expect(page).toHaveURL(inside);
});

test.describe(() => {
  test.use({ locale: 'ko-KR' });

  test('with Apple, in Korean: the family name comes first', async ({ page, world }) => {
    // The service may have nothing to say of somebody without an account.
    await world.fault({ path: '/auth/postlogin', status: 404 });
    page.on('dialog', (dialog) => dialog.accept('hong@example.com'));
    await page.goto('/');
    await button(page, '회원가입하기').click();
    await button(page, 'Apple로 회원가입하기').click();
    await page.getByRole('checkbox', { name: '모든 약관에 동의합니다.' }).click();
    await button(page, '동의하기').click();
    await expect(page.getByText('Apple에서 가져온 정보 입니다')).toBeVisible();
    const names = page.getByRole('textbox');
    await names.first().fill('홍');
    await names.last().fill('길동');
    await button(page, '확인').click();
    await expect(page).toHaveURL(inside);
  });
});
