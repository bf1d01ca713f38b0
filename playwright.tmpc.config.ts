import config from './playwright.config';

export default {
  ...config,
  webServer: (config.webServer as { command: string }[]).map((one) => ({
    ...one,
    command: one.command.replace('static.mjs', 'static.mjs dist-c'),
  })),
};
