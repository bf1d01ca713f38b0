// `npm run trials`: looks for trouble in every screen. What follows chooses some, as in `npm run trials -- access`.
import { ensureBrowser } from './browser.mjs';
import { ended, leave, runQuietly, start } from './children.mjs';
import { alone } from './expo.mjs';
import { ensurePackages } from './install.mjs';

await ensurePackages();
await ensureBrowser();

const env = { ...process.env, PATH: `node_modules/.bin:${process.env.PATH}`, TRIALS: '1' };
const build = ['export', '-p', 'web', '--output-dir', 'dist-web'];
await runQuietly('Building the app', 'expo', build, { env: { ...env, ...alone } });

const chosen = process.argv.slice(2);
const trials = chosen.some((one) => !one.startsWith('-')) ? [] : ['e2e/trials'];
await leave(await ended(start('playwright', ['test', ...trials, ...chosen], { stdio: 'inherit', env })));
