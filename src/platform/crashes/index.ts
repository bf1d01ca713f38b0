import Bugsnag, { type Breadcrumb } from '@bugsnag/react-native';

import type { Crashes } from './types';
import { withoutSecrets } from './withoutSecrets';

/** Every request leaves its address. */
function cutAddress({ metadata }: Breadcrumb) {
  if (typeof metadata.url === 'string') metadata.url = withoutSecrets(metadata.url);
}

export const crashes: Crashes = {
  start(user) {
    try {
      Bugsnag.start({
        user,
        onBreadcrumb: cutAddress,
        onError: ({ errors }) => {
          for (const error of errors) error.errorMessage = withoutSecrets(error.errorMessage);
        },
      });
    } catch (error) {
      console.warn(error);
    }
  },
  report(error) {
    if (Bugsnag.isStarted()) Bugsnag.notify(error);
  },
};
