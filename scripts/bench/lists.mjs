// The long lists of the app beside bare ones: the same library, the same records, rows as high, but nothing in them but
// plain text.
import { countDraws } from './draws.mjs';
import { scroll, SPEED } from './scroll.mjs';
import { middle, open, slowDown } from './visitor.mjs';

const RUNS = 3;
const studio = 'Web Programming Studio';
/** The place of the comment that another one, at the top, answers. */
const FAR = 900;

/** How to get to each list, what it asks for, and where the records stand in the answer. */
const lists = {
  'posts of a space': {
    count: 500,
    height: 280,
    asks: /\/posts\?(?!.*filter=pinned)/,
    recordsOf: ({ data }) => data.list,
    open: (page) => page.getByText(studio).tap(),
    vary: (post, place) => ({ ...post, id: 1e6 + place, index: 500 - place }),
    /** The first of them shows that the row is there. */
    textsOf: ({ author, title, content }) => [author?.displayName ?? '', title ?? '', content],
    polled: { draws: 'isFarFromSpace', change: (post) => ({ ...post, chatCount: 77 }) },
  },
  'comments of a post': {
    count: 1000,
    height: 130,
    asks: /\/chats\?/,
    recordsOf: (comments) => comments,
    open: async (page) => {
      // The post tells how many comments to ask for.
      await page.route(/\/posts/, async (route) => {
        const response = await route.fetch();
        const body = (await response.text()).replaceAll('"chatCount":3', '"chatCount":1000');
        await route.fulfill({ response, body });
      });
      await page.getByText(studio).tap();
      await page.getByText('1.0k Comments').first().tap();
    },
    vary: (comment, place) => ({
      ...comment,
      id: 1e6 + place,
      content: `Comment ${place}`,
      replyTo: place === 1 ? { ...comment, id: 1e6 + FAR, content: 'Far below' } : null,
    }),
    textsOf: ({ content, author, createdAt }) => [content, author?.displayName ?? '', createdAt],
    polled: { draws: 'isInRoom', change: (comment) => ({ ...comment, likes: [...comment.likes, { userId: 4 }] }) },
    jumps: true,
    field: "What's on your mind?",
  },
  'contents of a section': {
    count: 100,
    height: 220,
    asks: /\/v1\/contents\?/,
    recordsOf: ({ contents }) => contents,
    open: async (page) => {
      await page.getByText(studio).tap();
      await page.getByRole('tab', { name: 'Content' }).tap();
    },
    vary: (content, place) => ({ ...content, id: 1e6 + place }),
    textsOf: ({ title, type, createdAt }) => [title, type, createdAt],
  },
  notifications: {
    count: 500,
    height: 90,
    asks: /\/notifications\?/,
    recordsOf: ({ data }) => data,
    open: (page) => page.getByRole('tab', { name: 'Notifications' }).tap(),
    vary: (notice, place) => ({ ...notice, id: 1e6 - place }),
    textsOf: ({ description, title, createdAt }) => [description, title, createdAt],
    tabs: ['Priority', 'Activity', 'All'],
  },
  'members of a space': {
    count: 80,
    height: 64,
    person: 'admin',
    asks: /\/members\?.*ADMIN/,
    recordsOf: ({ members }) => members,
    address: '/?screen=SpaceSettingsMemberManageScreen&link=https://quorvel.example/course/1',
    vary: (member, place) => ({ ...member, userId: 1e6 + place, email: `person${place}@example.com` }),
    textsOf: ({ profile, email, status }) => [profile.displayName, email, status],
  },
};

export const bareList = `
  import { registerRootComponent } from 'expo';
  import { useEffect, useRef, useState } from 'react';
  import { Text, View } from 'react-native';
  import { List } from '../../src/platform/list';

  const { height } = globalThis.bare;
  const Row = ({ texts }) => (
    <View style={{ minHeight: height, padding: 16 }}>
      {texts.map((text, place) => <Text key={place} numberOfLines={3}>{text}</Text>)}
    </View>
  );
  function App() {
    const [rows, setRows] = useState([]);
    const list = useRef(null);
    useEffect(() => {
      globalThis.bare.jump = (index) => void list.current.scrollToIndex({ index, animated: false });
      void fetch('/rows').then((answer) => answer.json()).then(setRows);
    }, []);
    return (
      <View style={{ flex: 1, height: '100vh' }}>
        <List ref={list} data={rows} keyExtractor={(_, index) => String(index)}
          renderItem={({ item }) => <Row texts={item.texts} />} recycleItems estimatedItemSize={height} />
      </View>
    );
  }
  registerRootComponent(App);`;

