import { defineConfig } from '@playwright/test';
import journeys from '../playwright.config';

/** What a walk meets depends on timing, so `npm test` takes none: npm run wander */
export default defineConfig({
  ...journeys,
  testMatch: 'wander.ts',
  globalSetup: '../harness/buildApp.ts',
  outputDir: '../../.cache/wander',
});
