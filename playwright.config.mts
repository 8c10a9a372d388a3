import { defineConfig } from '@playwright/test';
import { findChromium, launchOptions } from './scripts/lib/chromium.mjs';

export default defineConfig({
  testDir: './journeys',
  testMatch: '*.journey.ts',
  outputDir: '.build/journeys',
  globalSetup: './journeys/support/build.mjs',
  reporter: [['list'], ['json', { outputFile: '.build/journeys.json' }]],
  fullyParallel: true,
  retries: 0,
  // Only a journey that fails waits so long: a slow machine needs several times what a fast one does.
  timeout: 180_000,
  expect: { timeout: 20_000 },
  forbidOnly: Boolean(process.env.CI),
  use: {
    viewport: { width: 390, height: 844 },
    isMobile: true,
    locale: 'es-AR',
    timezoneId: 'America/Argentina/Buenos_Aires',
    screenshot: 'only-on-failure',
    launchOptions: launchOptions(findChromium()),
  },
});
