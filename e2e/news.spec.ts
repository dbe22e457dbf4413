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
