// The video of a content beside the bare player, on the same file.
import { middle, open, slowDown } from './visitor.mjs';

const RUNS = 5;
const lesson = '/?screen=SpaceCourseworkContentViewerScreen&contentId=10017&link=https://quorvel.example/course/1';

export const bareVideo = `
  import { registerRootComponent } from 'expo';
  import { useEffect, useState } from 'react';
  import { Video } from '../../src/platform/video';

  function App() {
    const [files, setFiles] = useState();
    useEffect(() => void fetch('/vimeo/').then((answer) => answer.json()).then((answer) => setFiles(answer.files)), []);
    return files ? <Video uri={files[0].link} isPaused={false} style={{ height: 220 }} /> : null;
  }
  registerRootComponent(App);`;

/** In the page: answers where the film is, once it is told to. */
function answerFiles(files) {
  const ask = globalThis.fetch;
  const mayCome = new Promise((resolve) => (globalThis.tellFiles = resolve));
  globalThis.fetch = async (address, options) => {
    if (typeof address !== 'string' || !address.includes('/vimeo/')) return ask(address, options);
    globalThis.isAsked = true;
    await mayCome;
    return new Response(JSON.stringify({ files }), { headers: { 'content-type': 'application/json' } });
  };
}

/** In the page: how long after that answer the first picture stands. */
function firstPicture() {
  const start = performance.now();
  globalThis.tellFiles();
  return new Promise((resolve) => {
    const watch = ({ target }) =>
      target.requestVideoFrameCallback((_, picture) => resolve(picture.presentationTime - start));
    document.addEventListener('loadstart', watch, { capture: true, once: true });
  });
}

async function measure(browser, { world, storageState, url }) {
  const { context, page, devTools } = await open(browser, world, storageState);
  const link = `${world.url}/cdn/demo/videos/lesson.webm`;
  await page.addInitScript(answerFiles, [{ height: 720, rendition: '720p', link }]);
  await page.goto(url);
  await page.waitForFunction(() => globalThis.isAsked);
  // What the start left for later is done by then.
  await page.waitForTimeout(3000);
  await slowDown(devTools);
  const time = await page.evaluate(firstPicture);
  await context.close();
  return time;
}

export async function compareVideos(browser, { member, url, bareUrl }) {
  const times = { app: [], bare: [] };
  for (let turn = 0; turn < RUNS; turn++) {
    times.bare.push(await measure(browser, { world: member.world, url: bareUrl }));
    times.app.push(await measure(browser, { ...member, url: url + lesson }));
  }
  const [app, bare] = [middle(times.app), middle(times.bare)].map(Math.round);
  console.log(`First picture of a video, once its address is known: ${app} ms, in the bare player ${bare} ms.`);
}
