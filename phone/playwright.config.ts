import { defineConfig } from '@playwright/test';

/* No browser here: the release bundles run as on a phone, in the toolkit's own JavaScript. */
export default defineConfig({
  outputDir: '../build/phone/failures',
  fullyParallel: true,
  workers: 4,
  reporter: 'dot',
  timeout: 15_000,
});
