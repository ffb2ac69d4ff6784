import { defineConfig } from '@playwright/test';
import type { Modes } from './e2e/fixtures.ts';

export default defineConfig<object, Modes>({
  testMatch: '*.journey.ts',
  globalSetup: './e2e/global-setup.ts',
  fullyParallel: true,
  workers: 3, // more share the machine's time and take longer
  expect: { timeout: 15_000 }, // for machines that do much else
  forbidOnly: !!process.env['CI'],
  reporter: [['list'], ['./e2e/count-reporter.ts']],
  projects: [
    { name: 'build', testDir: 'e2e/build' },
    { name: 'real', testDir: 'e2e/real', use: { mode: 'real' } },
    { name: 'fake', testDir: 'e2e/fake', use: { mode: 'fake' } },
  ],
  use: {
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    isMobile: true,
    locale: 'pt-BR',
    timezoneId: 'America/Sao_Paulo',
    serviceWorkers: 'block', // what they fetch would escape page.route
    contextOptions: { reducedMotion: 'reduce' },
  },
});
