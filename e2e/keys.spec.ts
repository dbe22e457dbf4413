import { expect, test, type PhonePage } from './phone';

/** Goes back by keys from where the focus is, and gives what it meets that does not show. */
async function unseenStops({ page, top }: PhonePage): Promise<string[]> {
  const unseen: string[] = [];
  for (let stop = 0; stop < 12; stop++) {
    await page.keyboard.press('Shift+Tab');
    const name = await top.locator('html').evaluate(() => {
      const stop = document.activeElement ?? document.body;
      const { x, y, width, height } = stop.getBoundingClientRect();
      const shows = [0.1, 0.5, 0.9].some((part) =>
        stop.contains(document.elementFromPoint(x + width * part, y + height / 2)),
      );
      return stop === document.body || shows ? '' : (stop.textContent ?? '?');
    });
    if (name) unseen.push(name);
  }
  return unseen;
}

test('keys reach only what shows: no screen below, no tab beside, nothing under a window', async ({
  phone,
}) => {
  const { top } = phone;
  await phone.openShow('5 个标签页');
  await expect(top.getByRole('heading', { name: '5 个标签页' })).toBeFocused();
  await top.getByRole('button', { name: '管理2按钮' }).click();
  await expect(top.getByText(/换了 1 次页/)).toBeVisible();
  expect(await unseenStops(phone)).toEqual([]);
  await top.getByText('管理2 · 1', { exact: true }).click();
  expect(await unseenStops(phone)).toEqual([]);
  await top.getByRole('button', { name: '全部栏目' }).click();
  await top.getByText('切换栏目').waitFor();
  expect(await unseenStops(phone)).toEqual([]);
});

test('a menu takes the focus to its first choice, and gives it back to its button', async ({
  phone,
  page,
}) => {
  const { top } = phone;
  await phone.open('cmp://com.qz.tov.component.ele-channel/channel?channel_id=course');
  const button = top.getByRole('button', { name: '综合排序筛选' });
  await button.focus();
  await page.keyboard.press('Enter');
  await expect(top.getByRole('menuitem', { name: '最新' })).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(button).toBeFocused();
  await page.keyboard.press('Tab');
  await page.keyboard.press('Shift+Tab');
  await expect(button).toBeFocused();
});
