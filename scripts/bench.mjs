// `npm run bench` measures the start of the app beside that of two empty ones, each with a single word on its only
// screen: a bare one, and one with the same frame of navigation, gestures and sign-in library.
import fs from 'node:fs';
import path from 'node:path';
import { gzipSync } from 'node:zlib';

import { ensureBrowser, executablePath } from './browser.mjs';
import { leave, start } from './children.mjs';
import { ensurePackages } from './install.mjs';
import { portBase } from './ports.mjs';
import { waitFor } from './progress.mjs';

const runs = 11;
const slowdown = 4;
const ports = { control: portBase + 5, empty: portBase + 6, app: portBase + 7, framed: portBase + 8 };
const folders = { app: '.', empty: '.dev/empty', framed: '.dev/framed' };

const framedApp = `
  import { NavigationContainer } from '@react-navigation/native';
  import { createStackNavigator } from '@react-navigation/stack';
  import { registerRootComponent } from 'expo';
  import { initializeApp } from 'firebase/app';
  import { indexedDBLocalPersistence, initializeAuth } from 'firebase/auth';
  import { useEffect, useState } from 'react';
  import { Text } from 'react-native';
  import { GestureHandlerRootView } from 'react-native-gesture-handler';
  import { SafeAreaProvider } from 'react-native-safe-area-context';

  const session = initializeAuth(initializeApp({ apiKey: 'demo' }), { persistence: indexedDBLocalPersistence });
  const Stack = createStackNavigator();
  const Empty = () => <Text>Empty</Text>;
  function App() {
    const [isReady, setReady] = useState(false);
    useEffect(() => void session.authStateReady().then(() => setReady(true)), []);
    if (!isReady) return null;
    return (
      <GestureHandlerRootView>
        <SafeAreaProvider>
          <NavigationContainer>
            <Stack.Navigator screenOptions={{ headerShown: false }}>
              <Stack.Screen name="Empty" component={Empty} />
            </Stack.Navigator>
          </NavigationContainer>
        </SafeAreaProvider>
      </GestureHandlerRootView>
    );
  }
  registerRootComponent(App);`;

await ensurePackages();
await ensureBrowser();
writeEmptyApp(
  'empty',
  `import { registerRootComponent } from 'expo';
   import { Text } from 'react-native';
   registerRootComponent(() => <Text>Empty</Text>);`,
);
writeEmptyApp('framed', framedApp);
await waitFor('Building the apps for the web', Promise.all(Object.keys(folders).map((name) => build(name, 'web'))));
for (const name of Object.keys(folders))
  run(['scripts/static.mjs', `${folders[name]}/dist-bench`], { env: { PORT: ports[name] }, stdio: 'inherit' });
run(['--env-file=.env', '--import', 'tsx', 'service/main.ts'], { env: { CONTROL_PORT: ports.control } });

const { chromium } = await import('@playwright/test');
const browser = await chromium.launch({ executablePath: executablePath() });
const world = await openWorld();
const crowded = await openWorld();
await fillWithSpaces(crowded, 30);
const screens = {
  'empty app': { app: 'empty', text: 'Empty' },
  'empty app in our frame': { app: 'framed', text: 'Empty' },
  'sign-in': { app: 'app', text: 'Sign-in' },
  'sign-in form, tapped for at once': { app: 'app', tap: 'Sign-in', text: 'Forgot your password?' },
  'list of spaces': { app: 'app', text: 'Participant', storageState: await signIn(world) },
  'list of 30 spaces': { app: 'app', text: 'Participant', world: crowded, storageState: await signIn(crowded) },
};
const starts = [];
const atRest = {};
const measuring = (async () => {
  // In turns, so that a busy moment of the machine meets all of them.
  for (let turn = 0; turn < runs; turn++)
    for (const [name, screen] of Object.entries(screens)) starts.push({ name, ...(await measure(screen)) });
  for (const [name, screen] of Object.entries(screens)) atRest[name] = await measure({ ...screen, rest: 3000 });
})();
await waitFor(`Starting each of them ${runs} times`, measuring);
await browser.close();

const kilobytes = (bytes) => `${Math.round(bytes / 1000)} KB`;
const middle = (figures) => figures.toSorted((a, b) => a - b)[figures.length >> 1];
const figures = (name, figure) => starts.filter((one) => one.name === name).map((one) => one[figure]);
const median = (name, figure) => middle(figures(name, figure));
// Compared turn by turn: the machine itself may be half as fast a moment later.
function besides(name, other) {
  const others = figures(other, 'time');
  return `${middle(figures(name, 'time').map((time, turn) => time / others[turn])).toFixed(2)}x`;
}
const startOf = (name) => ({
  time: `${Math.round(median(name, 'time'))} ms`,
  'beside empty': besides(name, 'empty app'),
  'beside framed': besides(name, 'empty app in our frame'),
  'scripts (gzip)': kilobytes(median(name, 'scripts')),
  'memory at rest': kilobytes(atRest[name].memory),
});
console.log(`Until the first screen stands, in Chromium at ${slowdown}x CPU throttling, medians of ${runs}:`);
console.table(Object.fromEntries(Object.keys(screens).map((name) => [name, startOf(name)])));

await waitFor('Building the script for phones', build('app', 'android', '--no-bytecode', '--no-minify'));
const phone = run(
  ['--env-file=.env', '--no-opt', '--no-sparkplug', '--no-maglev', '--import', 'tsx', 'e2e/phone/startTime.ts'],
  { env: { PHONE_SCRIPTS: 'dist-bench' }, stdio: ['ignore', 'pipe', 'inherit'] },
);
let told = '';
phone.stdout.on('data', (text) => (told += text));
await waitFor('Starting the script for phones', new Promise((resolve) => phone.once('close', resolve)));
const { signedOut, signedIn } = JSON.parse(told.trim().split('\n').at(-1));
console.log(`The phones' script, without a compiler: ${signedOut} ms of a core signed out, ${signedIn} ms signed in`);

