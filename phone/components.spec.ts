import { readdirSync } from 'node:fs';
import path from 'node:path';
import { expect, test } from '@playwright/test';
import { componentById } from '../simulator/phone/components';
import { startPage, SYSTEMS } from './startPage';

for (const os of SYSTEMS) {
  for (const id of readdirSync(path.resolve(import.meta.dirname, '../src/components'))) {
    for (const { label, address } of componentById(id)?.pages ?? [{ label: id, address: `cmp://${id}/` }]) {
      test(`${os}: ${label} starts without a complaint`, async () => {
        const page = startPage({ os, address });
        await page.settled();
        expect([...page.errors, ...page.warnings]).toEqual([]);
        expect(page.views.texts).not.toEqual([]);
      });
    }
  }
}
