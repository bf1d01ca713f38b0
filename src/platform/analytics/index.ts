import { createInstance, Identify } from '@amplitude/analytics-react-native';

import type { Analytics } from './types';

export type { Analytics, AnalyticsProperties } from './types';

export function createAnalytics(instanceName: string, apiKey: string): Analytics {
  const amplitude = createInstance();
  return {
    start: () =>
      void amplitude.init(apiKey, undefined, {
        instanceName,
        trackingOptions: { adid: false },
        // Android finds no connection in a school that blocks Google. What waits for one would be stored anew with each event,
        // until the phone has no room for anything else.
        offline: null,
      }),
    get deviceId() {
      return amplitude.getDeviceId();
    },
    setUserProperties(properties) {
      const change = new Identify();
      for (const [name, value] of Object.entries(properties)) {
        if (value === null) change.unset(name);
        else if (value !== undefined) change.set(name, value);
      }
      amplitude.identify(change);
    },
    send: (event, properties) => void amplitude.track(event, properties),
  };
}
