import { registerRootComponent } from 'expo';

import { setIdTokenSource } from './src/api/request';
import { App } from './src/App';
import { openGallery } from './src/gallery';
import { setDeviceLocale } from './src/i18n';
import { auth } from './src/platform/auth';
import { deviceLocale } from './src/platform/locale';

// A module runs when it is first used, so the gallery starts nothing of the app.
if (!openGallery()) {
  setDeviceLocale(deviceLocale());
  setIdTokenSource(() => auth.idToken());
  registerRootComponent(App);
}
