import { expect, test } from '@playwright/test';
import { COMPONENTS } from '../simulator/phone/components';
import { findMute } from './findMute';
import { inspect, WINDOWS } from './inspect';
import { openPage } from './startPage';

for (const { name, pages } of COMPONENTS) {
  for (const { label, address } of pages) {
    test(`${name}, ${label}: opens without a complaint, and all texts can be read`, async () => {
      // English words are longer.
      const windows = [...WINDOWS, 'ios-320+en'];
      const found = await Promise.all(windows.map((on) => inspect({ on, address })));
      expect(found.flat()).toEqual([]);
    });

    test(`${name}, ${label}: who listens hears what can be pressed, and what it is`, async () => {
      const pages = await Promise.all(['android-393', 'ios-390'].map((on) => openPage({ on, address }, [])));
      expect(pages.flatMap(({ views }) => findMute(views))).toEqual([]);
    });
  }
}
