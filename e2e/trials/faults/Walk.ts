import type { Browser, Locator, Page, Route } from '@playwright/test';

import { button, type Person, sessionKey, sessionOf, tabBar, test, World } from '../../fixtures';
import { type Asked, type Fault, type Json, kinds, nameOf } from './kinds';
import { delay, Sight } from './Sight';
import { pull } from './steps';

/**
 * `walk.start` opens the app in a good world. `walk.step` is where faults strike: something that a person does, and what
 * shows when it has worked. When it hasn't, they do it again, or what `again` says.
 */
export type Road = (walk: Walk, page: Page) => Promise<void>;

/** After so many looks at which nothing is under way and nothing new shows, nothing more comes. */
const PATIENCE = 16;
/** Words in the middle of a screen that tell of a failure. */
const TELLING = /oops|again|wrong|fail|error|unable/i;

class Defect extends Error {}
/** Ends a road before its end: they have gone elsewhere. */
class Left extends Error {}

/** One person on one road, in a world and a browser of their own. */
export class Walk {
  readonly asked: Asked[] = [];
  readonly errors: string[] = [];
  /** What the app has said in passing, or asked in a dialog. */
  readonly told: string[] = [];
  /** What showed when the fault had stopped them. */
  stoppedAt = '';
  /** How they got on after the fault had stopped them; nothing when it never did. */
  way?: string;
  left?: string;
  /** What stands on the last screen. */
  lines: string[] = [];
  /** What should stand there too, and doesn't come back by pulling. */
  missing: string[] = [];
  #step = 0;
  #inStep = false;
  #loads = 0;
  readonly #met = new Set<string>();
  #isOver = false;
  readonly #sight: Sight;
  #release!: () => void;
  readonly #released = new Promise<void>((resolve) => (this.#release = resolve));

  private constructor(
    readonly world: World,
    readonly page: Page,
    private readonly fault?: Fault,
    /** The same road in a good world. */
    private readonly good?: Walk,
  ) {
    this.#sight = new Sight(page);
  }

