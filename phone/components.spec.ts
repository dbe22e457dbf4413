import { expect, test } from '@playwright/test';
import { COMPONENTS } from '../simulator/phone/components';
import { inspect, WINDOWS } from './inspect';

for (const { name, pages } of COMPONENTS) {
  for (const { label, address } of pages) {
    test(`${name}, ${label}: opens without a complaint, and all texts can be read`, async () => {
      // English words are longer.
      const windows = [...WINDOWS, 'ios-320+en'];
      const found = await Promise.all(windows.map((on) => inspect({ on, address })));
      expect(found.flat()).toEqual([]);
    });
  }
}
