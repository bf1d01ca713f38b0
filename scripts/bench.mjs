// `npm run bench` measures the app beside small ones that do the same with nothing around it. What follows
// chooses a part, as in `npm run bench -- lists`.
import { build, clear, run, serve, writeApp } from './bench/apps.mjs';
import { bareList, compareLists } from './bench/lists.mjs';
import { compareBundles, compareStarts, emptyApp, framedApp, startPhone } from './bench/start.mjs';
import { bareVideo, compareVideos } from './bench/video.mjs';
import { openBrowser, openWorld, signIn } from './bench/visitor.mjs';
import { ensureBrowser } from './browser.mjs';
import { leave } from './children.mjs';
import { ensurePackages } from './install.mjs';
import { portBase } from './ports.mjs';
import { waitFor } from './progress.mjs';

const isWanted = (part) => !process.argv[2] || process.argv[2] === part;
const others = {
  ...(isWanted('start') && { empty: emptyApp, framed: framedApp }),
  ...(isWanted('lists') && { bareList }),
  ...(isWanted('video') && { bareVideo }),
};
const names = ['app', ...Object.keys(others)];
const portOf = (name) => portBase + 1 + names.indexOf(name);
const urlOf = (name) => `http://127.0.0.1:${portOf(name)}`;
const control = portBase + 6;

await ensurePackages();
await ensureBrowser();
for (const [name, index] of Object.entries(others)) writeApp(name, index);
await waitFor('Building the apps for the web', Promise.all(names.map((name) => build(name, 'web'))));
for (const name of names) serve(name, portOf(name));
run(['--env-file=.env.development', '--import', 'tsx', 'service/main.ts'], { env: { CONTROL_PORT: control } });

const browser = await openBrowser();
const visit = async (world, person) => ({ world, storageState: await signIn(browser, world, urlOf('app'), person) });
const member = await visit(await openWorld(control));
if (isWanted('start')) {
  const crowded = await visit(await openWorld(control, { spaces: 30 }));
  await compareStarts(browser, urlOf, { member, crowded });
}
if (isWanted('lists')) {
  const admin = await visit(member.world, 'admin');
  await compareLists(browser, { people: { member, admin }, url: urlOf('app'), bareUrl: urlOf('bareList') });
}
if (isWanted('video')) await compareVideos(browser, { member, url: urlOf('app'), bareUrl: urlOf('bareVideo') });
await browser.close();
if (isWanted('start')) {
  await startPhone();
  await compareBundles();
}
clear(names);
await leave(0);
