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
const hermes = `node_modules/hermes-compiler/hermesc/${process.platform === 'darwin' ? 'osx' : 'linux64'}-bin/hermesc`;
const slow = {
  deadCode: { command: 'knip' },
  web: { command: 'expo export -p web --output-dir dist-web' },
  phones: { command: 'TRIED=1 expo export -p android -p ios --no-bytecode --no-minify --output-dir dist-phones' },
  // The phones' own engine must be able to read their script.
  hermes: {
    command: `for script in dist-phones/_expo/static/js/*/*.js; do ${hermes} -emit-binary -O0 -w -out /dev/null $script || exit 1; done`,
    after: ['phones'],
  },
  browser: {
    command: 'playwright test',
    again: 'playwright test --last-failed',
    after: ['web', 'phones'],
    minutes: 15,
  },
  nativeProjects: { command: 'node scripts/nativeProjects.mjs' },
};
const isQuick = process.argv.includes('--quick');
if (!isQuick) await ensureBrowser();
await run(isQuick ? quick : { ...quick, ...slow });
