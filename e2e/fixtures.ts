import { test as base, expect, type Locator, type Page } from '@playwright/test';

import { portBase } from '../scripts/ports.mjs';
import { identities } from '../service/demo/identities';
import type { Fields } from '../service/documents';
import type { Fault } from '../service/faults';
import { customToken } from '../service/token';
import type { JournalEntry } from '../service/world';
import type { PlatformCall } from '../src/platform/record';
import type { Settings } from '../src/platform/settings/environment';

const control = `http://127.0.0.1:${portBase + 6}`;

async function ask<T>(method: string, path: string, body?: object): Promise<T> {
  const response = await fetch(control + path, {
    method,
    headers: body && { 'content-type': 'application/json' },
    body: body && JSON.stringify(body),
  });
  if (!response.ok) throw new Error(`${method} ${path}: ${response.status} ${await response.text()}`);
  return (await response.json()) as T;
}

export type Person = (typeof identities)[number]['uid'];

/** The stand-in service of one test, with a state of its own. */
export class World {
  private constructor(
    readonly number: number,
    readonly url: string,
    readonly signIn: string,
    readonly settings: Partial<Settings>,
  ) {}

  static async open(): Promise<World> {
    type Opened = Pick<World, 'number' | 'url' | 'signIn' | 'settings'>;
    const { number, url, signIn, settings } = await ask<Opened>('POST', '/worlds');
    return new World(number, url, signIn, settings);
  }

  /** What the app has asked the service for: everything, or what has this method and matches this address. */
  async requests(method?: string, path: RegExp = /./): Promise<JournalEntry[]> {
    const journal = await ask<JournalEntry[]>('GET', `/worlds/${this.number}/journal`);
    return journal.filter((entry) => (method ?? entry.method) === entry.method && path.test(entry.url));
  }

  /** Waits until the app has made such a request, and gives the newest one. */
  async request(method: string, path: RegExp): Promise<JournalEntry> {
    await expect.poll(async () => (await this.requests(method, path)).length, `${method} ${path}`).toBeGreaterThan(0);
    return (await this.requests(method, path)).at(-1)!;
  }

  /** Disturbs requests; the function that comes back ends it. */
  async fault(fault: Fault): Promise<() => Promise<void>> {
    const { fault: number } = await ask<{ fault: number }>('POST', `/worlds/${this.number}/faults`, fault);
    return async () => void (await ask('DELETE', `/worlds/${this.number}/faults/${number}`));
  }

  async moveClock(by: number): Promise<void> {
    await ask('POST', `/worlds/${this.number}/clock`, { by });
  }

  /** Writes a live document, or removes it when no fields are given. */
  async document(path: string, fields?: Fields): Promise<void> {
    await ask('PUT', `/worlds/${this.number}/documents`, { path, fields });
  }

  /** The link of the newest mail to this address. */
  async mail(address: string): Promise<string> {
    const links = async () => {
      const mails = await ask<{ email: string; oobLink: string }[]>('GET', `/worlds/${this.number}/mails`);
      return mails.filter(({ email }) => email === address).map(({ oobLink }) => oobLink);
    };
    await expect.poll(async () => (await links()).length, `mail to ${address}`).toBeGreaterThan(0);
    return (await links()).at(-1)!;
  }

  async close(): Promise<void> {
    await ask('DELETE', `/worlds/${this.number}`);
  }
}

/** Where the sign-in library keeps the session of a person in the browser. */
export const sessionKey = 'firebase:authUser:demo:[DEFAULT]';

/** What it keeps there for a demo person. */
export async function sessionOf(world: World, person: Person): Promise<string> {
  const { email } = identities.find(({ uid }) => uid === person)!;
  const response = await fetch(
    `${world.signIn}/identitytoolkit.googleapis.com/v1/accounts:signInWithCustomToken?key=demo`,
    {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ token: customToken(person), returnSecureToken: true }),
    },
  );
  const { idToken, refreshToken } = (await response.json()) as Record<string, string>;
  return JSON.stringify({
    uid: person,
    email,
    emailVerified: true,
    isAnonymous: false,
    providerData: [{ providerId: 'password', uid: email, email }],
    stsTokenManager: { refreshToken, accessToken: idToken, expirationTime: Date.now() + 3_600_000 },
    apiKey: 'demo',
    appName: '[DEFAULT]',
  });
}