/** In the page: answers what the list asks for itself, once it is told to, so that no network is measured. */
function answerRows({ asks, answer }) {
  const ask = globalThis.fetch;
  const rows = { answer, asked: 0 };
  rows.mayCome = new Promise((resolve) => (rows.come = resolve));
  globalThis.rows = rows;
  globalThis.fetch = async (address, options) => {
    if (typeof address !== 'string' || !new RegExp(asks).test(address)) return ask(address, options);
    rows.asked += 1;
    await rows.mayCome;
    rows.cameAt ??= performance.now();
    return new Response(rows.answer, { headers: { 'content-type': 'application/json' } });
  };
}

/** In the page: how long after the start this text stands on the screen. */
function timeUntil({ text, start }) {
  const begin = start === 'rows' ? undefined : performance.now();
  if (start === 'rows') globalThis.rows.come();
  else globalThis.bare?.jump(start);
  const path = `.//*[normalize-space(text())="${text}"]`;
  const find = () => document.evaluate(path, document.getElementById('root'), null, 9).singleNodeValue;
  return new Promise((resolve) => {
    const look = () => {
      const isThere = find()?.getBoundingClientRect().top < innerHeight;
      if (isThere) resolve(performance.now() - (begin ?? globalThis.rows.cameAt));
      else requestAnimationFrame(look);
    };
    look();
  });
}

/** What the service would answer if people had written so much. */
async function writeRows(browser, { world, url, storageState }, list) {
  const { context, page } = await open(browser, world, storageState);
  const answered = page.waitForResponse(list.asks);
  await page.goto(url + (list.address ?? ''));
  await list.open?.(page);
  const answer = await (await answered).json();
  await page.unrouteAll({ behavior: 'ignoreErrors' });
  await context.close();
  const records = list.recordsOf(answer);
  const written = Array.from({ length: list.count }, (_, place) => list.vary(records[place % records.length], place));
  records.splice(0, records.length, ...written);
  return answer;
}

async function measure(browser, { world, url, storageState }, list, { answer, isBare, isPolled }) {
  const { context, page, devTools } = await open(browser, world, storageState, { deviceScaleFactor: 2 });
  const rows = list.recordsOf(answer).map((record) => ({ ...record, texts: list.textsOf(record) }));
  await page.addInitScript((height) => (globalThis.bare = { height }), list.height);
  await page.addInitScript(countDraws, [list.polled?.draws ?? 'item']);
  await page.addInitScript(answerRows, {
    asks: isBare ? '/rows' : list.asks.source,
    answer: JSON.stringify(isBare ? rows : answer),
  });
  await page.goto(url + ((!isBare && list.address) || ''));
  if (!isBare) await list.open?.(page);
  await page.waitForFunction(() => globalThis.rows.asked > 0);
  // What the start left for later is done by then.
  await page.waitForTimeout(3000);
  await slowDown(devTools);
  const first = await page.evaluate(timeUntil, { text: rows[0].texts[0], start: 'rows' });
  const polls = isPolled && (await watchPolls(page, list, answer));
  const letter = list.field && !isBare && (await slowestLetter(page, page.getByLabel(list.field)));
  const jump = list.jumps && (await measureJump(page, rows, isBare));
  const scrolled = await scroll(page, devTools, { up: list.jumps, height: list.count * list.height });
  const tab = list.tabs && !isBare && (await slowestTab(page, list.tabs));
  await page.unrouteAll({ behavior: 'ignoreErrors' });
  await context.close();
  return { first, letter, jump, tab, ...scrolled, ...polls };
}

