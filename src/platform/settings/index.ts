import { checkSettings, environment, type Settings } from './environment';

export const settings: Settings = checkSettings(environment);
