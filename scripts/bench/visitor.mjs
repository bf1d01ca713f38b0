// A browser with somebody in it who uses the app on a slow phone.
import { executablePath } from '../browser.mjs';

export const slowdown = 4;

export async function openBrowser() {
  const { chromium } = await import('@playwright/test');
  return chromium.launch({ executablePath: executablePath(), args: ['--disable-gpu'] });
}

/** A stand-in service of its own, with the settings by which the app finds it. */
export async function openWorld(controlPort, { spaces } = {}) {
  const control = `http://127.0.0.1:${controlPort}/worlds`;
  for (;;) {
    try {
      const world = await (await fetch(control, { method: 'POST' })).json();
      if (spaces) await fillWithSpaces(`${control}/${world.number}`, spaces);
      return world;
    } catch {
      await new Promise((resolve) => setTimeout(resolve, 100));
    }
  }
}

/** Answers with the same spaces over and over. */
async function fillWithSpaces(world, count) {
  const body = Array.from({ length: count }, (_, index) => ({
    id: index + 1,
    name: `Space ${index + 1}`,
    isActive: true,
    adminCount: 1,
    participantCount: index,
  }));
  await fetch(`${world}/faults`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ method: 'GET', path: '/v4/institutes/*/spaces', status: 200, body }),
  });
}

export async function open(browser, { settings }, storageState, more) {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    locale: 'en-GB',
    storageState,
    ...more,
  });
  await context.addInitScript((appConfig) => Object.assign(globalThis, { appConfig }), settings);
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  return { context, page, devTools };
}

export const slowDown = (devTools) => devTools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });

export async function signIn(browser, world, url, person = 'member') {
  const { context, page } = await open(browser, world);
  await page.addInitScript(() => localStorage.setItem('ON_BOARDING_4.0_MAIN_220812', 'seen'));
  await page.goto(url);
  await page.getByRole('button', { name: 'Sign-in' }).tap();
  await page.getByRole('textbox', { name: 'Email' }).fill(`${person}@example.com`);
  await page.getByRole('textbox', { name: 'Password' }).fill('Passw0rd-12');
  await page.getByRole('button', { name: 'Sign-in', exact: true }).tap();
  await page
    .getByText(person === 'member' ? 'Participant' : 'Later')
    .first()
    .waitFor();
  const state = await context.storageState({ indexedDB: true });
  await context.close();
  return state;
}

export const middle = (figures) => figures.toSorted((a, b) => a - b)[figures.length >> 1];