const forPhones = (name) => build(name, 'android', 'ios');
await waitFor('Building both apps for phones', Promise.all([forPhones('app'), forPhones('empty')]));
const bundles = (name) => ({ android: bundleSize(name, 'android'), ios: bundleSize(name, 'ios') });
console.log('Hermes bundles:');
console.table({ 'empty app': bundles('empty'), app: bundles('app') });
for (const folder of ['dist-bench', folders.empty, folders.framed]) fs.rmSync(folder, { recursive: true });
await leave(0);

function run(args, { cwd, env, stdio = 'ignore' } = {}) {
  return start(process.execPath, args, { cwd, stdio, env: { ...process.env, ...env } });
}

function writeEmptyApp(name, index) {
  const files = {
    'package.json': '{ "name": "empty", "main": "index.js" }',
    'app.json': '{ "expo": { "name": "Empty", "slug": "empty", "experiments": { "reactCompiler": true } } }',
    'metro.config.js': `
      const config = require('../../metro.config');
      const server = { ...config.server, unstable_serverRoot: __dirname };
      module.exports = { ...config, projectRoot: __dirname, watchFolders: [require('path').resolve('../..')], server };`,
    'index.js': index,
  };
  fs.mkdirSync(folders[name], { recursive: true });
  for (const [file, text] of Object.entries(files)) fs.writeFileSync(path.join(folders[name], file), text);
}

async function build(name, ...platforms) {
  const cli = path.resolve('node_modules/expo/bin/cli');
  const args = [
    cli,
    'export',
    '--output-dir',
    'dist-bench',
    ...platforms.flatMap((one) => (one.startsWith('-') ? one : ['-p', one])),
  ];
  const env = { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };
  const child = run(args, { cwd: folders[name], env, stdio: ['ignore', 'ignore', 'inherit'] });
  const status = await new Promise((resolve) => child.once('close', resolve));
  if (status !== 0) await leave(1);
}

function bundleSize(name, platform) {
  const folder = path.join(folders[name], 'dist-bench/_expo/static/js', platform);
  return kilobytes(fs.readdirSync(folder).reduce((sum, file) => sum + fs.statSync(path.join(folder, file)).size, 0));
}

/** A stand-in service of its own, with the settings by which the app finds it. */
async function openWorld() {
  for (;;) {
    try {
      const world = await fetch(`http://127.0.0.1:${ports.control}/worlds`, { method: 'POST' });
      return await world.json();
    } catch {
      await new Promise((resolve) => setTimeout(resolve, 100));
    }
  }
}

async function open(app, { settings }, storageState) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, locale: 'en-GB', storageState });
  await context.addInitScript((appConfig) => Object.assign(globalThis, { appConfig }), settings);
  const page = await context.newPage();
  return { context, page, url: `http://127.0.0.1:${ports[app]}` };
}

/** Answers with the same spaces over and over, until there are so many. */
async function fillWithSpaces({ number }, count) {
  const body = Array.from({ length: count }, (_, index) => ({
    id: index + 1,
    name: `Space ${index + 1}`,
    isActive: true,
    adminCount: 1,
    participantCount: index,
  }));
  await fetch(`http://127.0.0.1:${ports.control}/worlds/${number}/faults`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ method: 'GET', path: '/v4/institutes/*/spaces', status: 200, body }),
  });
}

async function signIn(there) {
  const { context, page, url } = await open('app', there);
  await page.goto(url);
  await page.getByRole('button', { name: 'Sign-in' }).click();
  await page.getByRole('textbox', { name: 'Email' }).fill('member@example.com');
  await page.getByRole('textbox', { name: 'Password' }).fill('Passw0rd-12');
  await page.getByRole('button', { name: 'Sign-in', exact: true }).click();
  await page.getByText('Participant').first().waitFor();
  const state = await context.storageState({ indexedDB: true });
  await context.close();
  return state;
}

/** Starts an app with nothing in the browser's cache, until the text stands on the screen. */
async function measure({ app, text, tap, rest = 0, world: there = world, storageState }) {
  const { context, page, url } = await open(app, there, storageState);
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  await page.goto(url, { waitUntil: 'commit' });
  if (tap) await page.getByRole('button', { name: tap }).first().click();
  const time = await page.evaluate(
    (wanted) =>
      new Promise((resolve) => {
        const look = () => {
          if (document.getElementById('root')?.innerText.includes(wanted)) resolve(performance.now());
          else requestAnimationFrame(look);
        };
        look();
      }),
    text,
  );
  const scripts = await page.evaluate(
    (end) =>
      performance
        .getEntriesByType('resource')
        .filter(({ name, responseEnd }) => name.endsWith('.js') && responseEnd < end)
        .map(({ name }) => new URL(name).pathname),
    time,
  );
  await page.waitForTimeout(rest);
  await devTools.send('HeapProfiler.collectGarbage');
  const { usedSize } = await devTools.send('Runtime.getHeapUsage');
  await context.close();
  const root = `${folders[app]}/dist-bench`;
  const sizes = scripts.map((script) => gzipSync(fs.readFileSync(path.join(root, script))).length);
  return { time, memory: usedSize, scripts: sizes.reduce((sum, size) => sum + size, 0) };
}
