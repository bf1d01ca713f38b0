import { registerRootComponent } from 'expo';
import { LogBox } from 'react-native';

import { App } from './src/App';
import { isGalleryAsked } from './src/gallery/isAsked';
import { setDeviceLocale } from './src/i18n';
import { deviceLocale } from './src/platform/locale';
import { sessions } from './src/platform/sessions';

// A module runs when it is first used, so the gallery starts nothing of the app.
if (isGalleryAsked()) void import('./src/Main').then(({ startGallery }) => startGallery());
else {
  LogBox.ignoreAllLogs();
  sessions.start();
  setDeviceLocale(deviceLocale());
  registerRootComponent(App);
}
