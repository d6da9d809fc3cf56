import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { defineConfig } from '@playwright/test';
import { PORTS } from './service/hosts.ts';

const WHOLE_BROWSERS = ['chromium', 'chromium-browser', 'google-chrome'];
/** It draws no window around each test's page, which takes as long as many a test. */
const SHELL = 'chromium-headless-shell';
const QUIET = ['--disable-background-networking', '--disable-component-update', '--disable-sync'];

/** The browser comes from the system: the runner's own download needs a host of its own. */
const firstOnPath = (names: string[]) =>
  names
    .flatMap((name) =>
      (process.env.PATH ?? '').split(delimiter).map((folder) => join(folder, name)),
    )
    .find(existsSync);

export default defineConfig({
  testDir: 'e2e',
  outputDir: 'test-results',
  fullyParallel: true,
  // A busy machine is slow, not wrong.
  timeout: 120_000,
  expect: { timeout: 30_000 },
  // A second try that passes is still reported as flaky.
  retries: process.env.CI ? 1 : 0,
  forbidOnly: Boolean(process.env.CI),
  reporter: [['list'], ['json', { outputFile: 'test-results/browser.json' }]],
  use: {
    /** `APP_URL` tests a bundle that is served elsewhere. */
    baseURL: process.env.APP_URL ?? `http://localhost:${PORTS.app}`,
    viewport: { width: 375, height: 812 },
    hasTouch: true,
    locale: 'zh-CN',
    timezoneId: 'Asia/Shanghai',
    trace: 'retain-on-failure',
    // What the benchmark and the drawing scripts take.
    launchOptions: { executablePath: firstOnPath([...WHOLE_BROWSERS, SHELL]), args: QUIET },
  },
  projects: [
    {
      use: {
        launchOptions: {
          executablePath: firstOnPath([SHELL, ...WHOLE_BROWSERS]),
          // Without a graphics card, imitating one costs more than drawing directly.
          args: [...QUIET, '--disable-gpu', '--disable-software-rasterizer'],
        },
      },
    },
  ],
  webServer: {
    command: 'node service/main.ts dist/web',
    url: `http://localhost:${PORTS.api}/generate_204`,
    reuseExistingServer: !process.env.CI,
  },
});
