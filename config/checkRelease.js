const { readFileSync } = require('node:fs');
const path = require('node:path');
const tsx = require('tsx/cjs/api');

/** Ends the build of a release that has not got all that is its own, with a list of what is missing. */
module.exports = () => {
  const { environment, missingIn } = tsx.require('../src/platform/settings/environment.ts', __filename);
  const files = ['google-services.json', 'GoogleService-Info.plist'];
  const isDemo = (file) => readFileSync(path.join(__dirname, file), 'utf8').includes('1234567890');
  const missing = [
    // Otherwise the demo's settings fill every gap.
    ...(process.env.NODE_ENV === 'production' ? [] : ['NODE_ENV=production']),
    ...missingIn(environment),
    ...Object.keys(environment)
      .filter((name) => environment[name]?.includes('127.0.0.1'))
      .map((name) => `EXPO_PUBLIC_${name}, which names this computer`),
    ...files.filter(isDemo).map((file) => `config/${file} of your own Firebase project`),
  ];
  if (missing.length > 0) throw new Error(`A release needs its own:\n${missing.join('\n')}`);
};
