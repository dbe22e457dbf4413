import v8 from 'node:v8';
import vm from 'node:vm';
import { expect, test } from '@playwright/test';
import { COMPONENTS } from '../simulator/phone/components';
import type { Box } from './layOut';
import { startPage } from './startPage';

v8.setFlagsFromString('--expose-gc');
const collectGarbage = vm.runInNewContext('gc') as () => void;

for (const { name, pages } of COMPONENTS) {
  test(`${name}: a root that is taken away leaves nothing behind, and starts again as the first time`, async () => {
    const listening = new Set<string>();
    const page = startPage({
      on: 'android-393',
      address: pages[0]?.address ?? '',
      prepare({ host }) {
        const center = host.EventCenter;
        host.EventCenter = {
          ...center,
          register(event, handler) {
            const token = center.register(event, handler);
            listening.add(token);
            return token;
          },
          unregister(event, token) {
            listening.delete(token);
            center.unregister(event, token);
          },
        };
      },
    });

    const beginnings: string[][] = [];
    for (let round = 0; round < 3; round++) {
      await page.settled();
      beginnings.push(page.views.texts.slice(0, 5));
      const drawn = page.views.boxes.flatMap(handlesIn);
      page.stop();
      await expect.poll(() => page.timers.size).toBe(0);
      expect([...listening]).toEqual([]);
      // A subscription to a store or an emitter would keep what it draws.
      await expect
        .poll(() => {
          collectGarbage();
          return drawn.filter((handle) => handle.deref()).length;
        })
        .toBe(0);
      page.start();
    }
    expect(beginnings[0]).not.toEqual([]);
    expect(beginnings).toEqual([beginnings[0], beginnings[0], beginnings[0]]);
    expect([...page.errors, ...page.warnings]).toEqual([]);
  });
}

function handlesIn({ view, children }: Box): WeakRef<object>[] {
  return [new WeakRef(view.handle as object), ...children.flatMap(handlesIn)];
}
