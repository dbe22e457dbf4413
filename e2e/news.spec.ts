import type { Locator } from '@playwright/test';
import { expect, test } from './phone';

const NEWS = 'cmp://com.qz.tov.component.rnnews';
const TITLE = '夏季高温作业注意事项';

test('a list shows its pictures, pages on, and is there again after a news', async ({ phone, page }) => {
  await phone.open(`${NEWS}/newsTagPage?tagId=42`);
  const title = phone.top.getByText(TITLE).first();
  await expect(title).toBeVisible();
  const picture = phone.top.locator('img[src*="cs_url"]').first();
  await expect
    .poll(() => picture.evaluate((image: HTMLImageElement) => image.naturalWidth))
    .toBeGreaterThan(0);

  await title.click();
  await expect(phone.top.getByText('新闻详情', { exact: true })).toBeVisible();
  await phone.back();
  await expect(title).toBeInViewport();

  const rows = phone.top.getByRole('button');
  const first = await rows.count();
  await title.hover();
  await expect(async () => {
    await page.mouse.wheel(0, 3000);
    expect(await rows.count()).toBeGreaterThan(first);
  }).toPass();
});

test('the host has a search page of its own beside the component', async ({ phone, page }) => {
  await phone.open(`${NEWS}/searchView?filter=x`);
  await expect(page.locator('.page:not([inert])').getByText('searchView')).toBeVisible();
});

test('a news home opens its menus where its sections end, and they lead on', async ({ phone }) => {
  await phone.open(`${NEWS}/newsHomePage`);
  const { top } = phone;
  const button = (name: string | RegExp) => top.getByRole('button', { name });
  const lowerEdge = async (name: RegExp) => {
    const box = await button(name).boundingBox();
    return box ? box.y + box.height : NaN;
  };
  const choose = async (from: string, to: string) => {
    await top.getByRole('button', { name: from, exact: true }).click();
    await top.getByRole('menuitem', { name: to, exact: true }).click();
  };

  await choose('集团', '多级栏目');
  await button(/^总部/).click();
  await phone.look();
  await button(/^已选中总部/).click();
  const below = top.getByRole('button', { name: '财务', exact: true });
  await expect(below).toBeInViewport();
  expect((await below.boundingBox())?.y).toBeGreaterThan(await lowerEdge(/^已选中总部/));
  await below.click();
  await expect(button(/^已选中预算/)).toBeVisible();
  await phone.back();

  await choose('多级栏目', '封面');
  await button('展开栏目').click();
  const cover = button('栏目安全生产');
  await expect(cover).toBeInViewport();
  expect((await cover.boundingBox())?.y).toBeGreaterThan((await lowerEdge(/^展开栏目|^收起栏目/)) - 5);
  await cover.click();
  await expect(top.getByText('安全生产', { exact: true })).toBeVisible();
  await expect(top.getByText(TITLE).first()).toBeVisible();
});

test('a section is dragged past the edge of the screen, and its home follows; a quick drag scrolls', async ({
  phone,
  page,
}) => {
  const { top } = phone;
  const button = (name: string) => top.getByRole('button', { name, exact: true });
  const centre = async (name: string) => {
    const box = await button(name).boundingBox();
    if (!box) throw new Error(`${name} is not there`);
    return { x: box.x + box.width / 2, y: box.y + box.height / 2 };
  };
  const target_ids = Array.from({ length: 40 }, (_, index) => `f${index + 1}`);
  await page.request.post('/service/news_url/subscriptions', {
    headers: { authorization: 'MAC id="100001"' },
    data: { target_ids, scope_id: '7014' },
  });
  await phone.open(`${NEWS}/newsHomePage`);
  await button('集团').click();
  await top.getByRole('menuitem', { name: '订阅', exact: true }).click();
  await button('栏目管理').click();
  await button('编辑').click();

  const screen = await page.locator('.page:not([inert]) iframe').boundingBox();
  const bottom = (screen?.y ?? 0) + (screen?.height ?? 0) - 15;
  const from = await centre('福州新闻');
  await page.mouse.move(from.x, from.y);
  await page.mouse.down();
  await page.waitForTimeout(700);
  await page.mouse.move(from.x, bottom, { steps: 5 });
  await expect(button('南平活动')).toBeInViewport({ ratio: 1 });
  await expect.poll(async () => Math.abs((await centre('福州新闻')).y - bottom)).toBeLessThan(2);
  await page.mouse.up();

  const before = await centre('福州新闻');
  await page.mouse.move(before.x, before.y);
  await page.mouse.down();
  await page.mouse.move(before.x, before.y + 100, { steps: 5 });
  await page.mouse.up();
  await expect.poll(async () => (await centre('福州新闻')).y - before.y).toBeGreaterThan(50);

  await button('完成').scrollIntoViewIfNeeded();
  await button('完成').click();
  await phone.back();
  await expect(top.getByRole('button', { name: /^福州新闻，41个标签中的第(39|4\d)个$/ })).toBeAttached();
});

test('news follow a window that turns: no section is out of reach, and pictures are as wide as it', async ({
  phone,
  page,
}) => {
  const turn = (width: number, height: number) =>
    page.locator('.screen').evaluate(
      (screen: HTMLElement, size) => {
        Object.assign(screen.style, size);
      },
      { width: `${width}px`, height: `${height}px` },
    );
  await turn(687, 395);
  await phone.open(`${NEWS}/newsHomePage`);
  await phone.top.getByRole('button', { name: '集团', exact: true }).click();
  await phone.top.getByRole('menuitem', { name: '订阅', exact: true }).click();
  await phone.top.getByRole('button', { name: '栏目管理' }).click();
  const third = phone.top.getByRole('button', { name: '福州通知', exact: true });
  await expect(third).toBeInViewport({ ratio: 0.9 });
  await turn(395, 687);
  await expect(third).toBeInViewport({ ratio: 0.9 });

  await phone.back();
  const row = phone.top.getByRole('button').filter({ hasText: '新版请假流程下周一启用' }).first();
  const widthOf = async (part: Locator) => (await part.boundingBox())?.width ?? NaN;
  await expect
    .poll(async () => (await widthOf(row)) - (await widthOf(row.locator('img').first())))
    .toBeCloseTo(20);
});

test('the pictures above a list wait while the keyboard is on them', async ({ phone, page }) => {
  await phone.open(`${NEWS}/newsHomePage`);
  const picture = phone.top.getByRole('button', { name: /^轮播图/ });
  await picture.focus();
  const name = (await picture.getAttribute('aria-label')) ?? '';
  await page.waitForTimeout(5000);
  await expect(picture).toBeFocused();
  await picture.blur();
  await expect(picture).not.toHaveAccessibleName(name);
});
