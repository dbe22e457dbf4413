import type { FrameLocator } from '@playwright/test';
import { expect, test } from './phone';

/** Goes through the whole list and gathers what a reader would stumble over. */
function readThrough(top: FrameLocator) {
  return top.locator('#root').evaluate(async (root) => {
    const list = [...root.querySelectorAll('div')].findLast(
      (box) => getComputedStyle(box).overflowY === 'auto' && box.scrollHeight > box.clientHeight,
    )!;
    const flaws = new Set<string>();
    const read = new Set<string>();
    const look = () => {
      const texts = [...list.querySelectorAll<HTMLElement>('[dir="auto"]')]
        .filter(({ innerText }) => innerText)
        .map((box) => ({ box, text: box.innerText, place: box.getBoundingClientRect() }));
      texts.forEach(({ box, text, place }, index) => {
        read.add(text);
        if (/undefined|null|NaN/.test(text)) flaws.add(text);
        if (text.includes('¥') && box.scrollWidth > box.clientWidth) flaws.add(`cut: ${text}`);
        for (const { text: other, place: next } of texts.slice(index + 1, index + 8)) {
          const width = Math.min(next.right, place.right) - Math.max(next.left, place.left);
          const height = Math.min(next.bottom, place.bottom) - Math.max(next.top, place.top);
          if (width > 1 && height > 2) flaws.add(`${text} over ${other}`);
        }
      });
    };
    for (let before = -1; list.scrollTop !== before;) {
      before = list.scrollTop;
      look();
      list.scrollBy(0, list.clientHeight);
      // Frames, as the list draws its next cards in one of the next.
      for (let frame = 0; frame < 10; frame++) await new Promise(requestAnimationFrame);
    }
    return { flaws: [...flaws], read: read.size };
  });
}

const PHONE = ['列表 默认', '列表 toC', '列表 V', '列表 X', '两列 X'];
const TABLET = ['平板 默认', '平板 toC'];

for (const [name, os, size, rtl, looks] of [
  ['a phone that reads from right to left', 'android', 'phone', true, PHONE],
  ['the smallest iPhone', 'ios', 'small', false, PHONE],
  ['a tablet', 'android', 'tablet', false, TABLET],
] as const) {
  test(`every sample reads well on its card, on ${name}`, async ({ phone, page }) => {
    await phone.choose('系统', os);
    await phone.choose('尺寸', size);
    await page.getByLabel('从右到左').setChecked(rtl);
    await phone.openShow('学习卡片');
    for (const look of looks) {
      for (const name of look.split(' ')) {
        await phone.top.getByRole('button', { name, exact: true }).click();
      }
      await expect(phone.top.getByText(/^安全生产基础/)).toBeVisible();
      const { flaws, read } = await readThrough(phone.top);
      expect(flaws, look).toEqual([]);
      expect(read).toBeGreaterThan(60);
    }
  });
}

test('a tap on a card opens its page, its button installs the app', async ({ phone, page }) => {
  await phone.openShow('学习卡片');
  await expect(phone.top.getByText(/^安全生产基础/)).toBeVisible();
  await phone.scrollTo('随手记');
  await phone.top.getByRole('button', { name: '下载', exact: true }).first().click();
  await expect(phone.top.getByRole('button', { name: '打开', exact: true })).toBeVisible();
  await expect(page.locator('.page')).toHaveCount(1);
  await phone.top.getByText('随手记', { exact: true }).click();
  await expect(page.locator('.page')).toHaveCount(2);
});
