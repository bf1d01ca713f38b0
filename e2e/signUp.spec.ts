import type { Page } from '@playwright/test';

import { button, expect, test } from './fixtures';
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

  await register(page, 'member@example.com');
  await expect(page.getByText('Registered email address.')).toBeVisible();
  await register(page, email);

  const verified = button(page, 'Verification Complete');
  await verified.click();
  await expect(page.getByText("Email hasn't been verified.")).toBeVisible();
  await page.request.get(await world.mail(email));
  await verified.click();

  const agree = button(page, 'Agree');
  await expect(agree).toBeDisabled();
  for (const term of [/over 14/, /Terms of Service/, /Personal Information/])
    await page.getByRole('checkbox', { name: term }).click();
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
  const terms = ['AGE', 'SERVICE', 'PRIVACY', 'PERSONAL_INFORMATION'].map((topic) => ({ topic, version: 1 }));
  expect(account).toMatchObject({ email, platform: 'app', language: 'en', terms });
  const profile = (await world.request('POST', /^\/users\/profile$/)).body;
  expect(profile).toEqual({ firstName: 'Ada', lastName: 'Lovelace', pictureUrl: expect.stringMatching(/^\d+$/) });
});

test('who was registered without hearing of it goes on with a second press', async ({ page }) => {
  let isHeard = false;
  await page.route('**/auth/register', async (route) => {
    if (isHeard || route.request().method() !== 'POST') return route.fallback();
    isHeard = true;
    await route.fetch();
    return route.abort();
  });
  await page.goto('/');
  await button(page, 'Sign-up').click();
  await register(page, 'ada@example.com');
  await expect(page.getByText(failure)).toBeVisible();
  await button(page, 'Sign-up').click();
  await expect(button(page, 'Verification Complete')).toBeVisible();
});

test.describe(() => {
  test.use({ locale: 'ko-KR' });

  test('with Apple, in Korean: the family name comes first', async ({ page }) => {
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
