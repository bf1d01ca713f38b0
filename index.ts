import { registerRootComponent } from 'expo';

import { setIdTokenSource } from './src/api/request';
import { App } from './src/App';
import { setDeviceLocale } from './src/i18n';
import { auth } from './src/platform/auth';
import { deviceLocale } from './src/platform/locale';

setDeviceLocale(deviceLocale());
setIdTokenSource(() => auth.idToken());
registerRootComponent(App);
