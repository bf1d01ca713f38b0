import { settings } from '../platform/settings';

/** What the service sets for the running version of the app; an address that it leaves empty stays as built. */
export interface DynamicConfig {
  baseApiUrl?: string;
  baseCdnUrl?: string;
}

let dynamicConfig: DynamicConfig = {};

/** Called at the start with the stored configuration, before the first request. */
export function setDynamicConfig(stored: DynamicConfig) {
  dynamicConfig = stored;
}

export const apiBase = () => dynamicConfig.baseApiUrl || settings.FIREBASE_URL_V3;
export const fileBase = () => dynamicConfig.baseCdnUrl || settings.CDN_URL;
