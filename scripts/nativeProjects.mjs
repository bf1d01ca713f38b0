// Generates the Android and iOS projects beside the checkout and looks whether they ask the system for what the app uses.
import { spawnSync } from 'node:child_process';
import fs from 'node:fs';
import os from 'node:os';
import path from 'node:path';

import { alone } from './expo.mjs';

const folder = fs.mkdtempSync(path.join(os.tmpdir(), 'native-'));
process.on('exit', () => fs.rmSync(folder, { recursive: true }));
const files = ['package.json', 'app.json', 'app.config.js', 'babel.config.js', 'metro.config.js', '.env.development'];
for (const name of [...files, 'config', 'modules']) fs.cpSync(name, path.join(folder, name), { recursive: true });
for (const name of ['index.ts', 'src', 'node_modules']) fs.symlinkSync(path.resolve(name), path.join(folder, name));

const cli = path.join(folder, 'node_modules/expo/bin/cli');
const env = { ...process.env, ...alone };
const done = spawnSync(process.execPath, [cli, 'prebuild', '--no-install'], { cwd: folder, env, stdio: 'inherit' });
if (done.status !== 0) process.exit(1);

const release = spawnSync(process.execPath, [cli, 'export', '-p', 'android'], { cwd: folder, env });
fs.writeFileSync(path.join(folder, 'release.txt'), release.stderr);

const forPhones = { ...env, EXPO_PUBLIC_AUTH_EMULATOR_URL: 'http://phone.example' };
const bundle = ['--entry-file', 'src/platform/settings/index.ts', '--bundle-output', path.join(folder, 'settings.js')];
spawnSync('node_modules/.bin/expo', ['export:embed', '--platform', 'android', ...bundle], { env: forPhones });

const autolinking = path.join(folder, 'node_modules/expo-modules-autolinking/bin/expo-modules-autolinking.js');
const linked = spawnSync(process.execPath, [autolinking, 'resolve', '-p', 'android', '--json'], { cwd: folder, env });
fs.writeFileSync(path.join(folder, 'linked.json'), linked.stdout);

const crashReports = fs.readFileSync('node_modules/@bugsnag/react-native/BugsnagReactNative.podspec', 'utf8');
const [, crashReportsModule] = /header_dir = "(.+)"/.exec(crashReports);
const firebase = 'node_modules/@react-native-firebase';
const firebasePods = fs
  .readdirSync(firebase, { recursive: true })
  .flatMap((name) => /^\w+\/(\w+)\.podspec$/.exec(name)?.[1] ?? []);

