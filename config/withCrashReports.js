const {
  AndroidConfig,
  withAndroidManifest,
  withAppDelegate,
  withInfoPlist,
  withMainApplication,
} = require('expo/config-plugins');

const insert = require('./insert');

const apiKey = process.env.EXPO_PUBLIC_BUGSNAG_KEY;

// The script can report crashes only through a reporter that the native app has started. Until the script has named a
// user, that one keeps silent: what happens to people who are not signed in is not reported. A crash in native code of
// Android meets no other callback than the one before sending, and has an empty name there.
const kotlin = `    val crashReports = com.bugsnag.android.Configuration.load(this)
    crashReports.persistUser = false
    crashReports.addOnSend { event -> !event.getUser().name.isNullOrEmpty() }
    com.bugsnag.android.Bugsnag.start(this, crashReports)`;
const swift = `    let crashReports = BugsnagConfiguration.loadConfig()
    crashReports.persistUser = false
    crashReports.addOnSendError { event in event.user.name != nil }
    Bugsnag.start(with: crashReports)`;

module.exports = (config) => {
  withAndroidManifest(config, (android) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(android.modResults);
    AndroidConfig.Manifest.addMetaDataItemToMainApplication(application, 'com.bugsnag.android.API_KEY', apiKey);
    return android;
  });
  withMainApplication(config, (android) => {
    insert(android.modResults, 'crash-reports', /super\.onCreate\(\)/, 1, kotlin);
    return android;
  });
  withInfoPlist(config, (ios) => {
    ios.modResults.bugsnag = { apiKey };
    return ios;
  });
  return withAppDelegate(config, (ios) => {
    insert(ios.modResults, 'crash-reports-import', /import React$/m, 1, 'import Bugsnag');
    insert(ios.modResults, 'crash-reports', /\) -> Bool \{/, 1, swift);
    return ios;
  });
};