/** Until it stands in the field, while the list asks for news. */
async function slowestLetter(page, field) {
  await field.tap();
  await page.evaluate(() => {
    globalThis.letters = [0];
    const note = (list) => globalThis.letters.push(...list.getEntries().map(({ duration }) => duration));
    new PerformanceObserver(note).observe({ type: 'event', durationThreshold: 16 });
  });
  await field.pressSequentially('Nobody waits for this', { delay: 200 });
  return page.evaluate(() => Math.max(...globalThis.letters));
}

/** The longest time without a frame after a tap on a tab, whether it opens for the first time or again. */
async function slowestTab(page, names) {
  await page.evaluate(() => {
    globalThis.longest = 0;
    addEventListener('pointerdown', () => {
      let last = performance.now();
      let frames = 60;
      const watch = (now) => {
        globalThis.longest = Math.max(globalThis.longest, now - last);
        last = now;
        if (frames--) requestAnimationFrame(watch);
      };
      requestAnimationFrame(watch);
    });
  });
  for (const name of names) {
    await page.getByRole('tab', { name, exact: true }).tap();
    await page.waitForTimeout(1500);
  }
  return page.evaluate(() => globalThis.longest);
}

/** From the quote at the top to the comment that it is of. */
async function measureJump(page, rows, isBare) {
  const [text] = rows[FAR].texts;
  if (!isBare) await page.getByText('Far below').evaluate((quote) => (globalThis.bare.jump = () => quote.click()));
  return page.evaluate(timeUntil, { text, start: FAR });
}

/** How many rows a poll draws that brings nothing new, and one that brings a change of the first row. */
async function watchPolls(page, { polled, recordsOf }, answer) {
  const drawn = () => page.evaluate((name) => globalThis.draws[name], polled.draws);
  const poll = async () => {
    const before = await drawn();
    const asked = await page.evaluate(() => globalThis.rows.asked);
    await page.waitForFunction((count) => globalThis.rows.asked > count, asked, { timeout: 15_000 });
    await page.waitForTimeout(500);
    return (await drawn()) - before;
  };
  await poll();
  const unchanged = await poll();
  const [first, ...others] = recordsOf(answer);
  const records = recordsOf(answer);
  records[0] = polled.change(first);
  await page.evaluate((text) => (globalThis.rows.answer = text), JSON.stringify(answer));
  records.splice(0, records.length, first, ...others);
  return { unchanged, changed: await poll() };
}

const percent = (share) => `${Math.round(100 * share)} %`;

export async function compareLists(browser, { people, url, bareUrl }) {
  const table = {};
  const polls = [];
  for (const [name, list] of Object.entries(lists)) {
    const visitor = { ...people[list.person ?? 'member'], url };
    const answer = await writeRows(browser, visitor, list);
    const measured = { app: [], bare: [] };
    for (let turn = 1; turn <= RUNS; turn++) {
      const bare = { world: visitor.world, url: bareUrl };
      measured.bare.push(await measure(browser, bare, list, { answer, isBare: true }));
      const isPolled = list.polled && turn === RUNS;
      measured.app.push(await measure(browser, visitor, list, { answer, isPolled }));
    }
    const lineOf = (runs) => {
      const figure = (of) => middle(runs.map((one) => one[of]));
      return {
        'first rows': `${Math.round(figure('first'))} ms`,
        'frames dropped': percent(figure('dropped')),
        'blank frames': percent(figure('blank')),
        'page busy': percent(figure('busy')),
        ...(runs[0].letter && { 'slowest letter': `${Math.round(figure('letter'))} ms` }),
        ...(runs[0].tab && { 'slowest tab': `${Math.round(figure('tab'))} ms` }),
        ...(list.jumps && { [`jump over ${FAR} rows`]: `${Math.round(figure('jump'))} ms` }),
      };
    };
    table[`${list.count} ${name}`] = lineOf(measured.app);
    table[`  as a bare list (${name})`] = lineOf(measured.bare);
    const { unchanged, changed } = measured.app.at(-1);
    if (list.polled)
      polls.push(`Rows drawn by a poll of the ${name}: ${unchanged}, with one of them changed ${changed}.`);
  }
  console.log(`Long lists at 4x CPU throttling, scrolled by ${SPEED} points a second, medians of ${RUNS}:`);
  console.table(table);
  for (const line of polls) console.log(line);
}
