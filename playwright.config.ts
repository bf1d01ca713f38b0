import { defineConfig } from '@playwright/test';

import { executablePath } from './scripts/browser.mjs';
import { portBase } from './scripts/ports.mjs';

const ports = { control: portBase + 6, app: portBase + 7 };

export default defineConfig({
  testDir: 'e2e',
  // They take long: `npm run trials`.
  testIgnore: process.env.TRIALS ? [] : 'trials/**',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  workers: 4,
  timeout: 30_000,
  expect: { timeout: 10_000 },
  reporter: process.env.CI ? 'dot' : 'line',
  use: {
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
      command: 'node --env-file=.env --import tsx service/main.ts',
      url: `http://127.0.0.1:${ports.control}`,
      env: { CONTROL_PORT: String(ports.control) },
      stdout: process.env.CI ? 'ignore' : 'pipe',
    },
    { command: 'node scripts/static.mjs', url: `http://127.0.0.1:${ports.app}`, env: { PORT: String(ports.app) } },
  ],
});
