const {
  AndroidConfig,
  withAndroidManifest,
  withAndroidStyles,
  withGradleProperties,
  withMainActivity,
} = require('expo/config-plugins');

const insert = require('./insert');

const takeNewIntents = `  override fun onNewIntent(intent: android.content.Intent) {
    // A link or notification that comes while the script starts is found by it here.
    setIntent(intent)
    super.onNewIntent(intent)
  }
`;
const forgetOldIntent = `    // Whoever comes back to an app that the system has ended follows no link or notification anew.
    val fromHistory = android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY
    if (savedInstanceState != null || intent.flags and fromHistory != 0) intent = android.content.Intent()`;

module.exports = (config) => {
  withMainActivity(config, (android) => {
    insert(android.modResults, 'old-intent', /super\.onCreate\(null\)/, 0, forgetOldIntent);
    insert(android.modResults, 'new-intents', /override fun onCreate\(/, 0, takeNewIntents);
    return android;
  });
  withAndroidManifest(config, (android) => {
    // For a change that isn't listed here the system makes the activity anew, and then no picker opens any more.
    const { $: activity } = AndroidConfig.Manifest.getMainActivityOrThrow(android.modResults);
    activity['android:configChanges'] += '|fontScale|density|locale|layoutDirection';
    return android;
  });
  withGradleProperties(config, (android) => {
    // With what Expo gives it, the build of a release runs out of memory.
    const memory = android.modResults.find(({ key }) => key === 'org.gradle.jvmargs');
    memory.value = '-Xmx4096m -XX:MaxMetaspaceSize=1024m';
    return android;
  });
  return withAndroidStyles(config, (android) => {
    // Texts are measured by the width of their letters, but would be broken into lines by that of their ink.
    android.modResults = AndroidConfig.Styles.assignStylesValue(android.modResults, {
      add: true,
      parent: AndroidConfig.Styles.getAppThemeGroup(),
      name: 'android:useBoundsForWidth',
      value: 'false',
    });
    return android;
  });
};
