import { defineConfig } from '@playwright/test';
import { browser } from './journeys/browser';
import type { JourneyOptions } from './journeys/fixtures';

// The sandbox and the browser must agree on what day it is.
process.env.TZ = 'Asia/Bangkok';

// Runs side by side keep their pictures apart; the workers inherit the name.
process.env.VITARO_RUN ??= `run-${process.pid}`;

export default defineConfig<JourneyOptions>({
  testDir: 'journeys',
  testMatch: '*.journey.ts',
  outputDir: `.cache/journeys/${process.env.VITARO_RUN}`,
  fullyParallel: true,
  forbidOnly: !!process.env.CI,
  // A busy machine may be late once; a journey that needed its second try is listed as flaky.
  retries: process.env.CI ? 1 : 0,
  workers: process.env.CI ? 4 : '50%',
  timeout: 60_000,
  // A running `npm start` first compiles each screen that nobody has opened yet.
  expect: { timeout: process.env.VITARO_APP ? 30_000 : 10_000 },
  reporter: process.env.PLAYWRIGHT_JSON_OUTPUT_NAME ? [['list'], ['json']] : 'list',
  use: {
    launchOptions: browser(),
    viewport: { width: 390, height: 844 },
    deviceScaleFactor: 2,
    hasTouch: true,
    locale: 'th-TH',
    timezoneId: 'Asia/Bangkok',
    screenshot: 'only-on-failure',
    trace: 'retain-on-failure',
  },
});
