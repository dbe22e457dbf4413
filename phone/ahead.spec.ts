import { expect, test } from '@playwright/test';
import { COMPONENTS } from '../simulator/phone/components';
import { loadPage, startPage } from './startPage';

for (const { id, name, pages } of COMPONENTS) {
  if (id === 'gallery') continue;
  test(`${name}: a bundle that the host has loaded ahead opens the page that is asked for then`, async () => {
    const options = { on: 'android-393', address: pages.at(-1)?.address ?? '' };
    const usual = startPage(options);
    const waiting = loadPage({ ...options, ahead: true });
    await waiting.settled();
    expect(waiting.errors).toEqual([]);
    expect(waiting.views.texts).toEqual([]);
    waiting.start();
    await Promise.all([usual.settled(), waiting.settled()]);
    // On a busy machine one may still wait for an answer, or have more rows of a list.
    await expect(() => expect(beginningOf(waiting)).toEqual(beginningOf(usual))).toPass({ timeout: 30_000 });
    expect([...waiting.errors, ...waiting.warnings]).toEqual([]);
  });
}

const beginningOf = ({ views }: ReturnType<typeof loadPage>) => views.texts.slice(0, 20);
