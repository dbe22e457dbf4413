import { defineConfig, devices } from '@playwright/test';

// The packaged browser brings its own system libraries only where it believes to run in such a place, and
// finds the machine's fonts only when told where they are. Both must be set before it loads.
process.env.AWS_LAMBDA_JS_RUNTIME ??= 'nodejs20.x';
process.env.FONTCONFIG_PATH ??= '/etc/fonts';

const PORT = Number(process.env.E2E_PORT ?? 8099);

async function browser() {
  if (process.platform !== 'linux') return { channel: 'chrome' };
  const { default: chromium } = await import('@sparticuz/chromium');
  return { launchOptions: { executablePath: await chromium.executablePath() } };
}

export default defineConfig({
  testDir: 'e2e',
  outputDir: `build/e2e/${PORT}`,
  workers: process.env.CI ? 4 : undefined,
  reporter: 'list',
  // Nothing takes that long, except on a busy machine.
  timeout: 180_000,
  expect: { timeout: 30_000 },
  use: {
    ...devices['Desktop Chrome'],
    ...(await browser()),
    // They speak to the simulator as its Chinese readers do.
    locale: 'zh-CN',
    viewport: { width: 1280, height: 800 },
    baseURL: `http://localhost:${PORT}`,
    // Pictures of every step cost a fifth of the time.
    trace: { mode: 'retain-on-failure', screenshots: false },
    screenshot: 'only-on-failure',
  },
  webServer: {
    command: 'node --import tsx simulator/start.ts',
    env: { PORT: String(PORT) },
    // Pages wait for their bundles, so the tests begin when all are built.
    wait: { stdout: /All components are built/ },
    timeout: 240_000,
  },
});
