import { countDraws } from './draws.mjs';
// The community of a space with 500 posts beside a bare list: the same library, the same posts, rows as high as the
// cards, but nothing in them but plain text.
import { slowDown, middle, open } from './visitor.mjs';

const POSTS = 500;
const runs = 5;
/** A brisk reader's finger, in points a second. */
const SPEED = 1500;
const SECONDS = 4;

export const bareFeed = `
  import { registerRootComponent } from 'expo';
  import { useEffect, useState } from 'react';
  import { Text, View } from 'react-native';
  import { List } from '../../src/platform/list';

  const Row = ({ item }) => (
    <View style={{ minHeight: 280, padding: 16 }}>
      <Text>{item.author?.displayName}</Text>
      <Text>{item.title}</Text>
      <Text numberOfLines={3}>{item.content}</Text>
    </View>
  );
  function App() {
    const [posts, setPosts] = useState([]);
    useEffect(() => void fetch('/posts?').then((answer) => answer.json()).then(({ data }) => setPosts(data.list)), []);
    return (
      <View style={{ flex: 1, height: '100vh' }}>
        <List data={posts} keyExtractor={({ id }) => String(id)} renderItem={({ item }) => <Row item={item} />}
          recycleItems estimatedItemSize={280} />
      </View>
    );
  }
  registerRootComponent(App);`;

/** In the page: answers the list of posts itself, when it is told to, so that no network is measured. */
function answerPosts(answer) {
  const ask = globalThis.fetch;
  const feed = { answer, asked: 0 };
  feed.mayAnswer = new Promise((resolve) => (feed.letAnswer = resolve));
  globalThis.feed = feed;
  globalThis.fetch = async (address, options) => {
    if (!/\/posts\?(?!.*filter=pinned)/.test(typeof address === 'string' ? address : '')) return ask(address, options);
    feed.asked += 1;
    await feed.mayAnswer;
    feed.answeredAt ??= performance.now();
    return new Response(feed.answer, { headers: { 'content-type': 'application/json' } });
  };
}

/** In the page: how long after the answer this text stands on the screen. */
function firstCards(text) {
  globalThis.feed.letAnswer();
  return new Promise((resolve) => {
    const look = () => {
      const isThere = document.getElementById('root').innerText.includes(text);
      if (isThere) resolve(performance.now() - globalThis.feed.answeredAt);
      else requestAnimationFrame(look);
    };
    look();
  });
}

/** In the page: watches each frame until it is told to stop. */
function watchFrames() {
  const scroller = [...document.querySelectorAll('div')]
    .filter((one) => one.scrollHeight > one.clientHeight + 1000)
    .at(-1);
  const grounds = new Set([scroller, scroller.firstElementChild]);
  const heights = [250, 400, 550, 700];
  const begin = performance.now();
  let frames = 0;
  let blank = 0;
  let isWatching = true;
  const watch = () => {
    frames += 1;
    // What a finger meets where no row is drawn is the list itself.
    if (heights.some((y) => grounds.has(document.elementFromPoint(195, y)))) blank += 1;
    if (isWatching) requestAnimationFrame(watch);
  };
  watch();
  globalThis.stopWatching = () => {
    isWatching = false;
    const expected = ((performance.now() - begin) / 1000) * 60;
    return { dropped: Math.max(0, 1 - frames / expected), blank: blank / frames, way: scroller.scrollTop };
  };
}

/** The browser scrolls by itself, as a phone does, whether or not the page keeps up. */
async function scroll(page, devTools) {
  await page.evaluate(watchFrames);
  const distance = SPEED * SECONDS;
  const gesture = { x: 195, y: 600, yDistance: -distance, speed: SPEED, gestureSourceType: 'mouse' };
  await devTools.send('Input.synthesizeScrollGesture', gesture);
  const { way, ...frames } = await page.evaluate(() => globalThis.stopWatching());
  if (way < distance / 2) throw new Error(`The list has moved by ${way} points only`);
  return frames;
}

