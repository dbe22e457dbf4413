import path from 'node:path';
import { expect, test } from '@playwright/test';
import { inspect, WINDOWS } from './inspect';
import { openPage } from './startPage';

// With the toolkit's own warnings.
const DEVELOPMENT = path.resolve(import.meta.dirname, '../build/bundles/android/gallery-dev.js');

for (const on of WINDOWS) {
  test(`${on}: each screen of the gallery opens without a complaint, and all texts can be read`, async () => {
    const options = {
      on,
      address: 'cmp://gallery/index',
      bundle: on === 'android-393' ? DEVELOPMENT : undefined,
    };
    const list = await openPage(options, []);
    const [, ...screens] = list.views.texts;
    expect(screens).not.toEqual([]);
    const found = await Promise.all(screens.map((screen) => inspect(options, screen)));
    expect(found.flat()).toEqual([]);
  });
}
