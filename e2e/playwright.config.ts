import { defineConfig } from '@playwright/test';
import { findChromium } from '../scripts/findChromium';

/** Run one file with: npm run journeys -- NAME */
export default defineConfig({
  testMatch: '**/*.spec.ts',
  globalSetup: './harness/buildApp.ts',
  outputDir: '../.cache/journeys',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  // Other checks run beside the journeys, and a busy processor is no failure.
  timeout: 120_000,
  expect: { timeout: 20_000 },
  reporter: 'list',
  use: {
    launchOptions: { executablePath: findChromium() },
    viewport: { width: 390, height: 844 },
    isMobile: true,
    hasTouch: true,
    locale: 'en-IN',
    timezoneId: 'Asia/Kolkata',
    actionTimeout: 20_000,
    screenshot: 'only-on-failure',
  },
});