/** Posts as the service would send them, many more than the demo school has written. */
async function writePosts(browser, { world, url, storageState }) {
  const { context, page } = await open(browser, world, storageState);
  const answered = page.waitForResponse(/\/posts\?(?!filter=pinned)/);
  await page.goto(url);
  await page.getByText('Web Programming Studio').tap();
  const { data } = await (await answered).json();
  await context.close();
  const list = Array.from({ length: POSTS }, (_, place) => {
    const post = data.list[place % data.list.length];
    return { ...post, id: 1e6 + place, index: POSTS - place };
  });
  return { success: true, data: { list, meta: { totalCount: POSTS, nextCursor: null } } };
}

async function measure(browser, { world, url, storageState, isBare }, posts) {
  const { context, page, devTools } = await open(browser, world, storageState);
  await page.addInitScript(countDraws, ['dataSource']);
  await page.addInitScript(answerPosts, JSON.stringify(posts));
  await page.goto(url);
  if (!isBare) await page.getByText('Web Programming Studio').tap();
  await page.waitForFunction(() => globalThis.feed.asked > 0);
  // What the start left for later is done by then.
  await page.waitForTimeout(3000);
  await slowDown(devTools);
  const first = await page.evaluate(firstCards, posts.data.list[0].author.displayName);

  await devTools.send('Performance.enable', { timeDomain: 'threadTicks' });
  const work = async () => {
    const { metrics } = await devTools.send('Performance.getMetrics');
    return metrics.find(({ name }) => name === 'TaskDuration').value;
  };
  const before = await work();
  const scrolled = await scroll(page, devTools);
  const worked = ((await work()) - before) / SECONDS;
  const polls = isBare ? undefined : await watchPolls(page, posts);
  await context.close();
  return { first, worked, ...scrolled, ...polls };
}

/** What a poll draws that brings nothing new, and one that brings another count on the card in view. */
async function watchPolls(page, posts) {
  const cards = () => page.evaluate(() => globalThis.draws.dataSource);
  const poll = async () => {
    const asked = await page.evaluate(() => globalThis.feed.asked);
    await page.waitForFunction((before) => globalThis.feed.asked > before, asked, { timeout: 15_000 });
    await page.waitForTimeout(500);
  };
  await poll();
  const before = await cards();
  await poll();
  const unchanged = (await cards()) - before;
  await page.evaluate((answer) => {
    const { list } = answer.data;
    const seen = list.findIndex(({ index }) => document.body.innerText.includes(`No.${index}\n`));
    list[seen] = { ...list[seen], chatCount: 77 };
    globalThis.feed.answer = JSON.stringify(answer);
  }, posts);
  await poll();
  return { unchanged, changed: (await cards()) - before - unchanged };
}

export async function compareFeeds(browser, { app, bare }) {
  const posts = await writePosts(browser, app);
  const measured = { app: [], bare: [] };
  for (let turn = 0; turn < runs; turn++) {
    measured.bare.push(await measure(browser, { ...bare, isBare: true }, posts));
    measured.app.push(await measure(browser, app, posts));
  }
  const figure = (name, of) => middle(measured[name].map((one) => one[of]));
  const line = (name) => ({
    'first cards': `${Math.round(figure(name, 'first'))} ms`,
    'frames dropped': `${Math.round(100 * figure(name, 'dropped'))} %`,
    'blank frames': `${Math.round(100 * figure(name, 'blank'))} %`,
    'busy while scrolling': `${Math.round(100 * figure(name, 'worked'))} %`,
  });
  console.log(`A feed of ${POSTS} posts, at ${SPEED} points a second, medians of ${runs}:`);
  console.table({ 'bare list': line('bare'), community: line('app') });
  const [unchanged, changed] = [figure('app', 'unchanged'), figure('app', 'changed')];
  console.log(`Cards drawn by a poll: ${unchanged} when nothing is new, ${changed} when one post has changed.`);
}
