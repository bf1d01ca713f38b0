import { expect, type Locator, type Page } from '@playwright/test';

/** Its height; 0 when it goes. */
export const showKeyboard = (page: Page, height: number) =>
  page.evaluate((detail) => dispatchEvent(new CustomEvent('keyboard', { detail })), height);

/** Waits until something stands still. A page with a clock of its own moves less often than it draws, and seems to rest meanwhile. */
export async function settle(target: Locator) {
  let before: string | undefined;
  const isStill = async () => {
    const now = JSON.stringify(await target.boundingBox());
    const isSame = now === before;
    before = now;
    return isSame;
  };
  await expect.poll(isStill, { intervals: [100] }).toBe(true);
}

type Point = readonly [x: number, y: number];

/** Moves one finger in a straight line, as a pull, a swipe or a drag; `hold` milliseconds pick something up first. */
export async function drag(page: Page, [x1, y1]: Point, [x2, y2]: Point, { steps = 10, hold = 0 } = {}) {
  const session = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', points: Point[]) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints: points.map(([x, y]) => ({ x, y })) });
  await touch('touchStart', [[x1, y1]]);
  if (hold) await page.waitForTimeout(hold);
  for (let step = 1; step <= steps; step++) {
    await touch('touchMove', [[x1 + ((x2 - x1) * step) / steps, y1 + ((y2 - y1) * step) / steps]]);
    // What is carried follows from frame to frame.
    if (hold) await page.evaluate(() => new Promise(requestAnimationFrame));
  }
  if (hold) await page.waitForTimeout(hold);
  await touch('touchEnd', []);
  await session.detach();
}

/** Holds a finger on something until its menu opens; once more where a scroll has taken it from under the finger. */
export async function hold(page: Page, target: Locator) {
  const session = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchEnd', touchPoints: { x: number; y: number }[]) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints });
  await expect(async () => {
    await target.scrollIntoViewIfNeeded();
    const { x, y, width, height } = (await target.boundingBox())!;
    await touch('touchStart', [{ x: x + width / 2, y: y + height / 2 }]);
    try {
      await page.getByRole('dialog').waitFor({ timeout: 2000 });
    } finally {
      await touch('touchEnd', []);
    }
  }).toPass();
  await session.detach();
}

/** A nervous finger: the second tap meets whatever the first has brought there. */
export async function doubleTap(page: Page, target: Locator) {
  // Waits until it stands still.
  await target.tap({ trial: true });
  const { x, y } = (await target.boundingBox())!;
  for (const _ of [1, 2]) await page.touchscreen.tap(x + 5, y + 5);
}

/** Two thumbs: the second touch comes before the first one has acted. */
export async function tapBoth(first: Locator, second: Locator) {
  const next = await second.elementHandle();
  await first.evaluate((element, other) => {
    const touch = (touched: Element | null) => touched?.dispatchEvent(new MouseEvent('click', { bubbles: true }));
    touch(element);
    setTimeout(() => touch(other), 100);
  }, next);
}

/**
 * A nervous finger where the service is quick: the second tap acts when the first one's work is done, which is what is
 * waited for. Taps act 150 ms after their touch.
 */
export async function tapTwice(page: Page, target: Locator, done: () => Promise<unknown>) {
  await page.clock.install();
  await page.clock.pauseAt(Date.now() + 1000);
  await target.dispatchEvent('click');
  await page.clock.runFor(100);
  await target.dispatchEvent('click');
  await page.clock.runFor(50);
  await done();
  await page.clock.runFor(1000);
}