  static async along(road: Road, browser: Browser, fault?: Fault, good?: Walk): Promise<Walk> {
    const world = await World.open();
    const context = await browser.newContext();
    try {
      const walk = new Walk(world, await context.newPage(), fault, good);
      await walk.#prepare();
      await Promise.race([
        road(walk, walk.page).then(() => walk.#arrive()),
        delay(180_000).then(() => Promise.reject(new Error('no end after 3 minutes'))),
      ]).catch((error: Error) => {
        // Before the first step there is no fault yet: the machine was too slow, and it counts as not met.
        if (error instanceof Left || (fault && !walk.#inStep)) return;
        if (error instanceof Defect) walk.errors.push(error.message);
        else walk.errors.push(`the road could not be walked on: ${error.message.split('\n').slice(0, 4).join(' ')}`);
      });
      return walk;
    } finally {
      await context.close();
      await world.close();
    }
  }

  async #prepare() {
    const { page, world } = this;
    page.setDefaultTimeout(8000);
    // How long a page takes to load tells of the machine, not of the app.
    page.setDefaultNavigationTimeout(60_000);
    await page.clock.install();
    await page.addInitScript((appConfig) => {
      Object.assign(globalThis, { appConfig });
      window.open = () => null;
      localStorage.setItem('ON_BOARDING_4.0_MAIN_220812', 'seen');
      new MutationObserver((changes) => {
        for (const { addedNodes } of changes)
          for (const node of addedNodes)
            if (node instanceof HTMLElement)
              for (const said of [node, ...node.querySelectorAll<HTMLElement>('*')])
                if (said.matches('[role=alert], [role=dialog]')) console.debug(`told: ${said.innerText}`);
      }).observe(document, { childList: true, subtree: true });
    }, world.settings);
    page.on('pageerror', (error) => this.errors.push(`uncaught: ${error.message.split('\n')[0]}`));
    page.on('console', (message) => {
      const said = message.text();
      if (said.startsWith('told: ')) this.told.push(said.slice(6).replaceAll('\n', ' '));
      if (message.type() === 'error' && /React|component|Warning:/.test(said)) this.errors.push(said.split('\n')[0]!);
    });
    page.on('domcontentloaded', () => (this.#loads++, (this.#sight.looks = 0)));
    const app = new URL(test.info().project.use.baseURL!).origin;
    await page.route(
      (url) => url.protocol === 'http:' && url.origin !== app,
      (route) => this.#serve(route).catch(() => {}),
    );
  }

  async #serve(route: Route) {
    const request = nameOf(route.request());
    const { fault } = this;
    if (fault) {
      const isStruck = fault.asked.some((one) => one.request === request && one.step <= this.#step);
      if (!isStruck || this.#isOver || !this.#inStep) return route.continue();
      this.#met.add(request);
      if (fault.kind === 'never' || fault.kind === 'late') this.#sight.held.add(route.request());
      return kinds[fault.kind]!(route, this.#released, fault.field);
    }
    // What a new start asks for is tried on the roads that begin with it.
    const isNew = !this.asked.some((one) => one.step === this.#step && one.request === request);
    if (!this.#inStep || this.#loads > 0 || !isNew) return route.continue();
    const asked: Asked = { step: this.#step, request };
    this.asked.push(asked);
    if (request === 'documents' || request === 'pictures') return route.continue();
    const response = await route.fetch();
    asked.json = (await response.json().catch(() => undefined)) as Json | undefined;
    return route.fulfill({ response });
  }

  /** Opens the app, signed in as somebody. */
  async start({ as, organisation }: { as?: Person; organisation?: number } = {}) {
    const { page, world } = this;
    const stored: Record<string, string> = {};
    if (organisation) stored.WORKSPACE_ID = String(organisation);
    if (as) stored[sessionKey] = await sessionOf(world, as);
    await page.addInitScript((entries) => {
      if (sessionStorage.getItem('started')) return;
      sessionStorage.setItem('started', 'once');
      Object.assign(localStorage, entries);
    }, stored);
    this.#loads = -1;
    await page.goto('/');
    if (!this.#inStep)
      await (as ? tabBar(page).or(button(page, 'Join Space')) : button(page, 'Sign-in')).waitFor({ timeout: 30_000 });
  }

  async step(act: () => Promise<unknown>, seen: Locator, again = act) {
    // What the step before has asked for is not this one's.
    if (this.#step > 0 || this.#loads > 0) await this.#sight.quiet(6);
    this.#step++;
    this.#inStep = true;
    this.#loads = 0;
    const isStart = !this.page.url().startsWith('http');
    // What an earlier fault has taken away can't be pressed.
    await act().catch((error: unknown) => this.fault || Promise.reject(error));
    if (this.fault?.kind === 'late' && this.fault.asked.some(({ step }) => step === this.#step)) await this.#leave();
    if (!(await this.#comes(seen))) await this.#getOn(seen, isStart ? () => pull(this.page) : again);
    // Some of it is asked for only a little later.
    await this.#sight.quiet(6);
    await this.page.clock.fastForward(3000);
    await this.#sight.quiet(this.fault ? 2 : 14);
  }

  endFault() {
    this.#isOver = true;
  }

  /** False once nothing is under way any more and it still doesn't show. */
  async #comes(seen: Locator): Promise<boolean> {
    const isSilent = this.fault?.kind === 'never' && !this.#isOver;
    this.#sight.looks = 0;
    for (let leaps = 0; ;) {
      if (await seen.isVisible()) return true;
      await this.#sight.look();
      if (this.#sight.looks < (this.#sight.held.size > 0 ? 6 : PATIENCE)) continue;
      // Time limits and waits of the app itself end like this; some may follow one another.
      if (leaps++ === (isSilent ? 4 : 2)) return false;
      await this.page.clock.fastForward(isSilent ? 31_000 : 4000);
      this.#sight.looks = 0;
    }
  }

  /** The fault has stopped them: they must be able to see that, and to get on once it is over. */
  async #getOn(seen: Locator, again: () => Promise<unknown>) {
    const { page } = this;
    if (!this.fault) throw new Error(`this never shows in a good world: ${String(seen)}`);
    const isEndless = await this.#sight.spins();
    // It was only slow.
    if (await seen.isVisible()) return;
    if (await this.#sight.isWhite()) throw new Defect('a white page');
    this.stoppedAt = (await this.#sight.lines()).join(' | ').slice(-200);
    this.#isOver = true;
    const retry = button(page, 'Retry').last();
    const ways: [string, () => Promise<unknown>][] = [
      ['by waiting', () => page.clock.fastForward(11_000)],
      ['by doing it again', async () => ((await retry.isVisible()) ? retry.tap() : again())],
      ['by pulling', () => pull(page)],
    ];
    for (const [way, go] of ways) {
      await go().catch(() => {});
      if (!(await this.#comes(seen))) continue;
      this.way = way;
      break;
    }
    const stays = isEndless ? 'a spinner that never ends; ' : '';
    if (!this.way) {
      await page.reload();
      const firstScreen = tabBar(page).or(button(page, 'Join Space')).or(button(page, 'Sign-in')).first();
      const isUp = await firstScreen.waitFor({ timeout: 20_000 }).then(
        () => true,
        () => false,
      );
      throw new Defect(`${stays}${isUp ? 'only a new start helps' : 'not even a new start helps'}`);
    }
    if (stays) throw new Defect(`${stays}only ${this.way} they get on once all is well again`);
  }

  /** They go elsewhere before the answer is there, where there is a way. */
  async #leave() {
    const { page } = this;
    for (let looks = 0; looks < 40 && this.#sight.held.size === 0; looks++) await this.#sight.look();
    if (this.#sight.held.size === 0) return;
    const tab = tabBar(page).getByRole('tab', { selected: false }).last();
    const canGoBack = () =>
      page.evaluate(() => (globalThis as { navigation?: { canGoBack: boolean } }).navigation?.canGoBack);
    await delay(300);
    if (await tab.isVisible()) await tab.tap();
    else if (await canGoBack()) await page.goBack();
    else return this.#release();
    await delay(500);
    const there = page.url();
    this.#release();
    await this.#sight.quiet(10);
    await page.clock.fastForward(3000);
    await delay(300);
    if (await this.#sight.isWhite()) throw new Defect('a white page after they had left');
    this.left = page.url() === there ? 'stays' : `${new URL(there).pathname} → ${new URL(page.url()).pathname}`;
    throw new Left();
  }

  /** At the end of the road nothing may be missing for good. */
  async #arrive() {
    await this.#sight.quiet(6);
    if (await this.#sight.isWhite()) throw new Defect('a white page at the end');
    if (await this.#sight.spins()) throw new Defect('at the end, a spinner that never ends');
    const missing = async () => {
      const lines = (this.lines = await this.#sight.lines());
      return this.good?.lines.filter((line) => !lines.includes(line)) ?? [];
    };
    if ((await missing()).length === 0) return;
    this.#isOver = true;
    for (const go of [() => this.page.clock.fastForward(11_000), () => pull(this.page)]) {
      await go();
      await this.#sight.quiet(14);
      this.missing = await missing();
      if (this.missing.length === 0) return;
    }
  }

  /** What came of it, in a word. */
  get outcome() {
    if (this.errors.length > 0) return 'defect';
    if (this.fault && this.#met.size < this.fault.asked.length) return 'not met';
    if (this.left !== undefined) return this.left === 'stays' ? 'unharmed' : 'moved';
    if (this.missing.length > 0) return 'poorer';
    if (!this.way) return 'unharmed';
    const isTold = this.told.some((one) => !this.good?.told.includes(one)) || TELLING.test(this.stoppedAt);
    return isTold ? 'told' : 'silent';
  }
}
