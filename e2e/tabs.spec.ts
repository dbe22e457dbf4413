import type { Page } from '@playwright/test';
import { atRest, expect, test } from './phone';

/** Drags over the phone as a hand does, against the direction of reading when positive. */
async function swipe(page: Page, by: number) {
  const screen = await page.locator('.page:not([inert]) iframe').boundingBox();
  if (!screen) throw new Error('No page is open');
  const x = screen.x + screen.width / 2 + by / 2;
  const y = screen.y + screen.height * 0.7;
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x - by, y, { steps: 12 });
  await page.mouse.up();
}

for (const direction of ['left to right', 'right to left']) {
  test(`pages swipe under their tabs, ${direction}`, async ({ phone, page }) => {
    const forward = direction === 'left to right' ? 200 : -200;
    if (forward < 0) await page.getByLabel('从右到左').check();
    const { top } = phone;
    await phone.openShow('12 个标签页');
    await expect(top.getByText('建了 1 页，按了 0 行，换了 0 次页')).toBeVisible();
    await atRest(top.getByText('推荐1 · 1', { exact: true }));

    await swipe(page, forward);
    await expect(top.getByText('建了 2 页，按了 0 行，换了 1 次页：推荐1 → 管理2')).toBeVisible();
    await expect(top.getByText('管理2 · 1', { exact: true })).toBeInViewport({ ratio: 0.9 });

    // The page that is left keeps its place, and a tab far away comes into view with its page.
    await top.getByText('管理2 · 9', { exact: true }).hover();
    await page.mouse.wheel(0, 600);
    await expect(top.getByText('管理2 · 1', { exact: true })).not.toBeInViewport();
    await top.getByRole('button', { name: '全部栏目' }).click();
    await top.getByRole('button', { name: '新员工12', exact: true }).click();
    await expect(top.getByText('建了 3 页，按了 0 行，换了 2 次页：管理2 → 新员工12')).toBeVisible();
    await expect(top.getByRole('button', { name: '已选中新员工12按钮' })).toBeInViewport({ ratio: 0.9 });
    await top.getByRole('button', { name: '全部栏目' }).click();
    await top.getByRole('button', { name: '管理2', exact: true }).click();
    await expect(top.getByText('管理2 · 15', { exact: true })).toBeInViewport();
    await expect(top.getByText('管理2 · 1', { exact: true })).not.toBeInViewport();
  });
}

test('after quick taps on tabs the page of the current one stands in its place', async ({ phone, page }) => {
  const { top } = phone;
  await phone.openShow('5 个标签页');
  // It waits until the screen has slid in.
  await top.getByRole('button', { name: '推荐1按钮' }).click();
  const leftOfCurrent = async () => {
    const label = await top.getByRole('button', { name: /^已选中/ }).getAttribute('aria-label');
    const name = label?.replace(/^已选中|按钮$/g, '');
    return (await top.getByText(`${name} · 1`, { exact: true }).boundingBox())?.x;
  };
  const left = await leftOfCurrent();
  const tap = async (name: string) => {
    const tab = await top.getByRole('button', { name: `${name}按钮` }).boundingBox();
    if (tab) await page.mouse.click(tab.x + tab.width / 2, tab.y + tab.height / 2);
  };

  for (const pause of [20, 50, 80, 110, 140]) {
    for (const [first, last] of [
      ['AI4', 'AI4'],
      ['管理2', '产品与设计3'],
      ['AI4', '管理2'],
    ] as const) {
      await tap(first);
      await page.waitForTimeout(pause);
      await tap(last);
      await expect.poll(leftOfCurrent).toBe(left);
    }
  }
});
