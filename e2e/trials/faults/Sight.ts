import type { Page, Request } from '@playwright/test';

import { nameOf } from './kinds';

const SPINNERS = '[role=progressbar]:not([aria-valuenow]), [aria-busy=true]';

export const delay = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** What a person sees of the app, and whether anything is still to come. */
export class Sight {
  /** How often they have looked since something last came or went. On a busy machine a look takes longer, as all else does. */
  looks = 0;
  readonly underWay = new Set<Request>();
  /** Those that get no answer, or a late one. */
  readonly held = new Set<Request>();

  constructor(private readonly page: Page) {
    // The line to the live documents stays open all the time.
    page.on('request', (request) => nameOf(request) !== 'documents' && this.underWay.add(request));
    const end = (request: Request) => (this.underWay.delete(request), this.held.delete(request));
    page.on('requestfailed', end);
    page.on('requestfinished', end);
  }

  async look() {
    await delay(50);
    await this.page.evaluate('0').catch(() => {});
    this.looks = this.underWay.size > this.held.size ? 0 : this.looks + 1;
  }

  /** Waits until nothing has come or gone for so many looks. */
  async quiet(looks: number) {
    this.looks = 0;
    for (let all = 0; all < 200 && this.looks < looks; all++) await this.look();
  }

  /** Without their numbers: dates and ages are others at each walk. */
  async lines() {
    const text = await this.page.locator('body').innerText();
    return text
      .replace(/\d+/g, '0')
      .split('\n')
      .filter((line) => line.trim());
  }

  async isWhite() {
    const isEmpty = () =>
      this.page.evaluate(() => {
        const shown = [...document.querySelectorAll<HTMLElement>('#root img, #root svg, #root [role=progressbar]')];
        return !document.body.innerText.trim() && !shown.some((one) => one.checkVisibility());
      });
    if (!(await isEmpty())) return false;
    await delay(1500);
    return isEmpty();
  }

  /** Whether something turns and never ends. */
  async spins() {
    const spinners = this.page.locator(SPINNERS).filter({ visible: true });
    for (let leap = 0; leap < 5; leap++) {
      await this.quiet(10);
      if ((await spinners.count()) === 0) return false;
      await this.page.clock.fastForward(31_000);
    }
    return true;
  }
}
