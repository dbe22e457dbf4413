import { expect, test } from './phone';

test('an app is installed from its page, which the ranking counts, and opened the next time', async ({
  phone,
}) => {
  const app = phone.top.getByText('随手记', { exact: true }).first();
  const button = (name: string) => phone.top.getByRole('button', { name, exact: true }).last();
  await phone.open('cmp://com.qz.tov.component.app-market-biz/rank?showIndex=1');
  await expect(phone.top.getByText('下载12次')).toBeVisible();
  await app.click();
  await phone.look();
  await button('下载').click();
  await expect(phone.top.getByText('下载次数: 13')).toBeVisible();
  await expect(phone.log).toContainText('com.qz.sample.notes.apk');

  await phone.back();
  await expect(phone.top.getByText('下载13次')).toBeVisible();
  await app.click();
  await phone.look();
  await button('打开').click();
  await expect(phone.log).toContainText('APP_MARKET_EVENT_OPEN_APP {"packageName":"com.qz.sample.notes"}');
});

test('an iPhone is led to where the app is', async ({ phone }) => {
  await phone.choose('系统', 'ios');
  await phone.open('cmp://com.qz.tov.component.app-market-biz/detail?id=i-601');
  await phone.top.getByRole('button', { name: '打开' }).click();
  await expect(phone.log).toContainText('打开应用 https://apps.example.com/com.qz.sample.notes');
});

test('a favourite is found again when the page is opened anew, and can be taken out', async ({ phone }) => {
  const page = 'cmp://com.qz.tov.component.app-market-biz/detail?id=a-606';
  const button = phone.top.getByRole('button', { name: '收藏' });
  await phone.open(page);
  await button.click();
  await expect(phone.log).toContainText('collection_save_event');
  await phone.back();
  await phone.open(page);
  await expect(button.locator('img')).toHaveAttribute('src', /selected/);
  await button.click();
  await expect(phone.log).toContainText('collection_delete_event');
});

test('all comments can be read to the last one, and one more written', async ({ phone, page }) => {
  await phone.openShow('应用市场');
  await phone.top.getByText('25 条评论').click();
  await phone.top.getByText('写评论').waitFor();
  await phone.top.locator('#root').hover();
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    await expect(phone.top.getByText('没有更多了')).toBeInViewport({ timeout: 300 });
  }).toPass();
  await phone.top.getByText('写评论').click();
  await phone.top.getByPlaceholder('在此写下您对本应用的评价').fill('好用');
  // The back key does not take what was written without a question.
  await phone.back();
  await phone.top.getByText('您的评论尚未发布成功，确认取消').waitFor();
  await phone.top.getByText('取消', { exact: true }).last().click();
  await phone.top.getByText('发送').click();
  await expect(phone.top.getByText('我已评论')).toBeVisible();
  // On its way out the page that wrote it has the same words.
  await expect(phone.top.locator('textarea')).toHaveCount(0);
  await expect(phone.top.getByText('好用', { exact: true })).toBeAttached();
});
