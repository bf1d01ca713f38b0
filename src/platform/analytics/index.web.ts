import { recorded } from '../record';
import type { Analytics } from './types';

export type { Analytics, AnalyticsProperties } from './types';

export const createAnalytics = (name: string, apiKey: string): Analytics => ({
  start: () => recorded('analytics', 'start', name, apiKey),
  deviceId: 'browser',
  setUserProperties: (properties) => recorded('analytics', 'setUserProperties', name, properties),
  send: (event, properties) => recorded('analytics', 'send', name, event, properties),
});
