const { AndroidConfig, withAndroidManifest, withAndroidStyles } = require('expo/config-plugins');

module.exports = (config) => {
  withAndroidManifest(config, (android) => {
    // For a change that isn't listed here the system makes the activity anew, and then no picker opens any more.
    const { $: activity } = AndroidConfig.Manifest.getMainActivityOrThrow(android.modResults);
    activity['android:configChanges'] += '|fontScale|density|locale|layoutDirection';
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
