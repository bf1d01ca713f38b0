// `npm test` checks all that the app promises; with --quick only what needs no build.
import { ensureBrowser } from './browser.mjs';
import { alone } from './expo.mjs';
import { ensurePackages } from './install.mjs';
import { run } from './run.mjs';

await ensurePackages();
Object.assign(process.env, alone);

const quick = {
  format: { command: 'oxfmt --check' },
  lint: { command: 'oxlint --type-aware --deny-warnings' },
  types: { command: 'tsc' },
  typesPhones: { command: 'tsc -p src' },
  typesWeb: { command: 'tsc -p tsconfig.web.json' },
  compiler: { command: 'node scripts/compiler.mjs' },
  unit: { command: 'node --env-file=.env.development --import tsx --test-reporter=dot test/unit.ts' },
};
const slow = {
  deadCode: { command: 'knip' },
  web: { command: 'expo export -p web --output-dir dist-web' },
  phones: { command: 'TRIED=1 expo export -p android -p ios --no-bytecode --no-minify --output-dir dist-phones' },
  browser: {
    command: 'playwright test',
    again: 'playwright test --last-failed',
    after: ['web', 'phones'],
    minutes: 15,
  },
  nativeProjects: { command: 'node scripts/nativeProjects.mjs' },
  // Takes the time that the browser tests leave over.
  phoneBundles: {
    command: 'DEMO=1 nice -n 19 expo export -p android -p ios --output-dir dist-hermes && rm -r dist-hermes',
    after: ['phones'],
    minutes: 15,
  },
};
const isQuick = process.argv.includes('--quick');
if (!isQuick) await ensureBrowser();
await run(isQuick ? quick : { ...quick, ...slow });
