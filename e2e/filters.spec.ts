import { expect, test, type PhonePage } from './phone';

const found = (phone: PhonePage, count: number) => phone.top.getByText(`共${count}个相关资源`);

test('resources are narrowed by drop-downs under filters that stay in reach', async ({ phone, page }) => {
  await phone.openShow('筛选栏');
  const { top } = phone;
  const price = top.getByRole('button', { name: '价格筛选' });
  await expect(price).toHaveCount(1);
  await top.locator('#root').hover();
  await expect(async () => {
    await page.mouse.wheel(0, 600);
    await expect(price).toHaveCount(2, { timeout: 1000 });
  }).toPass();

  const bar = await price.last().boundingBox();
  await price.last().click();
  const free = top.getByRole('menuitem', { name: '免费' });
  const panelTop = async () => (await top.getByRole('menu').boundingBox())?.y;
  await expect.poll(panelTop).toBeCloseTo(bar!.y + bar!.height, -1);
  await phone.back();
  await expect(free).toBeHidden();
  await price.last().click();
  await free.click();
  await expect(top.getByRole('button', { name: '免费筛选' }).first()).toBeVisible();
  await expect(found(phone, 5000)).toHaveCount(0);
});

test('another order begins with its first resource, however far down the list it was chosen', async ({
  phone,
}) => {
  await phone.open('cmp://com.qz.tov.component.ele-channel/channel?channel_id=course');
  await phone.scrollTo(/^20\. /);
  await phone.top
    .getByRole('button', { name: /^综合排序/ })
    .last()
    .click();
  await phone.top.getByRole('menuitem', { name: '最新' }).click();
  await expect(phone.top.getByText(/^5000\. /)).toBeInViewport();
});

test('tags are chosen level by level, and a tip says once where', async ({ phone }) => {
  await phone.openShow('标签筛选');
  const { top } = phone;
  const tip = top.getByText(/^点击此处更改年级/);
  await expect(tip).toBeVisible();
  await tip.click();
  await expect(tip).toBeVisible();
  await phone.back();
  await expect(tip).toBeHidden();

  await top.getByRole('button', { name: '领域' }).click();
  await top.getByRole('menuitem', { name: '年级' }).click();
  const places = await Promise.all(
    ['一年级', '五年级', '初一'].map((name) => top.getByRole('menuitem', { name }).boundingBox()),
  );
  const [first, fifth, next] = places.map((place) => place ?? { x: 0, y: 0 });
  expect(next?.x).toBe(first?.x);
  expect(next?.y).toBeGreaterThan(fifth?.y ?? 0);
  await top.getByRole('menuitem', { name: '初二' }).click();
  await expect(top.getByRole('menu')).toBeHidden();
  await expect(found(phone, 555)).toBeVisible();

  await phone.back();
  await top.getByRole('button', { name: '标签筛选' }).click();
  await expect(found(phone, 5000)).toBeVisible();
  await expect(tip).toBeHidden();
});

test('a page opens when its component has room, and otherwise says why not', async ({ phone }) => {
  await phone.openShow('忙时入口');
  await phone.top.getByText('太多人在用').click();
  await expect(phone.top.getByText('同学们都在用，请稍后再来')).toBeVisible();
  await phone.top.getByText('我知道了').click();
  await phone.top.getByText('五秒后再问').click();
  await expect(phone.top.getByText('gopageClick "cmp://com.qz.short/index"')).toBeVisible();
});
