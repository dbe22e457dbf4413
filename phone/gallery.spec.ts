import path from 'node:path';
import { expect, test } from '@playwright/test';
import Metro from 'metro';
import { startPage } from './startPage';

const ROOT = path.resolve(import.meta.dirname, '..');
const BUNDLE = path.join(ROOT, 'build/phone/gallery.js');
const ADDRESS = 'cmp://gallery/index';

// A development bundle, for the toolkit's own warnings. Building it for one system has to do: it takes longest here.
test('android: each screen of the gallery opens without a complaint', async () => {
  test.setTimeout(120_000);
  const config = { ...(await Metro.loadConfig({ cwd: ROOT })), reporter: { update() {} } };
  await Metro.runBuild(config, {
    entry: 'simulator/gallery/index.ts',
    out: BUNDLE,
    platform: 'android',
    dev: true,
    minify: false,
  });

  const open = () => startPage({ on: 'android-393', address: ADDRESS, bundle: BUNDLE });
  const list = open();
  await list.settled();
  const [, ...screens] = list.views.texts;
  expect(list.errors).toEqual([]);
  expect(screens).not.toEqual([]);

  const complaints = screens.map(async (screen) => {
    const page = open();
    await page.settled();
    await page.views.press(screen);
    await page.settled();
    return [...page.errors, ...page.warnings].map((complaint) => `${screen}: ${complaint}`);
  });
  expect((await Promise.all(complaints)).flat()).toEqual([]);
});
