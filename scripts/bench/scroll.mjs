// A finger on a long list, and what its owner sees of it.

/** Points a second: a brisk reader's finger. */
export const SPEED = 1500;
const SECONDS = 4;

/** In the page: looks for blank places while it scrolls, and counts the frames in which the page itself could act. */
function watchPage() {
  const scroller = [...document.querySelectorAll('div')]
    .filter((one) => one.scrollHeight > one.clientHeight + 1000)
    .at(-1);
  const grounds = new Set([scroller, scroller.firstElementChild]);
  const heights = [250, 400, 550, 700];
  const from = scroller.scrollTop;
  let frames = 0;
  let looks = 0;
  let blank = 0;
  let isWatching = true;
  const watch = () => {
    frames += 1;
    // What a finger meets where no row is drawn is the list itself. To ask costs as much as to draw: not every time.
    if (frames % 10 === 0) {
      looks += 1;
      if (heights.some((y) => grounds.has(document.elementFromPoint(195, y)))) blank += 1;
    }
    if (isWatching) requestAnimationFrame(watch);
  };
  watch();
  globalThis.stopWatching = () => {
    isWatching = false;
    return { frames, blank: blank / looks, way: Math.abs(scroller.scrollTop - from) };
  };
}

/** The browser scrolls by itself, as a phone does, whether or not the page keeps up. */
export async function scroll(page, devTools, { height, up = false }) {
  // Nothing moves beyond the end.
  const distance = Math.min(SPEED * SECONDS, height / 2);
  const browser = page.context().browser();
  await page.evaluate(watchPage);
  await browser.startTracing(page, { categories: ['viz'] });
  const gesture = { x: 195, y: 500, yDistance: up ? distance : -distance, speed: SPEED, gestureSourceType: 'mouse' };
  await devTools.send('Input.synthesizeScrollGesture', gesture);
  const { way, frames, blank } = await page.evaluate(() => globalThis.stopWatching());
  const trace = String(await browser.stopTracing());
  if (way < distance / 2) throw new Error(`The list has moved by ${way} points only`);
  const drawn = trace.match(/"name":"Display::DrawAndSwap"/g)?.length ?? 0;
  const dropped = (count) => Math.max(0, 1 - (count * SPEED) / (60 * distance));
  return { dropped: dropped(drawn), busy: dropped(frames), blank };
}
