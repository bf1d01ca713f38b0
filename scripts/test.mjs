// `npm test` checks everything; with --quick only what needs no build (under 20 s).
import { ensurePackages } from './install.mjs';
import { run } from './run.mjs';

ensurePackages();
Object.assign(process.env, { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' });
const quick = process.argv.includes('--quick');
await run({
  format: { cmd: 'oxfmt --check' },
  lint: { cmd: 'oxlint --type-aware --deny-warnings' },
  types: { cmd: 'tsc' },
  typesWeb: { cmd: 'tsc -p tsconfig.web.json' },
  unit: { cmd: 'node --env-file=.env --import tsx --test-reporter=dot test/unit.ts' },
  ...(!quick && {
    web: { cmd: 'expo export -p web --output-dir dist-web' },
  }),
});