const { expo } = JSON.parse(fs.readFileSync('app.json', 'utf8'));
const manifest = 'android/app/src/main/AndroidManifest.xml';
const activity = `android/app/src/main/java/${expo.android.package.replaceAll('.', '/')}/MainActivity.kt`;
const application = activity.replace('MainActivity', 'MainApplication');
const updates = 'node_modules/expo-updates/android/src/main/java/expo/modules/updates';
const info = 'ios/QUORVEL/Info.plist';
const entitlements = 'ios/QUORVEL/QUORVEL.entitlements';
const needed = [
  // Firebase knows the app by its identifiers.
  ['config/google-services.json', new RegExp(`"package_name": "${expo.android.package}"`)],
  ['config/GoogleService-Info.plist', new RegExp(`<string>${expo.ios.bundleIdentifier}</string>`)],
  ['release.txt', /needs its own:\n[^]*EXPO_PUBLIC_CDN_URL\n[^]*expo prebuild --clean/],
  [manifest, /POST_NOTIFICATIONS"\/>/],
  // The store would take it for a need, and offer the app to no Chromebook or tablet without a camera at its back.
  [manifest, /permission\.CAMERA" tools:node="remove"/],
  [manifest, /default_notification_icon/],
  [manifest, /android:scheme="quorvelapp"/],
  [manifest, /autoVerify="true"[^]*android:scheme="https" android:host="[^"]+" android:pathPrefix="\/content\/"/],
  // Android makes a number of digits, and the crash reporter, which finds no text then, ends the app as it starts.
  [manifest, /com\.bugsnag\.android\.API_KEY" android:value="\d*[a-f]/],
  [manifest, /configChanges="[^"]+\|fontScale\|density\|locale\|layoutDirection\|navigation\|touchscreen[^"]*"/],
  [
    activity,
    /onNewIntent\([^]*setIntent\(intent\)[^]*onCreate\([^]*intent = android\.content\.Intent\(\)[^]*super\.onCreate/,
  ],
  [activity, /invokeDefaultOnBackPressed\(\) \{\s+(\/\/.*\s+)+if \(moveTaskToBack\(false\)\) return/],
  // Both are less than `TIME_LIMIT` in `src/api/request.ts`.
  [
    application,
    /createClientBuilder\(this\)[^]*\.connectTimeout\(8, java[^]*\.readTimeout\(25, java[^]*isOneShot\(\) = true/,
  ],
  // A script that crashes as it starts can't look for the next one itself.
  [manifest, /EXPO_UPDATES_CHECK_ON_LAUNCH" android:value="ERROR_RECOVERY_ONLY"/],
  ['ios/QUORVEL/Supporting/Expo.plist', /EXUpdatesCheckOnLaunch<\/key>\s*<string>ERROR_RECOVERY_ONLY</],
  // A crash must end the app: the next start works, and a white screen would stay.
  [`${updates}/errorrecovery/ErrorRecovery.kt`, /onReactInstanceException\([^}]*\} else \{\s+throw exception/],
  ['android/app/src/main/res/values/styles.xml', /name="AppTheme"[^]*useBoundsForWidth">false/],
  // Texts and gestures run from left to right, also on a phone in Arabic.
  ['android/app/src/main/res/values/strings.xml', /supportsRTL"[^>]*>false</],
  [info, /supportsRTL<\/key>\s*<false\/>/],
  ['android/app/src/main/res/drawable-xxxhdpi/notification_icon.png', /PNG/],
  ['android/gradle.properties', /^org\.gradle\.jvmargs=.*MaxMetaspaceSize=1024m$/m],
  ['android/gradle.properties', /^android\.extraMavenRepos=.*uxcam/m],
  ['linked.json', /quorvel\.reach\.ReachPackage/],
  ['modules/reach/android/build.gradle', /'com\.facebook\.react:react-android'/],
  ['android/app/src/debug/AndroidManifest.xml', /usesCleartextTraffic="true"/],
  ['ios/QUORVEL/AppDelegate.swift', new RegExp(`^import ${crashReportsModule}$`, 'm')],
  ...firebasePods.map((pod) => ['ios/Podfile.properties.json', new RegExp(`forceStaticLinking.*${pod}`)]),
  // Without its reason iOS ends the app as soon as it asks.
  [info, /NSCameraUsageDescription/],
  [info, /NSPhotoLibraryUsageDescription/],
  [info, /NSPhotoLibraryAddUsageDescription/],
  ['ios/QUORVEL/Supporting/ko.lproj/InfoPlist.strings', /NSCameraUsageDescription = "[가-힣]/],
  [info, /<string>quorvelapp<\/string>/],
  [info, /<string>com\.googleusercontent\.apps\./],
  [info, /UIInterfaceOrientationLandscapeRight/],
  [info, /Pretendard-Regular\.otf/],
  // The only one that a phone of a developer grants; an export for the store writes the other.
  [entitlements, /aps-environment<\/key>\s*<string>development</],
  [entitlements, /com\.apple\.developer\.applesignin/],
  [entitlements, /applinks:[a-z]/],
];
const unwanted = [
  // The files with settings must not win over what `npm start` says of this network.
  ['settings.js', /127\.0\.0\.1:8084/],
  [manifest, /usesCleartextTraffic="true"/],
  [manifest, /READ_MEDIA_(IMAGES|VIDEO|AUDIO)/],
  [manifest, /(RECORD_AUDIO|SYSTEM_ALERT_WINDOW)"\/>/],
  [info, /NS(Microphone|FaceID|Location\w*|UserTracking)UsageDescription/],
];
const holds = ([file, text]) => text.test(fs.readFileSync(path.join(folder, file), 'utf8'));
const faults = [
  ...needed.filter((one) => !holds(one)).map(([file, text]) => `${file} lacks ${text}`),
  ...unwanted.filter(holds).map(([file, text]) => `${file} should not hold ${text}`),
];
for (const fault of faults) console.error(fault);
process.exitCode = faults.length ? 1 : 0;
