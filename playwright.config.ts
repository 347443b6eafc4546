import { defineConfig } from '@playwright/test';
import { chromium } from './scripts/steps/chromium.mjs';

/** End-to-end journeys at a phone's screen size. Each worker has its own back-end (`e2e/player.ts`). */
export default defineConfig({
  testDir: 'e2e',
  outputDir: 'test-results/journeys',
  globalSetup: './e2e/freshPages.ts',
  globalTimeout: 2 * 60 * 60_000,
  forbidOnly: Boolean(process.env.CI),
  // A journey that passes only at its second try is listed as flaky: look into it.
  retries: process.env.CI ? 1 : 0,
  fullyParallel: true,
  workers: '50%',
  // The longest journeys take almost a minute on a fast machine.
  timeout: 5 * 60_000,
  expect: { timeout: 30_000 },
  reporter: [['list'], ['json', { outputFile: 'test-results/journeys.json' }]],
  use: {
    viewport: { width: 844, height: 390 },
    launchOptions: { executablePath: chromium() },
    screenshot: 'only-on-failure',
  },
});
