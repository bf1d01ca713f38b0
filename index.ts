import { registerRootComponent } from 'expo';

import { setIdTokenSource } from './src/api/request';
import { App } from './src/App';
import { auth } from './src/platform/auth';

setIdTokenSource(() => auth.idToken());
registerRootComponent(App);
