const { existsSync, readFileSync } = require('node:fs');
const path = require('node:path');
const tsx = require('tsx/cjs/api');

/** Ends the build of a release that has not got all that is its own, with a list of what is missing. */
module.exports = () => {
  const { environment, missingIn } = tsx.require('../src/platform/settings/environment.ts', __filename);
  const files = ['google-services.json', 'GoogleService-Info.plist'];
  const read = (file) => readFileSync(path.join(__dirname, file), 'utf8');
  const isDemo = (file) => read(file).includes('1234567890');
  // The native projects keep what they were made with.
  const { BUGSNAG_KEY, WEB_DOMAIN } = environment;
  const kept = [
    ['../android/app/src/main/AndroidManifest.xml', 'EXPO_UPDATE_URL', BUGSNAG_KEY, WEB_DOMAIN],
    ['../android/app/google-services.json', read('google-services.json')],
    ['../ios/QUORVEL/Supporting/Expo.plist', 'EXUpdatesURL'],
    ['../ios/QUORVEL/Info.plist', BUGSNAG_KEY],
    ['../ios/QUORVEL/QUORVEL.entitlements', WEB_DOMAIN],
    ['../ios/QUORVEL/GoogleService-Info.plist', read('GoogleService-Info.plist')],
  ];
  const isOutdated = ([file, ...texts]) =>
    existsSync(path.join(__dirname, file)) && !texts.every((text) => read(file).includes(text));
  const missing = [
    // Otherwise the demo's settings fill every gap.
    ...(process.env.NODE_ENV === 'production' ? [] : ['NODE_ENV=production']),
    ...missingIn(environment),
    ...Object.keys(environment)
      .filter((name) => environment[name]?.includes('127.0.0.1'))
      .map((name) => `EXPO_PUBLIC_${name}, which names this computer`),
    ...files.filter(isDemo).map((file) => `config/${file} of your own Firebase project`),
    ...(kept.some(isOutdated)
      ? ['native projects, made with UPDATES_URL and all of these: expo prebuild --clean']
      : []),
  ];
  if (missing.length > 0) throw new Error(`A release needs its own:\n${missing.join('\n')}`);
};
