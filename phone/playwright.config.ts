import { defineConfig } from '@playwright/test';

/* No browser here: the release bundles run as on a phone, in the toolkit's own JavaScript. */
export default defineConfig({
  outputDir: '../build/phone/failures',
  fullyParallel: true,
  workers: 4,
  reporter: 'dot',
  // Nothing takes that long, except on a busy machine.
  timeout: 120_000,
  expect: { timeout: 30_000 },
});
