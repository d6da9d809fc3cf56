import { existsSync } from 'node:fs';
import { defineConfig } from '@playwright/test';
import { PORTS } from './service/hosts.ts';

const WHOLE_BROWSERS = ['/usr/bin/chromium', '/usr/bin/google-chrome'];
/** It draws no window around each test's page, which takes as long as many a test. */
const SHELL = '/usr/bin/chromium-headless-shell';
const QUIET = ['--disable-background-networking', '--disable-component-update', '--disable-sync'];

/** Where the system has none, as on Macs and Windows, the runner takes its own (`scripts/setup.mjs`). */
const installed = (browsers: string[]) => browsers.find(existsSync);

const APP = `http://localhost:${PORTS.app}`;

/** Checks in a row must not test what somebody else serves. */
const server = (file: string, url: string) => ({
  command: `"${process.execPath}" ${file}`,
  url,
  reuseExistingServer: !process.env.CI,
});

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
    baseURL: process.env.APP_URL ?? APP,
    viewport: { width: 375, height: 812 },
    hasTouch: true,
    locale: 'zh-CN',
    timezoneId: 'Asia/Shanghai',
    trace: 'retain-on-failure',
    // What the benchmark and the drawing scripts take.
    launchOptions: {
      executablePath: installed([...WHOLE_BROWSERS, SHELL]),
      channel: 'chromium',
      args: QUIET,
    },
  },
  projects: [
    {
      use: {
        launchOptions: {
          executablePath: installed([SHELL, ...WHOLE_BROWSERS]),
          // Without a graphics card, imitating one costs more than drawing directly.
          args: [...QUIET, '--disable-gpu', '--disable-software-rasterizer'],
        },
      },
    },
  ],
  webServer: [
    // A running `npm start` has it, too.
    server('service/main.ts', `http://localhost:${PORTS.api}/generate_204`),
    ...(process.env.APP_URL ? [] : [server('scripts/serveExport.mts', APP)]),
  ],
});
