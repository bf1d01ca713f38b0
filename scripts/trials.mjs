// `npm run trials`: looks for trouble in every screen. What follows chooses some, as in `npm run trials -- access`.
import { ensureBrowser } from './browser.mjs';
import { leave, start } from './children.mjs';
import { ensurePackages } from './install.mjs';
import { waitFor } from './progress.mjs';

await ensurePackages();
await ensureBrowser();

const env = { ...process.env, PATH: `node_modules/.bin:${process.env.PATH}`, EXPO_NO_TELEMETRY: '1', TRIALS: '1' };
const status = (child) => new Promise((resolve) => child.once('close', resolve));

const build = start('expo', ['export', '-p', 'web', '--output-dir', 'dist-web'], {
  stdio: ['ignore', 'pipe', 'pipe'],
  env: { ...env, CI: '1', EXPO_OFFLINE: '1' },
});
let said = '';
for (const stream of [build.stdout, build.stderr]) stream.on('data', (text) => (said += text));
if (await waitFor('Building the app', status(build))) {
  console.error(said);
  await leave(1);
}

const chosen = process.argv.slice(2);
const trials = chosen.some((one) => !one.startsWith('-')) ? [] : ['e2e/trials'];
await leave(await status(start('playwright', ['test', ...trials, ...chosen], { stdio: 'inherit', env })));
