import { registerRootComponent } from 'expo';
import { LogBox } from 'react-native';

import { setIdTokenSource } from './src/api/request';
import { App } from './src/App';
import { openGallery } from './src/gallery';
import { setDeviceLocale } from './src/i18n';
import { auth } from './src/platform/auth';
import { deviceLocale } from './src/platform/locale';
import { startSessionRecording } from './src/platform/sessions';

// A module runs when it is first used, so the gallery starts nothing of the app.
if (!openGallery()) {
  LogBox.ignoreAllLogs();
  startSessionRecording();
  setDeviceLocale(deviceLocale());
  setIdTokenSource(() => auth.idToken());
  registerRootComponent(App);
}
