const { withAndroidStyles } = require('expo/config-plugins');

// The app has one look. Under a theme that follows a dark phone, its dialogs and empty fields would turn dark.
module.exports = (config) =>
  withAndroidStyles(config, (android) => {
    const theme = android.modResults.resources.style.find((style) => style.$.name === 'AppTheme');
    theme.$.parent = 'Theme.AppCompat.Light.NoActionBar';
    return android;
  });
