import { checkSettings, environment, type Settings } from './environment';

declare global {
  /** Tests set this before the app loads: one build then serves every address. */
  var appConfig: Partial<Settings> | undefined;
}

export const settings: Settings = checkSettings({ ...environment, ...globalThis.appConfig });
