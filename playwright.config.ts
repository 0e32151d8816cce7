import { defineConfig } from '@playwright/test';

import { findChromium } from './tools/chromium';

// The sample service lives where the phones of the journeys are.
process.env.TZ = 'Asia/Shanghai';

export default defineConfig<{ losesAnswers: boolean }>({
  testDir: 'e2e',
  outputDir: 'build/journeys',
  globalSetup: './e2e/setup.ts',
  fullyParallel: true,
  // A dev server compiles while it serves: one journey at a time.
  workers: process.env.SERVICE_ADDRESS ? 1 : undefined,
  // The machine may be busy with other things; a journey that only then failed is named as flaky.
  retries: process.env.SERVICE_ADDRESS ? 0 : 1,
  forbidOnly: !!process.env.CI,
  timeout: 120_000,
  globalTimeout: 60 * 60_000,
  expect: { timeout: 20_000 },
  reporter: 'list',
  use: {
    baseURL: process.env.SERVICE_ADDRESS,
    launchOptions: { executablePath: findChromium() },
    viewport: { width: 390, height: 844 },
    isMobile: true,
    hasTouch: true,
    actionTimeout: 30_000,
    locale: 'zh-CN',
    timezoneId: process.env.TZ,
    screenshot: 'only-on-failure',
    trace: 'retain-on-failure',
  },
  // All journeys on a good line, then those that submit something on one that loses answers.
  projects: [{}, { name: 'losing line', grep: /@submits/, use: { losesAnswers: true } }],
});