/** Asks the service for something as a person who has no page of this test open. */
export async function askAs<T>(world: World, person: Person, method: string, path: string, body = {}): Promise<T> {
  const { stsTokenManager } = JSON.parse(await sessionOf(world, person));
  const headers = { authorization: `Bearer ${stsTokenManager.accessToken}`, 'content-type': 'application/json' };
  const sent = method === 'GET' ? undefined : JSON.stringify(body);
  const response = await fetch(world.url + path, { method, headers, body: sent });
  expect(response.ok, `${method} ${path}: ${response.status}`).toBe(true);
  const isJson = response.headers.get('content-type')?.startsWith('application/json');
  return (await (isJson ? response.json() : response.text())) as T;
}

const videoSites = /^https:\/\/(www\.youtube|player\.vimeo)\.com\//;

/** Readies a browser page for the app of one world. */
async function prepare(page: Page, { settings }: World, hasSeenTour: boolean) {
  await page.addInitScript((appConfig) => Object.assign(globalThis, { appConfig }), settings);
  // What opens outside the app is told by `platformCalls`; a tab of its own would be in the way of the next test.
  await page.addInitScript(() => (window.open = () => null));
  await page.route(videoSites, (route) => route.fulfill({ contentType: 'text/html', body: '<p>A film</p>' }));
  if (hasSeenTour) await page.addInitScript(() => localStorage.setItem('ON_BOARDING_4.0_MAIN_220812', 'seen'));
  const errors: string[] = [];
  page.on('pageerror', (error) => errors.push(error.stack ?? error.message));
  return errors;
}

async function keepSession(page: Page, world: World, person: Person) {
  const session = [sessionKey, await sessionOf(world, person)] as const;
  await page.addInitScript(([key, text]) => {
    if (sessionStorage.getItem('signedIn')) return;
    sessionStorage.setItem('signedIn', 'once');
    localStorage.setItem(key, text);
  }, session);
}

interface Fixtures {
  /** Without it the home tab presents what is new, above everything else. */
  hasSeenTour: boolean;
  world: World;
  /** Lets the app start with this person signed in; to be called before the page is opened. */
  signIn: (person: Person) => Promise<void>;
  /** The page of another signed-in person, in the same world. */
  friend: (person: Person) => Promise<Page>;
  /** What the app has asked of the phone that a browser can't do. */
  platformCalls: (facility: string) => Promise<PlatformCall[]>;
}

export const test = base.extend<Fixtures>({
  hasSeenTour: [true, { option: true }],
  world: async ({}, use) => {
    const world = await World.open();
    await use(world);
    const unknown = (await world.requests()).filter(({ status }) => status === 501);
    await world.close();
    expect(
      unknown.map(({ method, url }) => `${method} ${url}`),
      'requests that the service does not know',
    ).toEqual([]);
  },
  page: async ({ page, world, hasSeenTour }, use) => {
    const errors = await prepare(page, world, hasSeenTour);
    await use(page);
    // What the app still asks for then interests nobody any more.
    await page.unrouteAll({ behavior: 'ignoreErrors' });
    await page.clock.resume();
    expect(errors, 'errors thrown into the void').toEqual([]);
    // It would go on asking, and the next world may answer at the same port.
    await page.goto('about:blank');
  },
  signIn: async ({ page, world }, use) => {
    await use((person) => keepSession(page, world, person));
  },
  friend: async ({ browser, world }, use) => {
    const friends: { page: Page; errors: string[] }[] = [];
    await use(async (person) => {
      const page = await (await browser.newContext()).newPage();
      friends.push({ page, errors: await prepare(page, world, true) });
      await keepSession(page, world, person);
      return page;
    });
    for (const { page } of friends) await page.context().close();
    expect(
      friends.flatMap(({ errors }) => errors),
      'errors thrown into the void',
    ).toEqual([]);
  },
  platformCalls: async ({ page }, use) => {
    await use((facility) =>
      page.evaluate((name) => (globalThis.platformCalls ?? []).filter((call) => call.facility === name), facility),
    );
  },
});

/** The bar at the bottom of the signed-in app. */
export const tabBar = (page: Page) => page.getByRole('tablist').last();

export const button = (page: Page | Locator, name: string) => page.getByRole('button', { name, exact: true });

/** Lets a link or a notification come in while the app runs. */
export const arrive = (page: Page, what: 'link' | 'notification', detail: unknown) =>
  page.evaluate(([type, data]) => dispatchEvent(new CustomEvent(type, { detail: data })), [what, detail] as const);

export { expect };
