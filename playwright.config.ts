import { defineConfig } from '@playwright/test';

import { executablePath } from './scripts/browser.mjs';
import { portBase } from './scripts/ports.mjs';

const ports = { control: portBase + 6, app: portBase + 7 };

export default defineConfig({
  testDir: 'e2e',
  // It takes long, and comes to other places each time: `npm run trials`.
  testIgnore: process.env.TRIALS ? [] : '**/monkey.spec.ts',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  // A busy machine must not turn a change away; what passes only the second time is named, and is a fault to be found.
  retries: process.env.CI ? 1 : 0,
  // Half of its time a test only waits for what moves.
  workers: '150%',
  // Nothing takes so long by itself, but a machine may have a lot to do.
  timeout: 90_000,
  expect: { timeout: 20_000 },
  reporter: 'line',
  use: {
    actionTimeout: 30_000,
    baseURL: `http://127.0.0.1:${ports.app}`,
    viewport: { width: 390, height: 844 },
    isMobile: true,
    hasTouch: true,
    locale: 'en-GB',
    timezoneId: 'Asia/Seoul',
    serviceWorkers: 'block',
    reuseContext: true,
    trace: process.env.TRACE ? 'on' : 'off',
    launchOptions: { executablePath: executablePath(), args: ['--disable-gpu'] },
  },
  webServer: [
    {
      command: 'node --env-file=.env.development --import tsx service/main.ts',
      url: `http://127.0.0.1:${ports.control}`,
      env: { CONTROL_PORT: String(ports.control) },
      stdout: process.env.CI ? 'ignore' : 'pipe',
    },
    { command: 'node scripts/static.mjs', url: `http://127.0.0.1:${ports.app}`, env: { PORT: String(ports.app) } },
  ],
});
