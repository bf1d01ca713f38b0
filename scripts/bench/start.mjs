// The start of the app beside that of two empty ones, each with a single word on its only screen: a bare one, and one
// with the same frame of navigation, gestures and sign-in library.
import fs from 'node:fs';
import { gzipSync } from 'node:zlib';

import { ended } from '../children.mjs';
import { waitFor } from '../progress.mjs';
import { build, builtFile, bundleSize, output, run } from './apps.mjs';
import { middle, open, slowdown, slowDown } from './visitor.mjs';

const runs = 11;

export const emptyApp = `
  import { registerRootComponent } from 'expo';
  import { Text } from 'react-native';
  registerRootComponent(() => <Text>Empty</Text>);`;

export const framedApp = `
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

const kilobytes = (bytes) => `${Math.round(bytes / 1000)} KB`;

export async function compareStarts(browser, urlOf, { member, crowded }) {
  const screens = {
    'empty app': { app: 'empty', text: 'Empty' },
    'empty app in our frame': { app: 'framed', text: 'Empty' },
    'sign-in': { app: 'app', text: 'Sign-in' },
    'sign-in form, tapped for at once': { app: 'app', tap: 'Sign-in', text: 'Forgot your password?' },
    'list of spaces': { app: 'app', text: 'Participant', ...member },
    'list of 30 spaces': { app: 'app', text: 'Participant', ...crowded },
  };
  const start = (screen, rest) => measure(browser, urlOf(screen.app), { world: member.world, ...screen, rest });
  const starts = [];
  const atRest = {};
  const measuring = (async () => {
    // In turns, so that a busy moment of the machine meets all of them.
    for (let turn = 0; turn < runs; turn++)
      for (const [name, screen] of Object.entries(screens)) starts.push({ name, ...(await start(screen)) });
    for (const [name, screen] of Object.entries(screens)) atRest[name] = await start(screen, 3000);
  })();
  await waitFor(`Starting each of them ${runs} times`, measuring);

  const figures = (name, figure) => starts.filter((one) => one.name === name).map((one) => one[figure]);
  const median = (name, figure) => middle(figures(name, figure));
  // Compared turn by turn: the machine itself may be half as fast a moment later.
  const besides = (name, other) => {
    const others = figures(other, 'time');
    return `${middle(figures(name, 'time').map((time, turn) => time / others[turn])).toFixed(2)}x`;
  };
  const startOf = (name) => ({
    time: `${Math.round(median(name, 'time'))} ms`,
    'beside empty': besides(name, 'empty app'),
    'beside framed': besides(name, 'empty app in our frame'),
    'scripts (gzip)': kilobytes(median(name, 'scripts')),
    'memory at rest': kilobytes(atRest[name].memory),
  });
  console.log(`Until the first screen stands, in Chromium at ${slowdown}x CPU throttling, medians of ${runs}:`);
  console.table(Object.fromEntries(Object.keys(screens).map((name) => [name, startOf(name)])));
}

export async function startPhone() {
  await waitFor('Building the script for phones', build('app', 'android', '--no-bytecode', '--no-minify'));
  const phone = run(
    [
      '--env-file=.env.development',
      '--no-opt',
      '--no-sparkplug',
      '--no-maglev',
      '--import',
      'tsx',
      'e2e/phone/startTime.ts',
    ],
    { env: { PHONE_SCRIPTS: output }, stdio: ['ignore', 'pipe', 'inherit'] },
  );
  let told = '';
  phone.stdout.on('data', (text) => (told += text));
  await waitFor('Starting the script for phones', ended(phone));
  const { signedOut, signedIn } = JSON.parse(told.trim().split('\n').at(-1));
  console.log(`The phones' script, without a compiler: ${signedOut} ms of a core signed out, ${signedIn} ms signed in`);
}

export async function compareBundles() {
  const forPhones = (name) => build(name, 'android', 'ios');
  await waitFor('Building both apps for phones', Promise.all([forPhones('app'), forPhones('empty')]));
  const bundles = (name) => ({
    android: kilobytes(bundleSize(name, 'android')),
    ios: kilobytes(bundleSize(name, 'ios')),
  });
  console.log('Hermes bundles:');
  console.table({ 'empty app': bundles('empty'), app: bundles('app') });
}

/** Starts an app with nothing in the browser's cache, until the text stands on the screen. */
async function measure(browser, url, { app, text, tap, rest = 0, world, storageState }) {
  const { context, page, devTools } = await open(browser, world, storageState);
  await slowDown(devTools);
  await page.goto(url, { waitUntil: 'commit' });
  if (tap) await page.getByRole('button', { name: tap }).first().tap();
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
  const sizes = scripts.map((script) => gzipSync(fs.readFileSync(builtFile(app, script))).length);
  return { time, memory: usedSize, scripts: sizes.reduce((sum, size) => sum + size, 0) };
}
